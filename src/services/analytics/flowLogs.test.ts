/*
 * Checks through the simulated device that one log call produces a crash-log line and then an
 * analytics event, both built from the same record.
 */
import { renderHook } from '@testing-library/react-native';
import { simulatedDevice } from '@/platform/simulated-device';
import { useFlowLogs } from './flowLogs';

test('writes each entry to the crash log and, shortened, to the analytics', () => {
  const { result } = renderHook(useFlowLogs);
  result.current.logError('x'.repeat(200), 'recovery_password');
  result.current.logInfo('sent', 'recovery_password');

  // Each call adds two reports, line first, so the third one is the line of `logInfo`.
  const [line, event, nextLine] = simulatedDevice.reports;
  const record = JSON.parse(String(line?.line));
  expect(record).toEqual({
    model: 'browser',
    traceId: expect.stringMatching(/^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/),
    timestamp: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$/),
    type: 'ERRO',
    message: `[ERRO]: Aparelho browser | Fluxo recovery_password | Messagem: ${'x'.repeat(200)}`,
  });
  // The prefix takes 63 characters, so 37 of the 200 x's survive the cut to 100.
  expect(event).toEqual({
    kind: 'event',
    name: 'recovery_password',
    parameters: { ...record, message: record.message.slice(0, 100) },
  });
  expect(JSON.parse(String(nextLine?.line)).traceId).toBe(record.traceId);
});

/*
 * Checks what reaches the simulated device after values are converted and secrets removed. The
 * reports are read from the end, so earlier entries don't matter.
 */
import { simulatedDevice } from '@/platform/simulated-device';
import { logEvent, logMessage, reportFailure } from './log';

const refusal = () =>
  Object.assign(new Error('No card 6037990000001234'), { code: 404, token: 'secret' });

test('events have texts and numbers, lists and records as JSON without secrets', () => {
  logEvent('bought', {
    products: ['Dipirona', 'Soro'],
    cycle: { id: 7, pin: '4821' },
    error: refusal(),
    eligible: true,
    price: 12.5,
    month: null,
    grades: Array(100).fill(5),
  });
  // `month` is gone because null is left out. The JSON of `grades` has 201 characters and is cut
  // to 100: a bracket, 49 pairs and a last 5.
  expect(simulatedDevice.reports.at(-1)?.parameters).toEqual({
    products: '["Dipirona","Soro"]',
    cycle: '{"id":7}',
    error: '{"code":404,"message":"No card •1234"}',
    eligible: true,
    price: 12.5,
    grades: `[${'5,'.repeat(49)}5`,
  });
});

test('the crash log gets no whole card number', () => {
  logMessage(refusal().message);
  reportFailure(refusal());
  reportFailure(refusal().message);
  // `logMessage` leaves two reports, a line and an error; the other calls leave one each.
  expect(simulatedDevice.reports.slice(-4)).toEqual([
    { kind: 'crash', line: 'No card •1234' },
    ...Array(3).fill({ kind: 'crash', error: 'No card •1234' }),
  ]);
});

/*
 * Runs `getNewUrlForPrescription` against a replaced `fetch` and reads the resulting upload from
 * the simulated device's reports.
 */
import { simulatedDevice } from '@/platform/simulated-device';
import { getNewUrlForPrescription } from './getNewUrlForPrescription';

const ana = { id: '20101', activeCard: { number: '111' } };

test('a stored prescription is copied under its name, and asked for without the session', async () => {
  const ask = jest.fn(async () => new Response('%PDF'));
  globalThis.fetch = ask;
  localStorage.setItem('token', 'secret');
  const url = 'https://files.example/receita-api/111_prescription_1.pdf?key';

  const copy = await getNewUrlForPrescription(url, ana);
  const path = copy.slice(copy.indexOf('/20101'));
  expect(path).toMatch(
    /^\/20101\/refunds\/healthPrescriptionPhoto\/111_prescription_1_[\da-f-]+\.pdf$/,
  );
  expect(simulatedDevice.reports).toContainEqual({ kind: 'upload', path, size: 4 });
  // The comparison is exact, so a header passed next to `signal` would make it fail.
  expect(ask.mock.calls).toEqual([[url, { signal: expect.anything() }]]);
});

// The body has three bytes: with a `content-length` of 4 it counts as broken off, and with status
// 403 it is refused before its length matters.
test.each([
  ['half a prescription', { headers: { 'content-length': '4' } }, 'came in part'],
  ['an error page', { status: 403 }, 'answered 403'],
])('%s is none', async (_, answer, reason) => {
  globalThis.fetch = async () => new Response('%PD', answer);
  const url = 'https://files.example/receita-api/a.pdf?key';
  await expect(getNewUrlForPrescription(url, ana)).rejects.toThrow(reason);
});

// Each address breaks one rule: the scheme, the bucket's folder, or the query after the name.
test.each([
  'file:///documents/receita-api/a.pdf?key',
  'https://files.example/others/a.pdf?key',
  'https://files.example/receita-api/a.pdf',
])('%s is no stored prescription', async (url) => {
  globalThis.fetch = jest.fn();
  await expect(getNewUrlForPrescription(url, ana)).rejects.toThrow();
  expect(fetch).not.toHaveBeenCalled();
});

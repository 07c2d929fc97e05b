/*
 * Checks that the reported state stays online even if the browser's navigator says it is offline.
 */
import { network } from '@/platform/network';

test('a browser without a network is online, because the sandbox runs on the same computer', async () => {
  Object.defineProperty(globalThis, 'navigator', { value: { onLine: false } });
  expect(await network.getState()).toEqual({ isConnected: true, isInternetReachable: true });
});

import { simulatedDevice } from '@/platform/simulated-device';
import type { PushMessaging } from './types';

export type { PushMessage } from './types';

export const pushMessaging: PushMessaging = {
  async getPermission() {
    const { permissions } = await simulatedDevice.getState();
    return permissions === 'grant' ? 'authorized' : 'denied';
  },
  requestPermission: () => pushMessaging.getPermission(),
  requestSystemPermission: async () => undefined,
  async getToken() {
    await simulatedDevice.ready();
    await handled;
    return 'simulated-device-token';
  },
  async deleteToken() {
    const { online } = await simulatedDevice.getState();
    if (!online) throw new Error('SERVICE_NOT_AVAILABLE');
    simulatedDevice.report('push-token-deleted');
  },
  // The token of the simulated phone never changes.
  onTokenRefresh: () => () => undefined,
  onMessage(listener) {
    return simulatedDevice.subscribe(({ message }) => {
      if (message) listener(message);
    });
  },
  setBackgroundHandler(handler) {
    handled = simulatedDevice.ready().then(async ({ backgroundMessages = [] }) => {
      for (const message of backgroundMessages) await handler(message);
    });
  },
  async getOpeningMessage() {
    return (await simulatedDevice.ready()).openingMessage ?? null;
  },
};

/** Completes when the background handler has dealt with the messages that came before the app opened. */
let handled: Promise<void> | undefined;

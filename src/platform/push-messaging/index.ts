/*
 * Plays push messaging on the simulated phone: permissions come from its state, messages from its
 * news, and tokens from the sandbox over HTTP. Without a sandbox the token is a fixed text and
 * deleting it does nothing.
 */
import { simulatedDevice } from '@/platform/simulated-device';
import { deviceSimulatorUrl } from '@/settings';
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
    if (!deviceSimulatorUrl) return 'simulated-device-token';
    const answer = await fetch(tokens, { method: 'POST' });
    return (await answer.json()).token;
  },

  async deleteToken() {
    if (!deviceSimulatorUrl) return;
    await fetch(`${tokens}/${await pushMessaging.getToken()}`, { method: 'DELETE' });
  },

  // The sandbox never changes the token by itself.
  onTokenRefresh: () => () => undefined,

  onMessage(listener) {
    return simulatedDevice.subscribe(({ message }) => {
      if (message) listener(message);
    });
  },

  setBackgroundHandler(handler) {
    // News without background messages gives an empty list, so the loop does nothing.
    simulatedDevice.subscribe(({ backgroundMessages = [] }) => {
      for (const message of backgroundMessages) void handler(message);
    });
  },

  async getOpeningMessage() {
    // `ready` keeps its first result, so later calls give the same opening message.
    return (await simulatedDevice.ready()).openingMessage ?? null;
  },
};

/**
 * Methods read this only when called, after the module has loaded.
 */
const tokens = `${deviceSimulatorUrl}/messaging-token`;

import {
  getCurrentSessionUrl,
  initialize,
  LogLevel,
  pause,
  resume,
  setCustomTag,
  setOnSessionStartedCallback,
} from '@microsoft/react-native-clarity';
import type { SessionRecorder } from './types';

export type { SessionRecorder } from './types';

export const sessionRecorder: SessionRecorder = {
  start(projectKey, onSessionStarted) {
    initialize(projectKey, { logLevel: LogLevel.None });
    setOnSessionStartedCallback(() => onSessionStarted());
  },
  getSessionUrl: async () => (await getCurrentSessionUrl()) ?? null,
  async setTag(name, value) {
    await setCustomTag(name, value);
  },
  pause: () => pause().then(nothing, nothing),
  resume: () => resume().then(nothing, nothing),
};

function nothing() {}

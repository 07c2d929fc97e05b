/*
 * Records sessions with Clarity. `isInitialized` lets only the first start initialize the library;
 * later ones begin a new session.
 */
import {
  initialize,
  LogLevel,
  pause,
  resume,
  setCustomTag,
  setOnSessionStartedCallback,
  startNewSession,
} from '@microsoft/react-native-clarity';
import type { SessionRecorder } from './types';

export const sessionRecorder: SessionRecorder = {
  start(projectKey, onSessionStarted) {
    if (isInitialized) {
      // An earlier `pause` may still be in force.
      void sessionRecorder.resume();
      startNewSession(() => onSessionStarted());
      return;
    }
    isInitialized = true;
    initialize(projectKey, { logLevel: LogLevel.None });
    setOnSessionStartedCallback(() => onSessionStarted());
  },
  async setTag(name, value) {
    await setCustomTag(name, value);
  },
  // Success and failure both end in `nothing`, so the promise never rejects.
  pause: () => pause().then(nothing, nothing),
  resume: () => resume().then(nothing, nothing),
};

let isInitialized = false;

function nothing() {}

/*
 * Records no session: each call becomes a 'recorder' report of the simulated phone, with `action`
 * telling them apart.
 */
import { simulatedDevice } from '@/platform/simulated-device';
import type { SessionRecorder } from './types';

export const sessionRecorder: SessionRecorder = {
  start(projectKey, onSessionStarted) {
    simulatedDevice.report('recorder', { action: 'start', projectKey });
    // The callback runs after `start` has returned, never during the call.
    setTimeout(onSessionStarted, 0);
  },
  async setTag(name, value) {
    simulatedDevice.report('recorder', { action: 'tag', name, value });
  },
  async pause() {
    simulatedDevice.report('recorder', { action: 'pause' });
  },
  async resume() {
    simulatedDevice.report('recorder', { action: 'resume' });
  },
};

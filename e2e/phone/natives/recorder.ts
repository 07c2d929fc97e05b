/*
 * Reports what the app asks of the session recorder to the device, as an action with the details
 * of the call merged in.
 */
import type { Phone } from '../Phone';
import { type Natives, quiet } from '.';

/** The session recorder. */
export function recorderModules({ device, clock }: Phone): Natives {
  const record = (action: string, details?: object) =>
    device.report('recorder', { action, ...details });
  return {
    turbo: {
      Clarity: {
        initialize: (projectKey: string) => record('start', { projectKey }),
        // Reports the same action as initialize, but without a projectKey, and gives the session's
        // id later by the clock.
        startNewSession(tell: (id: string) => void) {
          record('start');
          clock.start(() => tell('session'), 10);
        },
        pause: async () => record('pause'),
        resume: async () => record('resume'),
        setCustomTag: async (name: string, value: string) => record('tag', { name, value }),
      },
      ClarityEmitter: quiet('addListener removeListeners'),
    },
  };
}

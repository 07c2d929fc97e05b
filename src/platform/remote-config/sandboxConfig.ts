import { deviceSimulatorUrl } from '@/settings';
import { toTexts } from './toTexts';
import type { RemoteConfig } from './types';

let defaults: Record<string, string> = {};
let active: Record<string, string> = {};

/** Uses the sandbox in place of the real service, in browsers and on phones in development. */
export const sandboxConfig: RemoteConfig = {
  async setDefaults(values) {
    defaults = toTexts(values);
  },
  async fetchAndActivate() {
    if (!deviceSimulatorUrl) return;
    const answer = await fetch(`${deviceSimulatorUrl}/config`);
    if (!answer.ok) throw new Error(`Remote configuration answered ${answer.status}`);
    activateConfig(await answer.json());
  },
  // Every fetch asks the sandbox, so that a value changed there shows at once.
  async setMinimumFetchInterval() {},
  getText: (key) => active[key] ?? defaults[key] ?? '',
};

/** For unit tests: sets the values as if they had just been fetched. */
export function activateConfig(values: Record<string, unknown>) {
  active = toTexts(values);
}

import { deviceSimulatorUrl } from '@/settings';
import { toText } from './toText';
import type { RemoteConfig } from './types';

let defaults: Record<string, string> = {};
let active: Record<string, string> = {};

/** The sandbox in the place of the service: for browsers, and for phones in development. */
export const sandboxConfig: RemoteConfig = {
  async setDefaults(values) {
    defaults = Object.fromEntries(
      Object.entries(values).map(([key, value]) => [key, toText(value)]),
    );
  },
  async fetchAndActivate() {
    if (!deviceSimulatorUrl) return;
    const answer = await fetch(`${deviceSimulatorUrl}/config`);
    if (!answer.ok) throw new Error(`Remote configuration answered ${answer.status}`);
    activateConfig(await answer.json());
  },
  // Every fetch asks the sandbox: whoever changes a value there wants to see it.
  async setMinimumFetchInterval() {},
  getText: (key) => active[key] ?? defaults[key] ?? '',
};

/** For unit tests: puts these values in force, as a fetch would. */
export function activateConfig(values: Record<string, unknown>) {
  active = Object.fromEntries(Object.entries(values).map(([key, value]) => [key, toText(value)]));
}

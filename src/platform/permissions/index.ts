import { SECURE_PREFIX } from '@/platform/key-value-store';
import { simulatedDevice } from '@/platform/simulated-device';
import type { Permission, PermissionStatus, Permissions } from './types';

export type { Permission } from './types';

/** The permissions to ask for before the position is read; one granted permission is enough. */
export const locationPermissions: readonly Permission[] = ['location'];

/** Like Android: a permission counts as denied until the app has asked for it. */
export const permissions: Permissions = {
  async check(asked) {
    const { permissions: answer } = await simulatedDevice.getState();
    const granted = answer === 'grant' ? readAsked() : [];
    return asked.map((name) => (granted.includes(name) ? 'granted' : 'denied'));
  },
  async request(asked) {
    const { permissions: answer } = await simulatedDevice.getState();
    localStorage.setItem(REMEMBERED, [...new Set([...readAsked(), ...asked])].join(' '));
    // An open map listens to these news and now shows the user's position.
    if (answer === 'grant') simulatedDevice.tell({});
    return asked.map((): PermissionStatus => (answer === 'grant' ? 'granted' : 'denied'));
  },
};

/** The key has the secure prefix because the app may not delete what the system remembers. */
const REMEMBERED = `${SECURE_PREFIX}permissions`;

const readAsked = () => localStorage.getItem(REMEMBERED)?.split(' ') ?? [];

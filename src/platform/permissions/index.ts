import { SECURE_PREFIX } from '@/platform/key-value-store';
import { simulatedDevice } from '@/platform/simulated-device';
import type { Permission, PermissionStatus, Permissions } from './types';

export type { Permission } from './types';

/** What to ask for before using the position; any one granted will do. */
export const locationPermissions: readonly Permission[] = ['location'];

/** As on Android: nothing is granted until it was asked for. */
export const permissions: Permissions = {
  async check(asked) {
    const { permissions: answer } = await simulatedDevice.getState();
    const granted = answer === 'grant' ? readGranted() : [];
    return asked.map((name) => (granted.includes(name) ? 'granted' : 'denied'));
  },
  async request(asked) {
    const { permissions: answer } = await simulatedDevice.getState();
    if (answer === 'grant') {
      const granted = new Set([...readGranted(), ...asked]);
      localStorage.setItem(REMEMBERED, [...granted].join(' '));
      // A map that is open shows the user from now on.
      simulatedDevice.tell({});
    }
    return asked.map((): PermissionStatus => (answer === 'grant' ? 'granted' : 'denied'));
  },
};

/** The system's own, which the app does not clear. */
const REMEMBERED = `${SECURE_PREFIX}permissions`;

const readGranted = () => localStorage.getItem(REMEMBERED)?.split(' ') ?? [];

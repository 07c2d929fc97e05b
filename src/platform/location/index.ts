/*
 * Gives the position of the simulated device if the location permission is granted. The options
 * are ignored, so no time limit or age applies.
 */
import { permissions } from '@/platform/permissions';
import { simulatedDevice } from '@/platform/simulated-device';
import type { Location } from './types';

export type { Position } from './types';

export const location: Location = {
  async getPosition() {
    const [status] = await permissions.check(['location']);
    if (status !== 'granted') throw new Error('The position is not permitted');
    const { position } = await simulatedDevice.getState();
    if (!position) throw new Error('The position is unknown');
    // The spread comes last, so an accuracy in the state replaces the 20 metres.
    return { accuracy: 20, ...position };
  },
};

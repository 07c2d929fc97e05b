import { setImmediate } from 'node:timers/promises';
import { act } from '@testing-library/react-native';

/**
 * Lets the app handle all answers that have arrived. Waits for a number of turns of the event loop, not
 * for a time, so that it also works on a busy machine.
 */
export const turns = () =>
  act(async () => {
    for (let turn = 0; turn < 50; turn += 1) await setImmediate();
  });

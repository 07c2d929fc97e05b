import { setImmediate } from 'node:timers/promises';
import { act } from '@testing-library/react-native';

/**
 * Lets the app deal with what has arrived, on a busy machine, too: a number of turns of the event loop
 * pass, however long they take.
 */
export const turns = () =>
  act(async () => {
    for (let turn = 0; turn < 50; turn += 1) await setImmediate();
  });

/*
 * Presses the simulated back key twice, and checks which handlers were asked and what the phone
 * reported.
 */
import { simulatedDevice } from '.';
import backHandler from './backHandler';

test('the back key asks the newest handler first, and leaves the app when nobody takes it', () => {
  const asked: string[] = [];
  const handle = (name: string, takes: boolean) =>
    backHandler.addEventListener('hardwareBackPress', () => {
      asked.push(name);
      return takes;
    });
  handle('navigation', false);
  const screen = handle('screen', true);
  handle('sheet', false);

  simulatedDevice.tell({ pressed: 'back' });
  // 'screen' takes the press, so 'navigation' isn't asked.
  expect(asked).toEqual(['sheet', 'screen']);
  expect(simulatedDevice.reports).toEqual([]);

  screen.remove();
  simulatedDevice.tell({ pressed: 'back' });
  // The list still holds the first press's two names. Without 'screen', the second press gets as
  // far as 'navigation', which declines too.
  expect(asked).toEqual(['sheet', 'screen', 'sheet', 'navigation']);
  expect(simulatedDevice.reports).toEqual([{ kind: 'left' }]);
});

import type { BackHandlerStatic } from 'react-native';
import { simulatedDevice } from '.';

type Handler = Parameters<BackHandlerStatic['addEventListener']>[1];

let handlers: readonly Handler[] = [];
let isListening = false;

/**
 * React Native's `BackHandler` for browsers, where the simulated phone presses the back key. Metro uses
 * it in place of the empty one that React Native for browsers has.
 */
const backHandler: BackHandlerStatic = {
  exitApp: () => simulatedDevice.report('left'),
  addEventListener(_, handler) {
    if (!isListening) simulatedDevice.subscribe(({ pressed }) => pressed === 'back' && press());
    isListening = true;
    handlers = [handler, ...handlers];
    return {
      remove() {
        handlers = handlers.filter((one) => one !== handler);
      },
    };
  },
};

export default backHandler;

/** Asks the newest handler first, and stops at the first handler that returns true. */
function press() {
  const event = { type: 'hardwareBackPress', timeStamp: Date.now() };
  if (pressInModal() || handlers.some((handler) => handler(event))) return;
  backHandler.exitApp();
}

/** On Android only an open modal gets the press. In browsers modals close on the Escape key. */
function pressInModal(): boolean {
  if (!globalThis.document?.querySelector('body > div:not(#root) [aria-modal="true"]'))
    return false;
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return true;
}

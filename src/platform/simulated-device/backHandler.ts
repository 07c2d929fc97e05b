import type { BackHandlerStatic } from 'react-native';
import { simulatedDevice } from '.';

type Handler = Parameters<BackHandlerStatic['addEventListener']>[1];

let handlers: readonly Handler[] = [];
let isListening = false;

/**
 * React Native's `BackHandler` for browsers, which have no such key: the simulated phone presses it.
 * Metro puts it into the place of an empty one.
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

/** The newest handler is asked first; the first that takes the press ends it. */
function press() {
  const event = { type: 'hardwareBackPress', timeStamp: Date.now() };
  if (pressInModal() || handlers.some((handler) => handler(event))) return;
  backHandler.exitApp();
}

/** On Android a native modal gets the press, and nobody else; in browsers it listens to Escape. */
function pressInModal(): boolean {
  if (!globalThis.document?.querySelector('body > div:not(#root) [aria-modal="true"]'))
    return false;
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return true;
}

/**
 * A script for the start of every page. Android lets all pages use the camera once the app may; this
 * leaves it to the one of the given origin.
 */
export const guardCamera = (origin = '') => `if (location.origin !== ${JSON.stringify(origin)}) {
  const refuse = () => Promise.reject(new DOMException('Not allowed', 'NotAllowedError'));
  // Sealed where all copies come from: the page could delete what only covers them.
  const seal = (owner, name) => {
    if (owner && Object.getOwnPropertyDescriptor(owner.prototype, name)?.configurable) {
      Object.defineProperty(owner.prototype, name, { value: refuse, configurable: false, writable: false });
    }
  };
  seal(globalThis.MediaDevices, 'getUserMedia');
  seal(globalThis.Navigator, 'getUserMedia');
  seal(globalThis.Navigator, 'webkitGetUserMedia');
} true;`;

/**
 * A script that runs at the start of every page and blocks the camera, except on pages of the given
 * origin. On Android every page can use the camera as soon as the app has the permission.
 */
export const guardCamera = (origin = '') => `if (location.origin !== ${JSON.stringify(origin)}) {
  const refuse = () => Promise.reject(new DOMException('Not allowed', 'NotAllowedError'));
  // Replaced on the prototype: a page could delete a replacement on the object itself.
  const seal = (owner, name) => {
    if (owner && Object.getOwnPropertyDescriptor(owner.prototype, name)?.configurable) {
      Object.defineProperty(owner.prototype, name, { value: refuse, configurable: false, writable: false });
    }
  };
  seal(globalThis.MediaDevices, 'getUserMedia');
  seal(globalThis.Navigator, 'getUserMedia');
  seal(globalThis.Navigator, 'webkitGetUserMedia');
} true;`;

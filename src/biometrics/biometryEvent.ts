type Handler = () => void;
type BiometryEvent = 'biometryUserRequest';

const handlers = new Map<BiometryEvent, Handler[]>();

/** Through it any part of the app asks for the sheet that offers biometric sign-in. */
export const biometryEvent = {
  addListener: (event: BiometryEvent, handler: Handler) => {
    handlers.set(event, [...(handlers.get(event) ?? []), handler]);
  },
  removeListeners: (event: BiometryEvent) => {
    handlers.delete(event);
  },
  emit: (event: BiometryEvent) => {
    for (const handler of handlers.get(event) ?? []) handler();
  },
};

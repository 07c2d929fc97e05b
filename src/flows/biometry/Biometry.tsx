import { type ComponentProps, type ComponentType, type PropsWithChildren, useState } from 'react';
import { biometryEvent } from '@/services/biometrics';
import { useSignal } from '@/services/signal';
import type { BiometrySheet } from './BiometrySheet';

/** Asks, when any part of the app requests it, whether to sign in with the device's biometrics. */
export const Biometry = ({ children }: PropsWithChildren) => {
  // Unset until the first request, so that the sheet costs no start of the app anything.
  const [Sheet, setSheet] = useState<ComponentType<ComponentProps<typeof BiometrySheet>>>();
  const [show, setShow] = useState(false);

  useSignal(biometryEvent.biometryUserRequest, () => {
    setShow(true);
    import('./BiometrySheet').then(
      (loaded) => setSheet(() => loaded.BiometrySheet),
      // The next request tries again.
      () => setShow(false),
    );
  });

  return (
    <>
      {children}
      {Sheet && <Sheet show={show} onClose={() => setShow(false)} />}
    </>
  );
};

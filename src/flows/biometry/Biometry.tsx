import { type ComponentProps, type ComponentType, type PropsWithChildren, useState } from 'react';
import { biometryEvent } from '@/services/biometrics';
import { useSessionReset } from '@/services/session-reset';
import { useSignal } from '@/services/signal';
import type { BiometrySheet } from './BiometrySheet';

/** Shows the sheet that offers to sign in by biometrics, when a part of the app asks for it. */
export const Biometry = ({ children }: PropsWithChildren) => {
  // Loaded at the first request, so that the sheet doesn't slow down the start of the app.
  const [Sheet, setSheet] = useState<ComponentType<ComponentProps<typeof BiometrySheet>>>();
  const [show, setShow] = useState(false);

  useSessionReset(() => setShow(false));
  useSignal(biometryEvent.biometryUserRequest, () => {
    setShow(true);
    import('./BiometrySheet').then(
      (loaded) => setSheet(() => loaded.BiometrySheet),
      // If loading fails, the next request tries again.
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

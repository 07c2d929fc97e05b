import { type PropsWithChildren, useEffect, useState } from 'react';
import { biometryEvent } from '@/services/biometrics';
import { BiometrySheet } from './BiometrySheet';

/** Asks, when any part of the app requests it, whether to sign in with the device's biometrics. */
export const Biometry = ({ children }: PropsWithChildren) => {
  // Unset until the first request, so that the sheet costs no start of the app anything.
  const [show, setShow] = useState<boolean>();

  useEffect(() => biometryEvent.addListener('biometryUserRequest', () => setShow(true)), []);

  return (
    <>
      {children}
      {show !== undefined && <BiometrySheet show={show} onClose={() => setShow(false)} />}
    </>
  );
};

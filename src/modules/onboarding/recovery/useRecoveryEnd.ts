import { useCallback } from 'react';
import { useNavigation } from '@/services/navigation';
import { useAuthService } from '@/services/session';
import { useStatus } from '@/services/status';

/** Gives a function that ends the recovery of a password. `openNext` opens the next screen. */
export function useRecoveryEnd() {
  const { isFocused } = useNavigation();
  const { addSuccess } = useStatus();
  const [, { cleanErro, setLoginErrorCode }] = useAuthService();

  return useCallback(
    (openNext: () => void) => {
      // Removes what the login says about wrong attempts, because they were made with the old password.
      cleanErro();
      setLoginErrorCode(null);
      // A person who has gone back meanwhile only gets a message.
      if (isFocused()) openNext();
      else addSuccess({ message: 'Sua nova senha foi criada!', isVorna: true });
    },
    [isFocused, addSuccess, cleanErro, setLoginErrorCode],
  );
}

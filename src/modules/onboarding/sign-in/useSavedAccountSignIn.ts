import { useEffect, useRef } from 'react';
import { useNavigation } from '@/services/navigation';
import type { SavedAccount } from '@/services/saved-accounts';
import { useAuthService } from '@/services/session';
import { useStatus } from '@/services/status';
import { forgetNamedAccount } from './namedAccount';

/** Signs in with an account that is stored on this phone. If the sign-in fails, it opens the login. */
export function useSavedAccountSignIn() {
  const [{ data, error, signInLoading }, { signIn, resetSuccess }] = useAuthService();
  const { navigate } = useNavigation();
  const { addError, removeErrors } = useStatus();
  const chosen = useRef<SavedAccount>(undefined);
  const hasSucceeded = data.authenticationSuccess;

  const handleLogin = (account: SavedAccount) => {
    chosen.current = account;
    removeErrors();
    signIn(account.login, account.password, false);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only after a success
  useEffect(() => {
    if (!hasSucceeded || !chosen.current) return;
    chosen.current = undefined;
    resetSuccess();
    forgetNamedAccount();
    navigate('initializing');
  }, [hasSucceeded]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only after an error
  useEffect(() => {
    if (!error) return;
    const login = chosen.current?.login;
    chosen.current = undefined;
    navigate('onboarding/login', login ? { userSelectedForLogin: login } : undefined);
    addError({ message: 'Problema encontrado com o usuário selecionado. Favor refazer login.' });
  }, [error]);

  return { handleLogin, signInLoading };
}

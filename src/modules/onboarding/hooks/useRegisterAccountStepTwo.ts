import { useEffect, useRef } from 'react';
import { logEvent } from '@/analytics';
import { useLiveness } from '@/flows/liveness';
import { ONBOARDING_SCREEN } from '@/modules/routes';
import { useNavigation } from '@/navigation';
import { useUpdateUser } from '@/service-token';
import { useStatus } from '@/status';
import { useExclusive } from '@/timing';
import type { CreateAccountError, NewAccount } from './useAccountCreation';
import { useLoginEffects } from './useLoginEffects';

/** Step two of the registration: the facial check where the company wants it, then the account. */
export function useRegisterAccountStepTwo(shoudIncludeLiveness: boolean) {
  const navigation = useNavigation();
  const { verifyLivenessAsync } = useLiveness();
  const { updateUserFacematchAsync } = useUpdateUser();
  const { handleCreateAccount, createAccountError, loading } = useLoginEffects();
  const isCreated = useRef(false);
  useRefusal(createAccountError);

  const createAccount = async (account: NewAccount): Promise<boolean> => {
    if (!shoudIncludeLiveness) {
      return handleCreateAccount(account).then(Boolean, () => false);
    }

    const { cpf, name } = account;
    const status = await verifyLivenessAsync({
      document: cpf,
      callbackUri: '/',
      flow: 'registration',
      name,
      navigation,
    });
    if (status !== 'APPROVED') {
      logEvent('signup_failed');
      return false;
    }
    const uuid = await handleCreateAccount(account).catch(() => undefined);
    if (!uuid) return false;
    // A match that is not recorded now is asked for again after the first sign-in.
    await updateUserFacematchAsync(uuid).catch(() => undefined);
    logEvent('signup_success');
    return true;
  };

  const [handleRegisterAccount, isRegistering] = useExclusive(async (account: NewAccount) => {
    // Who comes back from the waiting screen has an account already.
    isCreated.current ||= await createAccount(account);
    if (isCreated.current) navigation.navigate(ONBOARDING_SCREEN.WAITING_FOR_CONFIRM_EMAIL);
  });

  return { handleRegisterAccount, loading: loading || isRegistering };
}

/** Tells what is taken already, and leads back to the step where it can be corrected. */
function useRefusal(error: CreateAccountError) {
  const { navigate } = useNavigation();
  const { addWarning } = useStatus();

  useEffect(() => {
    const { category, validation } = error;
    if (category && !validation) {
      addWarning({ message: 'O CPF já está sendo usado!' });
      navigate(ONBOARDING_SCREEN.REGISTER_ACCOUNT);
    } else if (validation?.phoneNumber) {
      addWarning({ message: 'Este número de telefone já está sendo usado!' });
      navigate(ONBOARDING_SCREEN.REGISTER_ACCOUNT);
    } else if (validation?.email) {
      addWarning({ message: 'Email já está sendo usado!' });
    }
  }, [error, addWarning, navigate]);
}

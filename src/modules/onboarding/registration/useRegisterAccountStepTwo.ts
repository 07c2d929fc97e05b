import { useRef } from 'react';
import { useLiveness } from '@/flows/liveness';
import { logEvent } from '@/services/analytics';
import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';
import { useUpdateUser } from '@/services/service-token';
import { useStatus } from '@/services/status';
import { type CreateAccountError, type NewAccount, useAccountCreation } from './useAccountCreation';

/** Step two of the registration: checks the face if the company wants it, then creates the account. */
export function useRegisterAccountStepTwo(cpf: string, shoudIncludeLiveness: boolean) {
  const navigation = useNavigation();
  const { addSuccess } = useStatus();
  const { verifyLivenessAsync } = useLiveness();
  const { updateUserFacematchAsync } = useUpdateUser();
  const { handleCreateAccount } = useAccountCreation(useRefusal());
  /** The data of the created account, as JSON. */
  const created = useRef<string>(undefined);

  const isRightFace = async ({ cpf, name }: NewAccount) => {
    const status = await verifyLivenessAsync({
      document: cpf,
      callbackUri: '/',
      flow: 'registration',
      name,
      navigation,
    });
    return status === 'APPROVED';
  };

  const createAccount = async (account: NewAccount): Promise<boolean> => {
    if (shoudIncludeLiveness && !(await isRightFace(account))) {
      logEvent('signup_failed');
      return false;
    }
    // `handleCreateAccount` shows its failures itself.
    const uuid = await handleCreateAccount(account).catch(() => undefined);
    if (uuid && shoudIncludeLiveness) {
      // If this fails, the app checks the face again after the first sign-in.
      await updateUserFacematchAsync({ uuid }).catch(() => undefined);
      logEvent('signup_success');
    }
    return Boolean(uuid);
  };

  const register = async (account: NewAccount) => {
    const data = JSON.stringify(account);
    // If the person comes back from the waiting screen, only changed data are sent again.
    if (created.current !== data) {
      if (!(await createAccount(account))) return;
      created.current = data;
    }
    // A person who has gone back meanwhile only gets a message.
    if (navigation.isFocused()) navigation.navigate('onboarding/waiting-for-confirm-email');
    else addSuccess({ message: 'Enviamos um email para você.', isVorna: true });
  };
  const [handleRegisterAccount, loading] = useExclusive(register, { lock: `register-${cpf}` });

  return { handleRegisterAccount, loading };
}

/**
 * Tells which value another account already has. For a CPF or a phone number it opens step one again. An
 * e-mail address can be corrected in step two.
 */
function useRefusal() {
  const { navigate, isFocused } = useNavigation();
  const { addWarning } = useStatus();
  const backToStepOne = () => {
    if (isFocused()) navigate('onboarding/register-account');
  };

  return ({ category, validation }: CreateAccountError) => {
    if (category && !validation) {
      addWarning({ message: 'O CPF já está sendo usado!' });
      backToStepOne();
    } else if (validation?.phoneNumber) {
      addWarning({ message: 'Este número de telefone já está sendo usado!' });
      backToStepOne();
    } else if (validation?.email) {
      addWarning({ message: 'Email já está sendo usado!' });
    }
  };
}

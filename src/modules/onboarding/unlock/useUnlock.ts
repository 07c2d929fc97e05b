import { useLiveness } from '@/flows/liveness';
import { failureText } from '@/services/connectivity';
import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { getUserId, unlockPassword } from '../recovery/userAdministration';

/** Opens a blocked account again, once the face of whoever has this CPF was recognized. */
export function useUnlock() {
  const navigation = useNavigation();
  const { addError, addSuccess, removeErrors } = useStatus();
  const { verifyLivenessAsync } = useLiveness();

  return async (document: string) => {
    removeErrors();
    const check = await verifyLivenessAsync({
      document,
      callbackUri: '/',
      flow: 'unlockPassword',
      name: 'Nome',
      purpose: 'creditprocess',
      navigation,
    });
    if (check !== 'APPROVED') return;
    try {
      const uuid = await getUserId(document);
      const status = uuid && (await unlockPassword(uuid));
      if (status !== 'ACTIVE') throw new Error('The account was not unlocked');
    } catch (failure) {
      return addError({ message: failureText(failure) });
    }
    // People who went back meanwhile stay where they are.
    if (!navigation.isFocused()) {
      return addSuccess({ message: 'Acesso desbloqueado com sucesso', isVorna: true });
    }
    // What said that the account is blocked is no longer true.
    navigation.reset({
      index: 1,
      routes: [{ name: 'onboarding/welcome' }, { name: 'onboarding/success-unlock-password' }],
    });
  };
}

import { useLiveness } from '@/flows/liveness';
import { failureText } from '@/services/connectivity';
import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { getUserId, unlockPassword } from '../recovery/userAdministration';

/** Checks the face of the person with this CPF, then unblocks the account. */
export function useUnlock() {
  const navigation = useNavigation();
  const { addError, addSuccess } = useStatus();
  const { verifyLivenessAsync } = useLiveness();

  return async (document: string) => {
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
    // If the person has gone back meanwhile, no screen opens.
    if (!navigation.isFocused()) {
      return addSuccess({ message: 'Acesso desbloqueado com sucesso', isVorna: true });
    }
    // Removes the earlier screens, because they say that the account is blocked.
    navigation.reset({
      index: 1,
      routes: [{ name: 'onboarding/welcome' }, { name: 'onboarding/success-unlock-password' }],
    });
  };
}

/*
 * Turns the data typed in step one into a lookup by CPF and, when that finds profiles, into the
 * move to step two. The handler runs inside `useExclusive`, whose second value is handed out as
 * the loading flag. A failed lookup shows an error, an empty result shows a warning, and only
 * found profiles lead on, together with the switches derived from them.
 */
import type { RegisterData } from '@/routes';
import { INTERNAL_ERROR } from '@/services/connectivity';
import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';
import { lookUpProfiles } from '@/services/service-token';
import { useStatus } from '@/services/status';
import { digitsOf } from '@/services/text';
import { noteNamedAccount } from '../sign-in/namedAccount';
import { companySwitches } from './companySwitches';

/** Step one of the registration. Only people whom a company knows get to step two. */
export function useRegisterAccount() {
  const { navigate, isFocused } = useNavigation();
  const { addError, addWarning } = useStatus();

  const [handleContinueToStepTwo, isLoading] = useExclusive(async (typed: RegisterData) => {
    noteNamedAccount();
    // Step two gets this copy, so it works with the same form of the CPF as the lookup.
    const registerData: RegisterData = { ...typed, cpf: digitsOf(typed.cpf) };
    // A failure becomes undefined, which keeps it apart from an empty list: that one means the
    // lookup worked and found nobody.
    const profiles = await lookUpProfiles(registerData.cpf).catch(() => undefined);
    // If the person has gone back meanwhile, no screen opens.
    if (!isFocused()) return;
    if (!profiles) {
      return addError({
        message: INTERNAL_ERROR,
        isVorna: true,
      });
    }
    if (profiles.length === 0) {
      return addWarning({ message: 'Não foi possivel encontrar sua empresa!' });
    }
    navigate('onboarding/register-account-step-two', {
      registerData,
      ...companySwitches(profiles),
    });
  });

  return { handleContinueToStepTwo, isLoading };
}

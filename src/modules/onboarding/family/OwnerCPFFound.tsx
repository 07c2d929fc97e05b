/*
 * Starts the registration at the identity provider when the button is pressed and covers the page
 * with a loader meanwhile. Success leads to the dependents' screen; a failure is shown as an error
 * and the user can try again.
 */
import { View } from 'react-native';
import { GuyWithThumb } from '@/components/illustrations';
import { Loading } from '@/components/Loading';
import { MessageScreen } from '@/components/MessageScreen';
import { useExclusive } from '@/services/exclusive';
import { registrationWithAuth0 } from '@/services/identity-provider';
import { useNavigation, useRoute } from '@/services/navigation';
import { useStatus } from '@/services/status';

/** Leads an employee whom the company knows to the identity provider's pages, to set a password. */
export const OwnerCPFFound = () => {
  // Undefined when the route was opened without params, and passed on as such.
  const cpf = useRoute<'onboarding/owner-cpf-found'>().params?.cpf;
  const { replace, isFocused } = useNavigation();
  const { addError } = useStatus();
  const [register, isRegistering] = useExclusive(async () => {
    try {
      await registrationWithAuth0(cpf);
      // Checked after the wait, because the user may have left by then. Replacing takes this
      // screen out of the stack, so going back doesn't return to the registration.
      if (isFocused()) replace('onboarding/owner-with-dependents');
    } catch (failure) {
      // Anything can be thrown, and only an Error is sure to carry a message.
      addError({ message: failure instanceof Error ? failure.message : undefined });
    }
  });

  return (
    <View style={{ flex: 1 }}>
      <MessageScreen
        svg={<GuyWithThumb />}
        title="Te encontrei aqui"
        message="Agora vamos criar uma senha de segurança. Você vai usá-la para acessar o app ou a plataforma web. Para isso, vou te direcionar para o portal de senhas."
        mainActionMessage="Ok, vamos lá"
        mainAction={register}
      />
      {isRegistering && <Loading fullScreen />}
    </View>
  );
};

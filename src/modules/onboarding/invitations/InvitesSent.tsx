/*
 * Shows a closing message with a single button. Pressing it logs the event and then opens
 * 'onboarding/done'; the target stands in both calls, so a new target has to be changed in both or
 * the log names the wrong screen.
 */
import { InviteSent } from '@/components/illustrations';
import { MessageScreen } from '@/components/MessageScreen';
import { onContinuePress } from '@/services/analytics';
import { useNavigation } from '@/services/navigation';

/** Tells that the invitations were sent. */
export const InvitesSent = () => {
  const { navigate } = useNavigation();
  return (
    <MessageScreen
      svg={<InviteSent />}
      title="Convite devidamente enviado =)"
      mainActionMessage="Continuar"
      mainAction={() => {
        onContinuePress({
          screen: 'InvitesSent',
          redirectTo: 'onboarding/done',
          message: 'Usuário clicou em continuar na tela de convites enviado com sucesso.',
        });
        navigate('onboarding/done');
      }}
    />
  );
};

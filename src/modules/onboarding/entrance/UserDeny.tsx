/*
 * Shows a message with a single way out, which logs the click and then signs the user out towards
 * the welcome route. The handler runs through useExclusive, whose second value drives the button's
 * loading state.
 */
import { MulherGeometrica } from '@/components/illustrations';
import { MessageScreen } from '@/components/MessageScreen';
import { TheText } from '@/components/TheText';
import { signOut } from '@/flows/sign-out';
import { userClickLogout } from '@/services/analytics';
import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';

/** Shown to people whose company doesn't use the app yet. */
export const UserDeny = () => {
  const navigation = useNavigation();
  const [leave, isLeaving] = useExclusive(async () => {
    // Logged before the sign-out starts, so a failing sign-out doesn't lose the event.
    userClickLogout({
      message: 'Usuário não permitido para utilizar o app clicou em ir para o inicio.',
    });
    // Awaited so that the handler's promise settles only when the sign-out has ended.
    await signOut('welcome', navigation);
  });

  return (
    <MessageScreen
      svg={<MulherGeometrica width="100%" />}
      title="Fico feliz em vê-lo por aqui =)"
      showMainAction={false}
      tertiaryActionMessage="IR PARA O INÍCIO"
      tertiaryAction={leave}
      tertiaryActionLoading={isLeaving}
    >
      <TheText align="center" color="darkgrey" paragraph>
        Mas parece que você ainda não tem acesso ao novo app. Ainda estamos em fase de teste, em
        breve o app estará liberado para todos os clientes!
      </TheText>
    </MessageScreen>
  );
};

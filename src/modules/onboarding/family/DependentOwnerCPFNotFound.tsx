/*
 * Shows a not-found message with two ways out: a call to the service desk, or a sign-out that
 * leads to the welcome route. Each one logs the click before it acts.
 */
import { MulherGeometrica } from '@/components/illustrations';
import { MessageScreen } from '@/components/MessageScreen';
import { signOut } from '@/flows/sign-out';
import { dependentWantCallSac, userClickLogout } from '@/services/analytics';
import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';
import { useServiceDesk } from '../help/useServiceDesk';

/** Tells a dependent whom no company knows that the holder has to send an invitation. */
export const DependentOwnerCPFNotFound = () => {
  const navigation = useNavigation();
  // The hook has to run during render; the press handler then calls the function it returned.
  const callServiceDesk = useServiceDesk();
  // Returning the promise lets useExclusive see when the sign-out ends. Without the return, the
  // handler would be over at once.
  const [leave, isLeaving] = useExclusive(() => {
    userClickLogout({ message: 'Usuário do tipo Dependente clicou em logout.' });
    return signOut('welcome', navigation);
  });

  return (
    <MessageScreen
      svg={<MulherGeometrica />}
      title="Não te achei nos meus registros =("
      message="Como você é dependente, peça ao titular do benefício acessar o aplicativo e te convidar. Você também pode falar com o SAC para saber mais informações."
      showMainAction={false}
      secondaryActionMessage="Ligar para o SAC"
      secondaryAction={() => {
        // Logged first, since the call may take the user out of the app.
        dependentWantCallSac({
          message: 'Usuário do tipo Dependente clicou em ligar para o SAC.',
          // The reports expect these two values on every phone.
          isAndroid: false,
          isIOS: false,
        });
        callServiceDesk();
      }}
      tertiaryActionMessage="Ir para o início"
      tertiaryAction={leave}
      tertiaryActionLoading={isLeaving}
    />
  );
};

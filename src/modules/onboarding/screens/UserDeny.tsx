/*
 * Tells people without access that they have to wait, and offers signing out as the only action.
 * The press is logged first, then the sign-out runs towards the welcome screen while the button is
 * shown as busy.
 */
import { useState } from 'react';
import { MulherGeometrica } from '@/components/illustrations';
import { OutcomePage } from '@/components/OutcomePage';
import { signOut } from '@/flows/sign-out';
import { userClickLogout } from '@/services/analytics';
import { useNavigation } from '@/services/navigation';

/** For people whose company does not use the app yet. */
export const UserDeny = () => {
  const navigation = useNavigation();
  const [isLeaving, setIsLeaving] = useState(false);

  const leave = async () => {
    // A press during a running sign-out is dropped before the log entry, so it is neither counted
    // nor starts another sign-out.
    if (isLeaving) return;
    userClickLogout({
      message: 'Usuário não permitido para utilizar o app clicou em ir para o inicio.',
    });
    setIsLeaving(true);
    await signOut('welcome', navigation);
    setIsLeaving(false);
  };

  return (
    <OutcomePage
      illustration={MulherGeometrica}
      title="Fico feliz em vê-lo por aqui =)"
      text="Mas parece que você ainda não tem acesso ao novo app. Ainda estamos em fase de teste, em breve o app estará liberado para todos os clientes!"
      buttonLabel="IR PARA O INÍCIO"
      onPress={leave}
      isBusy={isLeaving}
    />
  );
};

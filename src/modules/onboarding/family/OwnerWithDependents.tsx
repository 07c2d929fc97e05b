/*
 * Asks whether to invite dependents now or later: the main action opens the invitations, the
 * secondary one goes straight to the final screen. The message is fixed text, and nothing is
 * loaded or stored here.
 */
import { GirlChecked } from '@/components/illustrations';
import { MessageScreen } from '@/components/MessageScreen';
import { useNavigation } from '@/services/navigation';

/** Offers a new user to invite the family. */
export const OwnerWithDependents = () => {
  const { navigate } = useNavigation();
  return (
    <MessageScreen
      svg={<GirlChecked />}
      title="Opa, você foi rápido"
      message="Enquanto te esperava, pesquisei e vi que você possui dependentes. Vou te ajudar a ativar o app para eles também"
      mainActionMessage="Ok, vamos lá"
      mainAction={() => navigate('onboarding/owner-invite-dependents')}
      secondaryActionMessage="Fazer isso depois"
      secondaryAction={() => navigate('onboarding/done')}
    />
  );
};

/*
 * Shows an introduction before the invitation form and passes the dependent from its own route on
 * to the form's. It looks nothing up, because the form finds the current record itself by the
 * dependent's id.
 */
import FileText from 'lucide-react-native/icons/file-text';
import { useNavigation, useRoute } from '@/services/navigation';
import { theme } from '@/theme';
import { GoBack } from '../GoBack';
import { InvitationMessage } from './InvitationMessage';

/** Explains that the user has to confirm the dependent's data before the invitation. */
export const DependentInviteOnboardingScreen = () => {
  const { navigate } = useNavigation();
  const dependent = useRoute<'more/dependent-invite-onboarding'>().params?.dependent;
  // The route's params are optional, and the form needs a dependent, so without one the
  // introduction isn't shown.
  if (!dependent) return <GoBack />;

  return (
    <InvitationMessage
      header={{}}
      icon={<FileText size={64} strokeWidth={1.5} color={theme.v2.palette.primaryVorna.key} />}
      title="Confirmação de dados"
      text={TEXT}
      buttonLabel="Continuar"
      onPress={() => navigate('more', { screen: 'more/dependent-invite', params: { dependent } })}
    />
  );
};

const TEXT = `Antes de enviar o convite, confirme alguns dados de seu dependente.

Caso algum campo esteja em branco complete com os dados solicitados.`;

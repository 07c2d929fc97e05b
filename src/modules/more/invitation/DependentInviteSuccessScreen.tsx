/*
 * Shows the last page of the invitation, with a fixed text and one button. An empty View is passed
 * as the header's custom icon, so that icon draws nothing.
 */
import MailCheck from 'lucide-react-native/icons/mail-check';
import { View } from 'react-native';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';
import { InvitationMessage } from './InvitationMessage';

/** Says that the invitation was sent. Its button replaces this screen with the list of dependents. */
export const DependentInviteSuccessScreen = () => {
  // `replace` and not `navigate`, so that going back from the list doesn't lead to this message
  // again.
  const { replace } = useNavigation();
  return (
    <InvitationMessage
      header={{ customIcon: <View /> }}
      icon={<MailCheck size={80} strokeWidth={1.5} color={theme.v2.palette.primaryVorna.key} />}
      title="Convite enviado com sucesso!"
      text="Lembrando que para o dependente acessar o aplicativo Tavelmira Vorna é necessário a confirmação do e-mail enviado."
      buttonLabel="Entendi"
      onPress={() => replace('more', { screen: 'more/dependents-list' })}
    />
  );
};

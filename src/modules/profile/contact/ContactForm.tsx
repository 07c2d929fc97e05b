/*
 * Loads the motives, lets `CreateTicketForm` collect a message, and sends both as a ticket with
 * the number of the active card. Until the motives arrive there is only a loading indicator, and
 * if they fail a retry replaces the form. Sending goes through `useExclusive`, whose busy flag
 * hides the form. Success leaves the screen, while failure shows an error and brings the form
 * back.
 */
import { useApolloClient } from '@apollo/client/react';
import { StyleSheet, View } from 'react-native';
import { DismissKeyboard } from '@/components/Box';
import { PageTitle } from '@/components/EditForm';
import { FormScroll } from '@/components/FormScroll';
import { LoadFailure } from '@/components/LoadFailure';
import { Loading } from '@/components/Loading';
import { TheText } from '@/components/TheText';
import { useBeneficiaryService } from '@/services/beneficiary';
import { GENERAL_ERROR } from '@/services/connectivity';
import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { CreateTicketForm, type Ticket } from './CreateTicketForm';
import { MUTATION_CRETE_TICKET } from './documents';
import { useMotives } from './useMotives';

/** Sends a message to customer service. */
export const ContactForm = () => {
  const { goBack, isFocused } = useNavigation();
  const client = useApolloClient();
  const [{ beneficiary }] = useBeneficiaryService();
  const { addSuccess, addError } = useStatus();
  const { motives, hasFailed, reload } = useMotives();

  const sendTicket = async ({ message, motive }: Ticket) => {
    // May be undefined when there is no active card; the ticket is sent all the same.
    const cardNumber = beneficiary.activeCard?.number;
    try {
      const newTicket = { beneficiary: { cardNumber }, message, motiveId: motive };
      const variables = { newTicket };
      const { data } = await client.mutate({ mutation: MUTATION_CRETE_TICKET, variables });
      // An answer without a ticket counts as a failure too. The error is thrown into the `catch`
      // just below, so the user sees the same general message as for a failed request.
      if (!data?.Myprofile_createTicket) throw new Error('No ticket came back');
    } catch {
      addError({ message: GENERAL_ERROR });
      // Returning here keeps the screen open and skips the success message.
      return;
    }
    // The user may have left while the message was being sent. Going back then would close
    // whichever screen is open now, so only the message is shown.
    if (isFocused()) goBack();
    addSuccess({ message: 'Tudo certo, abrimos um chamado.' });
  };
  // The form gets `send` and not `sendTicket`, so that each submission goes through the lock and
  // sets `isSending`.
  const [send, isSending] = useExclusive(sendTicket, { lock: 'support-ticket' });

  // Without motives a ticket cannot get its `motiveId`, so the form is not offered.
  if (hasFailed) {
    return <LoadFailure text="Não foi possível carregar os assuntos." onRetry={reload} />;
  }
  // While sending, the indicator and the hidden form are both mounted. Before the motives arrive,
  // only the indicator is.
  return (
    <View style={styles.screen}>
      {(!motives || isSending) && <Loading centered />}
      {motives && (
        // The form is only hidden while the message is sent, so that a failure does not lose the text.
        <View style={isSending ? styles.hidden : styles.screen}>
          <FormScroll>
            <DismissKeyboard>
              <View style={styles.content}>
                <PageTitle label="Enviar mensagem para a Tavelmira" />
                <TheText color="textSecondary">
                  O time de atendimento irá cuidar da sua mensagem e entrar em contato com você se
                  necessário o mais rápido possível.
                </TheText>
                <CreateTicketForm motives={motives} onSubmitSuccess={send} />
              </View>
            </DismissKeyboard>
          </FormScroll>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  hidden: { display: 'none' },
  content: { gap: 16, paddingHorizontal: 24, paddingBottom: 32 },
});

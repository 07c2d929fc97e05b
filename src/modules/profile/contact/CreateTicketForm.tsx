/*
 * Collects a contact message: the user picks one motive from radio buttons, types a text and sends
 * both. `AsyncForm` owns the form state, and the send button only triggers its `handleSubmit`. The
 * submit handler checks that both fields are filled, then either passes the ticket to
 * `onSubmitSuccess` or names the gaps in an alert. Nothing here talks to the server, so sending
 * the ticket is up to the caller.
 */
import { Field } from 'react-final-form';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AsyncForm } from '@/components/AsyncForm';
import { FormField } from '@/components/FormField';
import { TheButton } from '@/components/TheButton';
import { TheRadio } from '@/components/TheRadio';
import { showAlert } from '@/platform/alert';
import { theme } from '@/theme';
import type { MotiveOption } from './useMotives';

export type Ticket = { message: string; motive: string };

interface CreateTicketFormProps {
  motives: readonly MotiveOption[];
  /** Called when the form is complete. */
  onSubmitSuccess: (ticket: Ticket) => void;
}

/** Asks the user for a subject and a message. */
export const CreateTicketForm = ({ motives, onSubmitSuccess }: CreateTicketFormProps) => (
  <AsyncForm<Ticket>
    formName="openTicketForm"
    initialValues={empty}
    showSuccess={false}
    resetOnSuccess={false}
    onSubmit={({ message, motive }) => {
      // The message field can still have focus when the button is pressed, so the keyboard closes
      // before either outcome.
      Keyboard.dismiss();
      // Final Form turns a cleared text into undefined, so these checks cover undefined as well as
      // ''. With both fields empty the list is ['mensagem', 'motivo'] and the alert ends in
      // "mensagem,motivo".
      const missing = [!message && 'mensagem', !motive && 'motivo'].filter(Boolean);
      // `motive` holds the chosen option's `value`, which is the subject's id and not its label.
      if (missing.length === 0) return onSubmitSuccess({ message, motive });
      void showAlert(
        'Oops',
        `Parece que você esqueceu de preencher um ou mais campos: \n ${missing.join(',')}`,
      );
    }}
    render={({ handleSubmit, submitting, pristine }) => (
      <View style={styles.form}>
        <View accessibilityRole="radiogroup">
          {motives.map(({ label, value }) => (
            <Field key={value} name="motive" type="radio" value={value}>
              {({ input }) => (
                <TheRadio input={input} label={label} color="primary" labelColor="textSecondary" />
              )}
            </Field>
          ))}
        </View>
        <FormField
          name="message"
          fieldTestID="componentUITextFieldNative"
          label="Mensagem"
          maxLength={255}
          multiline
          rows={3}
          autoCorrect={false}
          autocomplete="off"
          textFontColor={theme.palette.text.secondary}
          placeholderFontColor={theme.colors.placeholder}
          style={styles.message}
          contentStyle={belowLabel}
        />
        <TheButton
          color="primary"
          size="large"
          fullWidth
          accessibilityLabel="Enviar"
          disabled={submitting || pristine}
          onPress={() => void handleSubmit()}
        >
          ENVIAR
        </TheButton>
      </View>
    )}
  />
);

/**
 * `pristine` is measured against these values, so the button stays disabled until a field differs
 * from them.
 */
const empty = { message: '', motive: '' };

/** Keeps a long text below the field's label when it scrolls. */
const belowLabel = { marginTop: 12, paddingTop: 0 };

const styles = StyleSheet.create({
  form: { gap: 24 },
  // iPhones ignore `rows`. This is the height of three lines.
  message: { minHeight: 96, maxHeight: 120, textAlignVertical: 'top' },
});

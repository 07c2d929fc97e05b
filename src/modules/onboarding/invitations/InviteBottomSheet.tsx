/*
 * Edits one invitation in a bottom sheet, one field per step, from CPF to phone to e-mail. The
 * parent owns the values, the current step and the visibility, and the sheet only asks for changes
 * through callbacks. A table gives each step its input settings and its neighbours, and the checks
 * of the invitations service decide whether the user can go on. The input is keyed by the step, so
 * each step starts with a fresh one.
 */
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/BottomSheet';
import { IconButton } from '@/components/IconButton';
import { LiveMessage } from '@/components/LiveMessage';
import { TextFieldBlank, type TextFieldBlankProps } from '@/components/TextFieldBlank';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { maskCpf, phoneFormat } from '@/services/brazil';
import {
  type InvitedData,
  type InvitedField,
  isDataValid,
  isFieldValid,
  messageFor,
} from '@/services/invitations';
import { theme } from '@/theme';

interface InviteBottomSheetProps {
  dependentName?: string;
  /**
   * Falls back to the CPF step when undefined. The sheet keeps no step of its own, so the buttons
   * only work if the parent stores what `setCurrentField` receives.
   */
  currentField?: InvitedField;
  setCurrentField: (field: InvitedField) => void;
  visible?: boolean;
  onClose: () => void;
  formValue: InvitedData;
  /**
   * Gets a new object with one field replaced and the others copied, so it can be stored as it is.
   */
  setFormValue: (value: InvitedData) => void;
  /**
   * Called from the last step only, and only when all the data passes the check.
   */
  onComplete: () => void;
  /** The holder's CPF, which no dependent can have. */
  cpfHolder?: string;
}

/** Asks for the data of a dependent's invitation, one field after another. */
export const InviteBottomSheet = ({
  dependentName = '',
  currentField = 'cpf',
  setCurrentField,
  visible = false,
  onClose,
  formValue,
  setFormValue,
  onComplete,
  cpfHolder = '',
}: InviteBottomSheetProps) => {
  // What remains in `field` is the placeholder, the keyboard type and the formatter, which are
  // spread onto the input.
  const { word, previous, next, ...field } = steps[currentField];
  const label = `Digite o ${word} do(a) dependente`;
  const message = messageFor(currentField, formValue, cpfHolder);
  // Earlier steps check just their own field, but the last one checks the whole form. If that
  // fails while the e-mail itself has no message, the sheet asks the user to go back and complete
  // the earlier data.
  const canGoOn = next
    ? isFieldValid(currentField, formValue, cpfHolder)
    : isDataValid(formValue, cpfHolder);

  return (
    <BottomSheet
      show={visible}
      onClose={onClose}
      customBehavior
      header={
        <View style={styles.header}>
          <TheText variant="h5" style={styles.name}>
            {dependentName}
          </TheText>
          <IconButton accessibilityLabel="Fechar" onPress={onClose}>
            <X size={20} color={theme.palette.primary.main} />
          </IconButton>
        </View>
      }
    >
      <View style={styles.step}>
        <TheText align="center" color="textSecondary">
          {label}
        </TheText>
        <TextFieldBlank
          key={currentField}
          {...field}
          accessibilityLabel={label}
          input={{ value: formValue[currentField] }}
          onChange={(text) => setFormValue({ ...formValue, [currentField]: text })}
          style={message ? styles.wrong : undefined}
        />
        <View style={styles.message}>
          {message && (
            <LiveMessage spoken={message}>
              <TheText variant="body2" align="center" style={styles.wrong}>
                {message}
              </TheText>
            </LiveMessage>
          )}
          {!message && !next && !canGoOn && (
            <TheText variant="body2" align="center" color="textSecondary">
              Volte e complete os dados anteriores.
            </TheText>
          )}
        </View>
        <View style={styles.footer}>
          <TheButton
            variant="text"
            color="primary"
            disabled={!previous}
            onPress={() => previous && setCurrentField(previous)}
          >
            ANTERIOR
          </TheButton>
          <TheButton
            variant="text"
            color="primary"
            disabled={!canGoOn}
            onPress={() => (next ? setCurrentField(next) : onComplete())}
          >
            {next ? 'PRÓXIMO' : 'CONCLUIR'}
          </TheButton>
        </View>
      </View>
    </BottomSheet>
  );
};

type Step = Pick<TextFieldBlankProps, 'placeholder' | 'keyboardType' | 'formatter'> & {
  /** The field's name within its label. */
  word: string;
  /**
   * Missing on the first step, which disables the button for going back.
   */
  previous?: InvitedField;
  /**
   * Missing on the last step, which turns "PRÓXIMO" into "CONCLUIR" and makes the button call
   * `onComplete`.
   */
  next?: InvitedField;
};

/**
 * The Record type demands an entry for each InvitedField. Neighbours have to mirror each other: if
 * `next` of one step is the phone, `previous` of the phone has to be that step.
 */
const steps: Record<InvitedField, Step> = {
  cpf: {
    word: 'CPF',
    placeholder: '000.000.000-00',
    keyboardType: 'number-pad',
    formatter: maskCpf,
    next: 'phone',
  },
  phone: {
    word: 'telefone',
    placeholder: '(00) 00000-0000',
    keyboardType: 'number-pad',
    formatter: phoneFormat,
    previous: 'cpf',
    next: 'email',
  },
  email: {
    word: 'e-mail',
    placeholder: 'nome@exemplo.com.br',
    keyboardType: 'email-address',
    formatter: (text) => text.replace(/\s/g, ''),
    previous: 'phone',
  },
};

/**
 * The minimum height of `message` keeps room for a line even when there is none, so the buttons
 * below don't jump when a short message appears.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 24 },
  name: { flex: 1 },
  step: { gap: 8, padding: 24 },
  message: { minHeight: 24 },
  wrong: { color: theme.palette.error.dark },
  footer: { flexDirection: 'row', justifyContent: 'space-between' },
});

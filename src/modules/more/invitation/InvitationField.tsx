/*
 * Joins a form field with its error text. The single `message` controls both: with one, the field
 * is marked as wrong and the text appears below it.
 */
import { StyleSheet, View } from 'react-native';
import { LabelledField, type LabelledFieldProps } from '@/components/LabelledField';
import { LiveMessage } from '@/components/LiveMessage';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

/**
 * `error` is left out because it follows from `message`, so a caller can't set the two
 * differently.
 */
interface InvitationFieldProps extends Omit<LabelledFieldProps, 'error'> {
  /** Says what is wrong with the value. Undefined if the value is valid. */
  message?: string;
}

export const InvitationField = ({ message, ...field }: InvitationFieldProps) => (
  <View>
    <LabelledField {...field} error={Boolean(message)} />
    {message && (
      <LiveMessage spoken={message} style={styles.message}>
        <VornaText kind="label" tone="failure">
          {message}
        </VornaText>
      </LiveMessage>
    )}
  </View>
);

const styles = StyleSheet.create({ message: { marginTop: theme.v2.space.xxs } });

/*
 * Wraps the card number step in a react-final-form form: each typed digit passes through the mask
 * into the form's values, which feed both the picture of the card and the state of the confirm
 * button. Submitting hands the values to the parent, which looks up the card. This component
 * checks only the length, not whether such a card exists.
 */
import { Form } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { FieldText } from '@/components/FieldText';
import type { HeaderProps } from '@/components/Header';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { digitsOf } from '@/services/text';
import { theme } from '@/theme';
import { CardBack } from './CardBack';

const { space } = theme.v2;

/**
 * Serves as both the cut-off of the mask and the length the button waits for, so the two must stay
 * equal. A typed "1234 5678 9012 3456" has 19 characters and becomes 1234567890123456, which
 * enables the button; 15 digits leave it disabled.
 */
const DIGITS = 16;
/**
 * The count is written out in this text, so it has to change together with DIGITS.
 */
const INSTRUCTION = 'Digite os 16 números que estão no verso do cartão';

interface ValidateCardNumberProps {
  header: HeaderProps;
  /**
   * Receives the number as bare digits without blanks. Inside the form the value defaults to an
   * empty string, because it is undefined until something is typed.
   */
  handleConfirm: (values: { cardNumber: string }) => void;
  handleCancel: () => void;
  labelButton: string;
}

/** Asks for the number of the physical card, and shows where on the card the number is printed. */
export const ValidateCardNumber = ({
  header,
  handleConfirm,
  handleCancel,
  labelButton,
}: ValidateCardNumberProps) => (
  <Form<{ cardNumber: string }>
    onSubmit={handleConfirm}
    render={({ handleSubmit, values: { cardNumber = '' } }) => (
      <Page
        header={header}
        contentStyle={styles.content}
        footer={
          <>
            <Button
              label={labelButton}
              size="lg"
              fullWidth
              disabled={cardNumber.length !== DIGITS}
              onPress={() => void handleSubmit()}
            />
            <Button label="Cancelar" variant="terciary" fullWidth onPress={handleCancel} />
          </>
        }
      >
        <CardBack number={cardNumber} />
        <View style={styles.texts}>
          <VornaText kind="title" accessibilityLabel="Código de ativação">
            Código de ativação
          </VornaText>
          <VornaText tone="quiet" accessibilityLabel={INSTRUCTION}>
            {INSTRUCTION}
          </VornaText>
        </View>
        <FieldText
          name="cardNumber"
          fieldTestID="componentUITextFieldNative"
          accessibilityLabel="Número do cartão"
          keyboardType="numeric"
          mask={onlyDigits}
          autocomplete="off"
          contextMenuHidden
        />
      </Page>
    )}
  />
);

/** The number is printed with blanks, and some people also type them. */
const onlyDigits = (typed: string) => digitsOf(typed).slice(0, DIGITS);

const styles = StyleSheet.create({
  content: { gap: space.lg },
  texts: { gap: space.xxs },
});

/*
 * Asks for a new PIN twice and hands both values to the parent. The form library holds the typed
 * text; each render passes it to the parent's validation, and that one result drives the field
 * errors, the list of rules and the submit button. The form has no `validate` of its own, so the
 * rules for a PIN stay with the parent.
 */
import type { ReactNode } from 'react';
import { Form } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import { BusyButton } from '@/components/BusyButton';
import { Button } from '@/components/Button';
import { FieldPassword } from '@/components/FieldText';
import type { HeaderProps } from '@/components/Header';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { type CardPinValidations, cardPinRules } from '@/flows/account-edits';
import { theme } from '@/theme';
import { TipRulesHelper } from './TipRulesHelper';

/**
 * The keys must equal the `name` of the two password fields, because the form stores each value
 * under its field's name.
 */
export type CardPin = { newPassword: string; confirmNewPassword: string };

interface EditPasswordCardProps {
  header: HeaderProps;
  /** Shown above the form. */
  children?: ReactNode;
  /**
   * `values` is partial because the form starts with neither key set, so the function has to cope
   * with missing entries from the first render on.
   */
  getChangePasswordCardValidations: (
    values: Partial<CardPin>,
    onlyNewPassword: boolean,
  ) => CardPinValidations;
  /**
   * Returns nothing to wait for, so the form doesn't learn when the change ends;
   * `isInChangingPasswordProcess` tells the button instead.
   */
  changePasswordCard: (values: CardPin) => void;
  isInChangingPasswordProcess: boolean;
  handleCancel: () => void;
  labelButton?: string;
}

/** The new interface's form for a wallet card's new PIN. */
export const EditPasswordCard = ({
  header,
  children,
  getChangePasswordCardValidations,
  changePasswordCard,
  isInChangingPasswordProcess,
  handleCancel,
  labelButton = 'ALTERAR SENHA',
}: EditPasswordCardProps) => (
  <Form<CardPin>
    onSubmit={changePasswordCard}
    render={({ handleSubmit, values }) => {
      // Runs during render, so it must be quick and must not set state. Errors of length or digits
      // appear at the first field, and a mismatch at the second.
      const found = getChangePasswordCardValidations(values, true);
      return (
        <Page
          header={header}
          contentStyle={styles.content}
          footer={
            <>
              <BusyButton
                label={labelButton}
                busyLabel="CARREGANDO..."
                isBusy={isInChangingPasswordProcess}
                disabled={!found.enableSubmitButton}
                size="lg"
                fullWidth
                onPress={() => void handleSubmit()}
              />
              <Button label="Cancelar" variant="terciary" fullWidth onPress={handleCancel} />
            </>
          }
        >
          {children}
          <View style={styles.group}>
            <VornaText kind="section" accessibilityLabel="Cadastrar nova senha do cartão">
              Cadastrar nova senha do cartão
            </VornaText>
            <VornaText tone="quiet" accessibilityLabel="Digite uma nova senha com 4 números">
              Digite uma nova senha com 4 números
            </VornaText>
          </View>
          <FieldPassword
            name="newPassword"
            customLabel="Nova senha"
            {...pinField}
            displayError={found.lengthValidationError || found.numberValidationError}
          />
          <FieldPassword
            name="confirmNewPassword"
            customLabel="Confirmar a senha"
            {...pinField}
            displayError={found.equalsPasswordValidationError}
          />
          <View style={styles.group}>
            <VornaText kind="action" accessibilityLabel="Não use em sua senha:">
              Não use em sua senha:
            </VornaText>
            {cardPinRules(found).map((rule) => (
              <TipRulesHelper key={rule.label} {...rule} />
            ))}
          </View>
        </Page>
      );
    }}
  />
);

/**
 * Shared so that both fields take the same input. The numeric keyboard doesn't filter pasted text,
 * so the check for digits is still needed. `as const` keeps the literal types that the props
 * expect.
 */
const pinField = { keyboardType: 'numeric', maxLength: 4, autocomplete: 'off' } as const;

const { space } = theme.v2;

const styles = StyleSheet.create({
  content: { gap: space.lg },
  group: { gap: space.xs },
});

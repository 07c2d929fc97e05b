/*
 * Collects the app password and a new four-digit PIN, then passes them to `changePasswordCard`
 * with the card id and the screen type. On each render of the form, the current values go through
 * `getChangePasswordCardValidations`, and that single result drives the field errors, the rule
 * list and the button. The form has no validation of its own, so the disabled button is what holds
 * back incomplete input. The fields come from `../components/FieldPassword`, not from the file of
 * the same name in this folder.
 */
import { Form } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { cardPinRules, type useProfileEffects } from '@/flows/account-edits';
import type { CardEdit } from '@/routes/profile';
import { FieldPassword } from '../components/FieldPassword';
import { TipRulesHelper } from '../components/TipRulesHelper';

type Values = { currentPassword: string; newPassword: string; confirmNewPassword: string };

/**
 * The picked names match what `useProfileEffects` returns, so the parent can spread its result
 * into this component.
 */
interface EditPasswordCardProps
  extends Pick<
    ReturnType<typeof useProfileEffects>,
    | 'getChangePasswordCardValidations'
    | 'changePasswordCard'
    | 'isCurrentPasswordError'
    | 'removeErrorInCurrentPassword'
    | 'loading'
    | 'isInChangingPasswordProcess'
  > {
  /** Empty while no card is selected. */
  cardId: string;
  screenType: CardEdit;
}

/** Asks for the app's password and the card's new PIN. */
export const EditPasswordCard = ({
  getChangePasswordCardValidations,
  changePasswordCard,
  isCurrentPasswordError,
  removeErrorInCurrentPassword,
  loading,
  isInChangingPasswordProcess,
  cardId,
  screenType,
}: EditPasswordCardProps) => {
  // Either flag blocks the button and shows its loading text, so a second press cannot submit
  // again while a change is running.
  const isBusy = loading || isInChangingPasswordProcess;
  const label = screenType === 'activate-card' ? 'ATIVAR CARTÃO' : 'ALTERAR SENHA';

  // `void` drops the promise, so the form considers the submission finished at once. Progress must
  // therefore be read from `isBusy` and not from the form's own submitting state.
  return (
    <Form<Values>
      onSubmit={(values) => void changePasswordCard(values, cardId, screenType)}
      render={({ handleSubmit, values }) => {
        // There are no initial values, so `values` starts as an empty object and a field is
        // undefined until something is typed.
        const found = getChangePasswordCardValidations(values);
        // The error on the app password needs this flag as well as `isCurrentPasswordError`;
        // leaving that field calls `removeErrorInCurrentPassword`.
        const hasResults = found.showValidations;
        return (
          <View style={styles.form}>
            <FieldPassword
              name="currentPassword"
              label="Senha do app"
              autocomplete="password"
              maxLength={30}
              displayError={isCurrentPasswordError && hasResults}
              onBlur={removeErrorInCurrentPassword}
            />
            <TheText weight="medium" color="textSecondary">
              Crie uma nova senha com 4 dígitos
            </TheText>
            <FieldPassword
              name="newPassword"
              label="Nova senha"
              {...pinField}
              displayError={found.lengthValidationError || found.numberValidationError}
            />
            <FieldPassword
              name="confirmNewPassword"
              label="Repita a senha"
              {...pinField}
              displayError={found.equalsPasswordValidationError}
            />
            <View style={styles.rules}>
              <TheText weight="medium" color="textSecondary">
                Evite cadastrar em sua senha:
              </TheText>
              {cardPinRules(found).map((rule) => (
                <TipRulesHelper key={rule.label} {...rule} />
              ))}
            </View>
            <TheButton
              color="primary"
              size="large"
              fullWidth
              loading={isBusy}
              disabled={!found.enableSubmitButton || isBusy || !cardId}
              onPress={() => void handleSubmit()}
            >
              {isBusy ? 'CARREGANDO...' : label}
            </TheButton>
          </View>
        );
      }}
    />
  );
};

/**
 * Shared by both PIN fields, so they accept the same length. `as const` keeps the literal types
 * that the props expect instead of widening them to `string`.
 */
const pinField = { keyboardType: 'numeric', maxLength: 4, autocomplete: 'off' } as const;

const styles = StyleSheet.create({ form: { gap: 16 }, rules: { gap: 8 } });

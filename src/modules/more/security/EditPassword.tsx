import { Form } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import { BusyButton } from '@/components/BusyButton';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import type { useProfileEffects } from '@/flows/account-edits';
import { FieldPassword, TipRulesHelper } from '@/flows/cards';
import { useNavigation } from '@/services/navigation';
import { usePausedRecording } from '@/services/session-recording';
import { theme } from '@/theme';

type Values = { currentPassword: string; newPassword: string; confirmNewPassword: string };

interface EditPasswordProps
  extends Pick<
    ReturnType<typeof useProfileEffects>,
    | 'getChangePasswordValidations'
    | 'changePassword'
    | 'isInChangingPasswordProcess'
    | 'loading'
    | 'isCurrentPasswordError'
    | 'removeErrorInCurrentPassword'
  > {
  labelButton?: string;
}

export const EditPassword = ({
  getChangePasswordValidations,
  changePassword,
  isInChangingPasswordProcess,
  loading,
  labelButton = 'Alterar senha',
  isCurrentPasswordError,
  removeErrorInCurrentPassword,
}: EditPasswordProps) => {
  const { goBack } = useNavigation();
  usePausedRecording();
  return (
    <Form<Values>
      onSubmit={(values) => void changePassword(values)}
      render={({ handleSubmit, values }) => {
        const found = getChangePasswordValidations(values);
        const isFilled = found.showValidations;
        const isWeak =
          found.lengthValidationError ||
          found.uppercaseLetterValidationError ||
          found.numberValidationError;
        return (
          <Page
            header={{
              title: 'Trocar senha do app',
              titleAccessibilityLabel: 'Trocar senha do app',
              titleAccessibilityHint: 'Tela para trocar senha do aplicativo',
              backButtonAccessibilityHint: 'Botão de voltar para tela anterior.',
              onPressBack: goBack,
            }}
            contentStyle={styles.content}
            footer={
              <BusyButton
                label={labelButton}
                busyLabel="Carregando..."
                isBusy={loading || isInChangingPasswordProcess}
                disabled={!found.enableSubmitButton}
                size="lg"
                fullWidth
                onPress={() => void handleSubmit()}
              />
            }
          >
            <FieldPassword
              name="currentPassword"
              customLabel="Senha atual"
              autocomplete="current-password"
              displayError={isFilled && isCurrentPasswordError}
              onBlur={removeErrorInCurrentPassword}
            />
            <FieldPassword
              name="newPassword"
              customLabel="Nova senha"
              autocomplete="new-password"
              displayError={isWeak}
            />
            <FieldPassword
              name="confirmNewPassword"
              customLabel="Repita a senha"
              autocomplete="new-password"
              displayError={found.equalsPasswordValidationError}
            />
            <View style={styles.rules}>
              <VornaText kind="action">Use em sua senha:</VornaText>
              <TipRulesHelper
                label="8 caracteres alfanuméricos"
                accessibilityLabel="8 caracteres alfanuméricos"
                showRuleIndicator={isFilled}
                ruleSuccess={!found.lengthValidationError}
              />
              <TipRulesHelper
                label="Incluir ao menos uma letra maiúscula"
                accessibilityLabel="Incluir ao menos uma letra maiúscula"
                showRuleIndicator={isFilled}
                ruleSuccess={!found.uppercaseLetterValidationError}
              />
              <TipRulesHelper
                label="Incluir ao menos um número"
                accessibilityLabel={`Incluir ao menos um número. ${spoken(found.numberValidationError)}`}
                showRuleIndicator={isFilled}
                ruleSuccess={!found.numberValidationError}
              />
              <TipRulesHelper
                label="Nova senha deve ser igual a confirmação"
                accessibilityLabel={`Nova senha deve ser igual a confirmação. ${spoken(found.equalsPasswordValidationError)}`}
                showRuleIndicator={isFilled}
                ruleSuccess={!found.equalsPasswordValidationError}
              />
            </View>
          </Page>
        );
      }}
    />
  );
};

/** Nothing has been found out before all three fields are filled. */
const spoken = (isBroken: boolean | undefined) => (isBroken === false ? 'Válido' : 'Inválido');

const { space } = theme.v2;

const styles = StyleSheet.create({
  content: { gap: space.lg },
  rules: { gap: space.xs },
});

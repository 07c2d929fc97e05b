/*
 * Shows two password fields, the list of rules and the button that changes the password.
 * `usePasswordChange` holds both texts and decides whether they may be sent; this form only
 * displays that state. Each rule is checked against the first field again on every render, so the
 * list follows the typing.
 */
import SquareCheck from 'lucide-react-native/icons/square-check';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { usePasswordEye } from '@/components/PasswordToggle';
import { VornaText } from '@/components/VornaText';
import { tooLongPassword } from '@/services/text';
import { theme } from '@/theme';
import { PlainField } from './PlainField';
import { rules } from './passwordRules';
import { SquareCheckBox } from './SquareCheckBox';
import { usePasswordChange } from './usePasswordChange';

/** The form for a new password, with the list of its rules. */
export const InputPasswordChange = () => {
  // `isRight` alone opens the button, together with `isBusy`, which closes it while a change runs.
  // The error texts below are worked out separately and do not block anything. Two empty fields
  // count as equal, but as soon as the first has text the second shows the mismatch, until both
  // are the same.
  const { password, typePassword, confirmation, setConfirmation, isRight, change, isBusy } =
    usePasswordChange();
  return (
    <View style={styles.form}>
      <PasswordField
        label="Senha"
        labelAccessibilityLabel="Digite sua senha"
        placeholder="Digite sua nova senha"
        accessibilityLabel="Campo para inserir sua nova senha"
        value={password}
        onChangeText={typePassword}
        error={tooLongPassword(password)}
      />
      <PasswordField
        label="Confirmar Senha"
        labelAccessibilityLabel="Digite sua senha novamente"
        placeholder="Confirme a senha"
        accessibilityLabel="Campo para inserir sua senha novamente"
        value={confirmation}
        onChangeText={setConfirmation}
        error={password === confirmation ? undefined : 'Senhas não conferem'}
      />
      <View style={styles.rules}>
        {rules.map(({ text, isMet, met, unmet }) => (
          <Rule
            key={text}
            text={text}
            isMet={isMet(password)}
            hint={isMet(password) ? met : unmet}
          />
        ))}
      </View>
      <Button
        label="Alterar senha"
        accessibilityLabel="Botão alterar senha"
        accessibilityHint="Irá setar uma nova senha"
        fullWidth
        disabled={!isRight || isBusy}
        onPress={change}
      />
    </View>
  );
};

/**
 * `end` is left out of the props because the eye button takes that place. `secureTextEntry` comes
 * after the spread, so the eye decides whether the text is hidden, whatever the caller passes.
 */
const PasswordField = (field: Omit<Parameters<typeof PlainField>[0], 'end'>) => {
  const { secureTextEntry, inputAdornment } = usePasswordEye();
  return <PlainField {...field} secureTextEntry={secureTextEntry} end={inputAdornment} />;
};

/**
 * The icon has its own label and hint, so that a screen reader tells whether the rule is met
 * without relying on the colour. The hint on the text is the rule's own wording for that state.
 */
const Rule = ({ text, isMet, hint }: { text: string; isMet: boolean; hint: string }) => (
  <View style={styles.rule}>
    <View
      accessible
      accessibilityLabel={isMet ? 'Ícone confere' : 'Ícone não confere'}
      accessibilityHint={
        isMet
          ? 'Sua senha está de acordo com as diretrizes'
          : 'Sua senha não está de acordo com as diretrizes'
      }
    >
      {isMet ? <SquareCheck size={16} color={MET} /> : <SquareCheckBox />}
    </View>
    <VornaText
      kind="secondary"
      accessibilityLabel={text}
      accessibilityHint={hint}
      style={{ color: isMet ? MET : '#757575' }}
    >
      {text}
    </VornaText>
  </View>
);

/**
 * Shared by the icon and the text of a met rule. It may stand below the components because they
 * read it when they render, after the module has loaded.
 */
const MET = '#00853C';

const { space } = theme.v2;

const styles = StyleSheet.create({
  form: { gap: space.md },
  rules: { gap: space.xs, marginBottom: 14 },
  rule: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
});

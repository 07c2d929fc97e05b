/*
 * Confirms the unblocking and offers two ways on: a new sign-in from the welcome screen, or the
 * recovery of the password. It reads no params and changes nothing about the account. useUnlock
 * opens it by resetting the stack to the welcome screen with this one on top, which is why going
 * back doesn't reach the screens about the block.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { SuccessIcon } from '@/components/icons';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';

/** Tells that the account is no longer blocked. The way back leads to the welcome screen. */
export const SuccessUnlockPassword = () => {
  const { navigate } = useNavigation();
  return (
    <Page
      header={{ title: '' }}
      footer={
        <>
          <Button
            label="Fazer Login"
            size="lg"
            fullWidth
            onPress={() => navigate('onboarding/welcome')}
          />
          <Button
            label="Esqueci minha senha"
            variant="terciary"
            size="lg"
            fullWidth
            onPress={() => navigate('onboarding/recover-password')}
          />
        </>
      }
      bounces={false}
      contentStyle={styles.content}
      footerStyle={styles.buttons}
    >
      <SuccessIcon />
      <VornaText kind="section" centred style={styles.title}>
        Acesso desbloqueado com sucesso
      </VornaText>
      <VornaText centred style={styles.text}>
        Faça login novamente com seu CPF e senha. Se não lembrar sua senha, toque em ”Esqueci a
        senha” para redefinir.
      </VornaText>
    </Page>
  );
};

/**
 * Has to stand above the styles, which read both values as soon as the module loads.
 */
const { font, space } = theme.v2;

/**
 * The title's line height follows its font size: a size of 20 would give 25. A change of the theme
 * therefore needs no second change here.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center', gap: space.md },
  buttons: { paddingHorizontal: '5%' },
  title: { fontSize: font.size.title2, lineHeight: font.size.title2 * 1.25 },
  text: { fontSize: font.size.body + 2 },
});

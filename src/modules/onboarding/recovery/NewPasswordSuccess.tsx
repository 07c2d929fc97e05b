/*
 * Shows the success message after a password change, with one button in the footer that leads to
 * the login. The person is not signed in from here and has to enter the new password there. The
 * spoken labels repeat the visible texts without the exclamation marks.
 */
import SquareCheck from 'lucide-react-native/icons/square-check';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { IconTile } from '@/components/icons';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { logEvent } from '@/services/analytics';
import { useNavigation } from '@/services/navigation';
import { theme } from '@/theme';

/** Tells that the new password is set. The way back leads to the login. */
export const NewPasswordSuccess = () => {
  const { navigate } = useNavigation();
  // Logs the end of the recovery before it leaves, so the event is recorded while this screen is
  // still the current one.
  const enter = () => {
    logEvent('finalizou_fluxo_recuperacao', { retorno_login: true });
    navigate('onboarding/login');
  };
  return (
    <Page
      footer={
        <Button
          label="Entrar no App"
          accessibilityLabel="Botão entrar no app"
          accessibilityHint="Irá redirecionar para a tel de login"
          fullWidth
          onPress={enter}
        />
      }
      contentStyle={styles.content}
    >
      <IconTile radius={24} color="#E6F6ED" accessibilityLabel="Ícone de sucesso">
        <SquareCheck size={80} color={theme.v2.palette.primaryVorna.key} strokeWidth={1.5} />
      </IconTile>
      <VornaText kind="title" centred accessibilityLabel="Sua nova senha foi criada">
        Sua nova senha foi criada!
      </VornaText>
      <VornaText centred accessibilityLabel={TEXT.replace('!', '')}>
        {TEXT}
      </VornaText>
    </Page>
  );
};

/**
 * `replace` with a plain string removes just the first match. That is enough for the single
 * exclamation mark here, but a second one would stay in the label.
 */
const TEXT = 'Agora você já pode acessar nosso aplicativo e fazer uso do seu benefício!';

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center', gap: theme.v2.space.md },
});

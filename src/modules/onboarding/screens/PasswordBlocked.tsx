/*
 * Tells that the account is blocked and offers the service chat or the way back. The screen only
 * informs: it neither counts attempts nor checks whether the block still holds, so whoever opens
 * it must have decided that. The header arrow and the second button share the same `goBack`.
 */
import Lock from 'lucide-react-native/icons/lock';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { IconTile } from '@/components/icons';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { linking } from '@/platform/linking';
import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { settings } from '@/settings';
import { theme } from '@/theme';

/** After the third wrong password: says so, and whom to ask. */
export const PasswordBlocked = () => {
  const { goBack } = useNavigation();
  const { addError } = useStatus();

  // Opening the chat leaves the app and can fail, for example when nothing on the device handles
  // the address. The rejection is caught here and becomes a message, so the person isn't left with
  // a button that seems to do nothing.
  const askService = () =>
    linking
      .open(settings.SERVICE_WHATSAPP_URL)
      .catch(() => addError({ message: 'Ooops, algo deu errado! Tente novamente mais tarde.' }));

  return (
    <Page
      header={{ onPressBack: goBack, showBorderBottom: false }}
      contentStyle={styles.content}
      footer={
        <>
          <Button label="Atendimento via WhatsApp" size="lg" fullWidth onPress={askService} />
          <Button label="Voltar" variant="terciary" size="lg" fullWidth onPress={goBack} />
        </>
      }
    >
      <IconTile color={primaryVorna[50]}>
        <Lock size={64} strokeWidth={1.5} color={primaryVorna.key} />
      </IconTile>
      <VornaText kind="title" centred>
        Sua conta está bloqueada temporariamente.
      </VornaText>
      <VornaText tone="quiet" centred>
        Você excedeu o limite de tentativas de login. Entre em contato com a nossa central de
        atendimento para mais informações.
      </VornaText>
    </Page>
  );
};

/**
 * Stands below the component that uses it. This works because the component reads it only while
 * rendering, after the whole module has been evaluated.
 */
const { primaryVorna } = theme.v2.palette;

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center', gap: theme.v2.space.md },
});

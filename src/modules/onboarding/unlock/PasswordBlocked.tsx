/*
 * Looks up the blocked account first and then offers one of two ways out: the check of the face if
 * the account may be unblocked by its owner, otherwise the support chat. The lookup turns the
 * route's text into the document that the unlocking needs. While either the lookup or the
 * unlocking runs, the loading view takes the place of the whole page.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { IconTile } from '@/components/icons';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { LivenessLoading } from '@/flows/liveness';
import { linking } from '@/platform/linking';
import { failureText } from '@/services/connectivity';
import { useExclusive } from '@/services/exclusive';
import { useNavigation, useRoute } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { settings } from '@/settings';
import { theme } from '@/theme';
import { BlockedIcon } from '../recovery/BlockedIcon';
import { usePasswordBlocked } from './usePasswordBlocked';
import { useUnlock } from './useUnlock';

/** Shown after the third wrong password. Unblocks the account by the face, or opens the support. */
export const PasswordBlocked = () => {
  const { goBack } = useNavigation();
  // May be a CPF or an e-mail address. If it is missing, the lookup of '' fails, and the screen
  // ends up offering the support.
  const { document = '' } = useRoute<'onboarding/password-blocked'>().params ?? {};
  const { addError } = useStatus();
  // Undefined only until the lookup has ended. A failure gives canUnlock: false, so the loading
  // view doesn't stay for ever.
  const account = usePasswordBlocked(document);
  // The lock is named after the text from the route, but the unlocking is given account.document,
  // which differs from it if an e-mail address was typed.
  const [unlock, isUnlocking] = useExclusive(useUnlock(), { lock: `unlock-${document}` });

  const askSupport = async () => {
    // There is no error object at this point, only the answer that the link didn't open, hence the
    // undefined.
    if (!(await linking.open(settings.SUPPORT_WHATSAPP_URL)))
      addError({ message: failureText(undefined) });
  };

  // Has to stay below all the hooks, since React needs the same hooks in each render. It also
  // takes the buttons away during the unlocking, so neither can be pressed again meanwhile.
  if (!account || isUnlocking) return <LivenessLoading />;
  // The button and the explanation both depend on canUnlock and have to change together.
  return (
    <Page
      header={{ title: '' }}
      contentStyle={styles.content}
      footerStyle={styles.buttons}
      footer={
        <>
          {account.canUnlock ? (
            <Button
              label="Desbloquear acesso"
              size="lg"
              fullWidth
              onPress={() => unlock(account.document)}
            />
          ) : (
            <Button label="Atendimento via WhatsApp" size="lg" fullWidth onPress={askSupport} />
          )}
          <Button label="Voltar" variant="terciary" size="lg" fullWidth onPress={goBack} />
        </>
      }
    >
      <IconTile size={144} radius={56} color={theme.v2.palette.primaryVorna[950]}>
        <BlockedIcon />
      </IconTile>
      <VornaText kind="title" centred>
        Sua conta está bloqueada temporariamente.
      </VornaText>
      <VornaText centred style={styles.text}>
        {account.canUnlock
          ? 'Você excedeu o limite de tentativas de login. Para sua segurança, é necessário fazer a validação facial para desbloquear seu acesso.'
          : 'Você excedeu o limite de tentativas de login. Entre em contato com a nossa central de atendimento para mais informações.'}
      </VornaText>
    </Page>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center', gap: theme.v2.space.md },
  buttons: { paddingHorizontal: '5%' },
  text: { color: '#5B5D5F' },
});

/*
 * Runs a face check and, if it is approved, opens the screen for the new password. The document
 * from the route's params goes first into the check and then into `getUserId`, whose result the
 * next screen receives. Both the start and the outcome are logged. While this runs, the loading
 * view replaces the page with its button.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { Page } from '@/components/Page';
import { VornaText } from '@/components/VornaText';
import { LivenessLoading, useLiveness } from '@/flows/liveness';
import { logEvent } from '@/services/analytics';
import { failureText } from '@/services/connectivity';
import { useExclusive } from '@/services/exclusive';
import { useNavigation, useRoute } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { theme } from '@/theme';
import { getUserId } from './userAdministration';

/** Checks the person's face, before the person can set a new password. */
export const RecoveryPasswordConfirmIdentityScreen = () => {
  const navigation = useNavigation();
  const { document = '' } = useRoute<'onboarding/confirm-identity'>().params ?? {};
  const { addError } = useStatus();
  const { verifyLivenessAsync } = useLiveness();

  // The whole flow is one exclusive action, and its busy flag spans the face check as well as the
  // search for the user id.
  const [confirm, isBusy] = useExclusive(async () => {
    // Taken before the check starts, so the logged time includes all that the person does during
    // it.
    const start = Date.now();
    logEvent('iniciar_validacao_facial', { origem_fluxo: 'esqueceu_senha' });
    const status = await verifyLivenessAsync({
      document,
      callbackUri: '/',
      flow: 'recoverPassword',
      name: 'Nome',
      purpose: 'creditprocess',
      navigation,
    });
    // Logged before the early return, so that refused checks are counted too. Any status other
    // than 'APPROVED' counts as 'erro'. The time is cut to whole seconds: 12900 ms gives 12.
    logEvent('validacao_facial_resultado', {
      resultado_validacao: status === 'APPROVED' ? 'sucesso' : 'erro',
      tempo_validacao_s: Math.floor((Date.now() - start) / 1000),
    });
    // Without approval the user id isn't looked up. This screen adds no message of its own, and
    // the page with the button returns once the busy flag falls.
    if (status !== 'APPROVED') return;
    try {
      const userId = await getUserId(document);
      // If the person has gone back meanwhile, no screen opens.
      if (navigation.isFocused()) navigation.navigate('onboarding/new-password', { userId });
    } catch (failure) {
      // A failed search is reported only while this screen has the focus, so that its message
      // doesn't appear over another one.
      if (navigation.isFocused()) addError({ message: failureText(failure) });
    }
  });

  // Comes after all the hooks, because React needs them to be called in the same order on every
  // render.
  if (isBusy) return <LivenessLoading />;
  return (
    <Page
      header={{}}
      footer={
        <Button
          label="Confirmar identidade"
          accessibilityLabel="Botão confirmar identidade"
          accessibilityHint="Irá redirecionar para o reconhecimento facial"
          fullWidth
          onPress={confirm}
        />
      }
      contentStyle={styles.content}
    >
      <VornaText kind="title" style={styles.title} accessibilityLabel={TITLE.replace('\n', ' ')}>
        {TITLE}
      </VornaText>
      <VornaText accessibilityLabel="Esta é uma medida de segurança para proteger sua conta">
        Esta é uma medida de segurança para proteger sua conta.
      </VornaText>
    </Page>
  );
};

/**
 * The line break shapes the visible title; the accessibility label puts a space in its place, so
 * the title is read as one sentence.
 */
const TITLE = 'Antes de continuar\nprecisamos confirmar sua identidade';

const styles = StyleSheet.create({
  content: { gap: theme.v2.space.md },
  title: { fontSize: 28, lineHeight: 36 },
});

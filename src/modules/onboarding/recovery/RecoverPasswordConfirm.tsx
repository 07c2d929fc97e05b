/*
 * Confirms the sending of the recovery e-mail and lets the person ask for it again. The resend
 * link starts the captcha, whose callback calls `handlePasswordRecovery` with the user from the
 * route's params. During that time a loading sign replaces the message and the link, and the main
 * button is disabled. That button leaves for the login through `useRecoveryEnd`.
 */
import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/BackButton';
import { Loading } from '@/components/Loading';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { useNavigation, useRoute } from '@/services/navigation';
import { theme } from '@/theme';
import { EmailSentRecover } from './EmailSentRecover';
import { GuardedPage } from './GuardedPage';
import { hideEmail } from './hideEmail';
import { TextLink } from './TextLink';
import { usePasswordRecovery } from './usePasswordRecovery';
import { useRecaptcha } from './useRecaptcha';
import { useRecoveryEnd } from './useRecoveryEnd';

/** Tells that the e-mail was sent, and can send it again. */
export const RecoverPasswordConfirm = () => {
  const { goBack, navigate } = useNavigation();
  // With no params, `user` is undefined; the screen still renders, and the fallbacks to an empty
  // text below take over.
  const { user } = useRoute<'onboarding/recover-password-confirm'>().params ?? {};
  const { handlePasswordRecovery, loading } = usePasswordRecovery();
  // The button hands its navigation to `end` as a function and doesn't navigate itself, so the
  // hook decides when that function runs.
  const end = useRecoveryEnd();
  // An empty text stands for a missing address. The message then leaves out the brackets and the
  // address between them, and still reads as a whole sentence.
  const email = user?.email ?? '';
  // Sends the same `email` that the message is built from, so a resend goes by the address the
  // screen was opened with. Nothing typed on this screen takes part in it.
  const captcha = useRecaptcha(
    () => void handlePasswordRecovery({ user: user?.identifier ?? '', email }),
  );

  // Busy from the captcha's start to the request's end. As the resend link is unmounted for that
  // time, it can't be pressed twice; the back button stays in place.
  const isBusy = captcha.loading || loading;
  return (
    <GuardedPage
      captcha={captcha.widget}
      buttons={
        <TheButton
          color="primary"
          size="xl"
          fullWidth
          uppercase={false}
          disabled={isBusy}
          onPress={() => end(() => navigate('onboarding/login'))}
        >
          Ok, entendi
        </TheButton>
      }
    >
      <View style={styles.content}>
        <BackButton
          align="flex-start"
          leftMargin={false}
          htmlColor={theme.palette.primary.main}
          accessibilityLabel="Voltar"
          onPress={goBack}
        />
        {isBusy ? (
          <View style={styles.middle}>
            <Loading />
          </View>
        ) : (
          <View style={styles.middle}>
            <EmailSentRecover />
            <TheText
              align="center"
              accessibilityLabel={`Instruções para recuperar sua senha foram enviadas para ${email}`}
            >
              {'Se o e-mail informado por você '}
              {email !== '' && (
                <>
                  (
                  <TheText weight="bold" fullWidth={false}>
                    {hideEmail(email)}
                  </TheText>
                  )
                </>
              )}
              {
                ' estiver correto em nossos cadastros, em até 5 minutos você receberá as instruções para recuperar a senha.'
              }
            </TheText>
            <TextLink
              variant="body1"
              accessibilityLabel="Reenviar instruções"
              action={captcha.handleGetRecaptchaToken}
              style={styles.link}
            >
              Reenviar instruções
            </TextLink>
          </View>
        )}
      </View>
    </GuardedPage>
  );
};

/**
 * `flexGrow` on both `content` and `middle` lets the middle part fill the free height, so the
 * loading sign and the message are centred in the same space.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 24, paddingTop: 16 },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  link: { paddingVertical: 14, fontFamily: theme.typography.fontFamilyBold },
});

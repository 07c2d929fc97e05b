/*
 * Offers to send the recovery e-mail for the account that the route's params carry. Ticking the
 * checkbox sets `isChosen`, which unlocks the send button. A press on that button only starts the
 * captcha, and the request itself is made in the callback given to `useRecaptcha`. While either
 * step runs, the button is locked and its label changes. A blocked user also locks the button and
 * brings up the blocked notice below the option.
 */
import Mail from 'lucide-react-native/icons/mail';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ScreenHeader } from '@/components/Header';
import { RoundMark } from '@/components/RoundMark';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { useNavigation, useRoute } from '@/services/navigation';
import { theme } from '@/theme';
import { BlockedAccess } from './BlockedAccess';
import { GuardedPage } from './GuardedPage';
import { RecoverOption } from './RecoverOption';
import { usePasswordRecovery } from './usePasswordRecovery';
import { useRecaptcha } from './useRecaptcha';

/** Shown after the account was found. Sends the e-mail with which the person sets a new password. */
export const RecoverPasswordByCpf = () => {
  const { navigate } = useNavigation();
  // The params may be absent, and `?? {}` keeps the destructuring from throwing then. `user` is
  // undefined in that case, so the name and the e-mail simply render nothing.
  const { userDataByIdentity: user } =
    useRoute<'onboarding/recover-password-confirm-cpf'>().params ?? {};
  // Starts unticked, so the person has to choose the e-mail before the send button can be pressed.
  const [isChosen, setIsChosen] = useState(false);
  const { handlePasswordRecovery, isBlockedUser, loading } = usePasswordRecovery();
  const captcha = useRecaptcha(() => {
    // The choice is tested here as well as on the button, because the checkbox itself isn't
    // disabled while the captcha runs. `?? ''` comes before `String` takes effect, so an id of 42
    // gives '42' and a missing id gives an empty text; `String(undefined)` would give the word
    // 'undefined'.
    if (isChosen)
      void handlePasswordRecovery({ user: String(user?.id ?? ''), email: user?.email ?? '' });
  });

  // Covers both stages, first the captcha and then the request, so that a second press can't start
  // another round in either of them.
  const isBusy = captcha.loading || loading;
  // One value for the visible text and the accessibility label, so that a screen reader hears the
  // same change to 'Enviando...' that the eye sees.
  const label = isBusy ? 'Enviando...' : 'Enviar';
  return (
    <GuardedPage
      captcha={captcha.widget}
      buttons={
        <>
          <TheButton
            color="primary"
            size="large"
            fullWidth
            uppercase={false}
            accessibilityLabel={label}
            disabled={isBusy || !isChosen || isBlockedUser}
            onPress={captcha.handleGetRecaptchaToken}
          >
            {label}
          </TheButton>
          <TheButton
            variant="text"
            color="primary"
            fullWidth
            uppercase={false}
            accessibilityLabel="Não tenho acesso a esses dados"
            onPress={() => navigate('onboarding/contact-us', { helpComunications: true })}
          >
            Não tenho acesso a esses dados
          </TheButton>
        </>
      }
    >
      <ScreenHeader
        title=""
        titleAccessibilityLabel="Tela de recuperar senha"
        titleAccessibilityHint="Tela de recuperar senha"
      />
      <View style={styles.content}>
        <TheText variant="h4" accessibilityRole="header" style={styles.title}>
          {' Encontramos sua conta!'}
        </TheText>
        <View style={styles.account}>
          <TheText weight="bold" color="primary" accessibilityLabel={user?.userName ?? undefined}>
            {user?.userName}
          </TheText>
          <TheText color="primary" accessibilityLabel={user?.email ?? undefined}>
            {user?.email}
          </TheText>
        </View>
        <TheText accessibilityLabel="Deseja recuperar sua senha do aplicativo:">
          Deseja recuperar sua senha do aplicativo:
        </TheText>
        <RecoverOption description="E-mail:" data={<EmailIcon />}>
          <Pressable
            accessibilityRole="checkbox"
            accessibilityLabel="Recuperar por e-mail"
            accessibilityState={{ checked: isChosen }}
            aria-checked={isChosen}
            onPress={() => setIsChosen(!isChosen)}
            style={styles.choice}
          >
            <RoundMark isChosen={isChosen} />
          </Pressable>
        </RecoverOption>
        {isBlockedUser && (
          <View style={styles.blocked}>
            <BlockedAccess />
          </View>
        )}
      </View>
    </GuardedPage>
  );
};

/**
 * Declared below the component that uses it, which works because it is read on render, after the
 * whole module has been evaluated.
 */
const EmailIcon = () => <Mail size={24} color="#282929" />;

/**
 * Has to stay above `styles`: `StyleSheet.create` reads these values as soon as the module loads,
 * and a `const` can't be read before its declaration.
 */
const { palette, space, border } = theme.v2;

/**
 * `choice` fixes the pressable area at 48 by 48, whatever the size of the mark centred in it.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: space.md, padding: space.lg },
  title: { fontFamily: theme.typography.fontFamilyBold, fontWeight: '700' },
  account: {
    gap: space.xxs,
    padding: space.md,
    borderRadius: border.radius.sm,
    backgroundColor: palette.primaryVorna[950],
  },
  choice: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  blocked: { width: '90%', alignSelf: 'center' },
});

/*
 * Puts the password form, the optional biometrics button and the warning about the last attempt on
 * one screen. Both ways of signing in end in the same `handleSignIn` of `useSignIn`, while the
 * error shown in the form comes from the auth service. The screen holds the state that the two
 * share: a sign-in disables the button, and a renewal by biometrics makes the form busy.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FormScroll } from '@/components/FormScroll';
import { Header, useBackButton } from '@/components/Header';
import { OverlaySpinner } from '@/components/OverlaySpinner';
import { SafeArea, Screen } from '@/components/Screen';
import { useNavigation, useRoute } from '@/services/navigation';
import { useProfileService } from '@/services/profile';
import { useAuthService } from '@/services/session';
import { theme } from '@/theme';
import { FormTitle } from '../FormTitle';
import { BiometricsButton } from './BiometricsButton';
import { LoginAlertModal } from './LoginAlertModal';
import { LoginForm } from './LoginForm';
import { loginViewed } from './loginEvents';
import { hasNamedAccount } from './namedAccount';
import { useBiometricLoginOffer } from './useBiometricLoginOffer';
import { useSignIn } from './useSignIn';

/** Signs in by e-mail address or CPF and password, or by the phone's biometrics. */
export const Login = () => {
  // The route may be opened without parameters. The form then starts empty and the biometrics wait
  // for a press.
  const { userSelectedForLogin = '', wantsToSignIn = false } =
    useRoute<'onboarding/login'>().params ?? {};
  const [{ error, isUnjudged, loginErrorCode }] = useAuthService();
  const [{ loading: isProfileLoading }] = useProfileService();
  const { handleSignIn, isBusy, formGeneration, isWarningVisible, hideWarning } = useSignIn();
  // False until the storage has been read, so the button mounts a moment after the form.
  // `startsByItself` counts only at that mount.
  const hasBiometrics = useBiometricLoginOffer();
  // Kept here because the form, a sibling of the button, must refuse input while the session is
  // renewed. The setter's identity is stable, so the button's effect reports only real changes.
  const [isRenewing, setIsRenewing] = useState(false);
  const { returnTo, isFocused } = useNavigation();

  useEffect(loginViewed, []);

  const leave = () => returnTo('onboarding/welcome');
  // The handler stays registered while another screen lies on top. Returning false then leaves the
  // back press to others; returning true marks it as handled.
  useBackButton(() => {
    if (!isFocused()) return false;
    leave();
    return true;
  });

  return (
    <Screen fullScreen bgcolor={theme.v2.palette.neutral.white}>
      <SafeArea>
        <FormScroll
          accessibilityLabel="Tela de login"
          accessibilityHint="Digite seus dados para acessar sua conta"
          contentContainerStyle={styles.content}
        >
          <Header
            onPressBack={leave}
            titleAccessibilityLabel="Tela de login"
            titleAccessibilityHint="Tela para acessar sua conta"
            backButtonAccessibilityHint="Voltar para a tela anterior"
          />
          <FormTitle text="Acessar conta" />
          <LoginForm
            key={formGeneration}
            signError={error}
            isUnjudged={isUnjudged}
            isCovered={isWarningVisible}
            handleSignIn={handleSignIn}
            loading={isBusy || isRenewing}
            userSelectedForLogin={formGeneration === 0 ? userSelectedForLogin : ''}
            loginErrorCode={loginErrorCode}
          />
          {hasBiometrics && (
            <BiometricsButton
              accessibilityRole="button"
              accessibilityLabel="Entrar com biometria"
              accessibilityHint="Use sua biometria para acessar sua conta"
              handleSignIn={() =>
                handleSignIn({ user: userSelectedForLogin, password: '', isBiometry: true })
              }
              startsByItself={wantsToSignIn && !hasNamedAccount()}
              load={isBusy}
              onRenewing={setIsRenewing}
            />
          )}
        </FormScroll>
      </SafeArea>
      <LoginAlertModal isVisible={isWarningVisible} onClose={hideWarning} />
      {isProfileLoading && <OverlaySpinner />}
    </Screen>
  );
};

const styles = StyleSheet.create({ content: { paddingBottom: 24 } });

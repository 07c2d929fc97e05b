/*
 * Reports steps of onboarding and sign-in as analytics events, all through `logEvent`. Some
 * functions bring fixed parameters, while those made by `event` pass on what the caller gives. The
 * reports see the string, not the name of the export, so an export can be renamed freely but a
 * changed string starts a different event.
 */
import type { EventParameters } from '@/platform/analytics';
import { logEvent } from './log';

/**
 * One object shared by several events, so it must not be changed by whoever receives it.
 */
const CLICK = { action: 'click' };

/** A function that logs the named event with the caller's parameters. */
const event = (name: string) => (parameters: EventParameters) => logEvent(name, parameters);

export const onSignUpPress = () => logEvent('onSignUpPress', CLICK);
export const onSignInPress = () => logEvent('onSignInPress', CLICK);

export const onLoginSuccess = () =>
  logEvent('onLoginSuccess', { action: 'callback', message: 'Login efetuado com sucesso' });

/**
 * Accepts whatever was thrown. An object with a non-empty `message` is reported by that message,
 * anything else by itself, so a plain string works too.
 */
export function onLoginFail(error: unknown): void {
  const message = (error instanceof Object && 'message' in error && error.message) || error;
  // The text "-3" anywhere in the message marks a cancellation by the user, and the original
  // message is then replaced. For example, "code -3" is logged as cancelled, while "timeout" is
  // logged unchanged with the type for unknown errors.
  logEvent('onLoginFail', {
    action: 'callback',
    ...(String(message).includes('-3')
      ? { message: 'Cancelado pelo usuário', type: 'Ação cancelada pelo usuário' }
      : { message, type: 'Erro desconhecido ou não mapeado' }),
  });
}

export const openSSORegister = () => logEvent('openSSORegister', CLICK);
export const failToOpenSSORegister = (message: unknown) =>
  logEvent('failToOpenSSORegister', { action: 'Linking failed', message });

/**
 * Unlike `onLoginSuccess`, which has a fixed message, this one takes all its parameters from the
 * caller.
 */
export const handleLoginSuccess = event('handleLoginSuccess');

export const onDoItLaterPress = () => logEvent('onDoItLaterPress', CLICK);
export const handleDoItLater = event('handleDoItLater');

// The analytics reports know these two events by their misspelt names.
export const ownerNotFound = event('onwerNotFound');
/**
 * Here the export is misspelt like its event, so callers import it under this name; for
 * `ownerNotFound` only the string is.
 */
export const onwerWantCallSac = event('onwerWantCallSac');

export const dependentNotFound = event('dependentNotFound');
export const dependentWantCallSac = event('dependentWantCallSac');
export const userClickLogout = event('userClickLogout');
export const onSentInvitePress = event('onSentInvitePress');
export const onDependentPress = event('onDependentPress');
export const handleDependent = event('handleDependent');
export const handleSentInvite = event('handleSentInvite');
export const onDependentFillCompletePress = event('onDependentFillCompletePress');
export const onContinuePress = event('onContinuePress');
export const onAcceptTermPress = event('onAcceptTermPress');
export const handleAcceptTerm = event('handleAcceptTerm');
export const handleAcceptTermError = event('handleAcceptTermError');
export const handleCompleteOnboardingTerm = event('handleCompleteOnboardingTerm');
export const handleCompleteOnboardingError = event('handleCompleteOnboardingError');
export const handleBlockedCard = event('handleBlockedCard');
export const handleErrorInitializing = event('handleErrorInitializing');
export const GraphqlFailed = event('GraphqlFailed');
export const handleFailedAgreementsSign = event('handleFailedAgreementsSign');

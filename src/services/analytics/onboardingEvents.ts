import { eventNamed, logEvent } from './log';

const CLICK = { action: 'click' };

export const onSignUpPress = () => logEvent('onSignUpPress', CLICK);
export const onSignInPress = () => logEvent('onSignInPress', CLICK);

/** No screen uses this yet. */
export const onLoginSuccess = () =>
  logEvent('onLoginSuccess', { action: 'callback', message: 'Login efetuado com sucesso' });

/** No screen uses this yet. */
export function onLoginFail(error: unknown): undefined {
  const message = (error instanceof Object && 'message' in error && error.message) || error;
  logEvent('onLoginFail', {
    action: 'callback',
    ...(String(message).includes('-3')
      ? { message: 'Cancelado pelo usuário', type: 'Ação cancelada pelo usuário' }
      : { message, type: 'Erro desconhecido ou não mapeado' }),
  });
}

/** No screen uses this yet. */
export const openSSORegister = () => logEvent('openSSORegister', CLICK);
/** No screen uses this yet. */
export const failToOpenSSORegister = (message: unknown) =>
  logEvent('failToOpenSSORegister', { action: 'Linking failed', message });

export const handleLoginSuccess = eventNamed('handleLoginSuccess');

export const onDoItLaterPress = () => logEvent('onDoItLaterPress', CLICK);
export const handleDoItLater = eventNamed('handleDoItLater');

// The names of these two events are misspelt on purpose: the analytics reports use them.
export const ownerNotFound = eventNamed('onwerNotFound');
export const onwerWantCallSac = eventNamed('onwerWantCallSac');

export const dependentNotFound = eventNamed('dependentNotFound');
export const dependentWantCallSac = eventNamed('dependentWantCallSac');
export const userClickLogout = eventNamed('userClickLogout');
export const onSentInvitePress = eventNamed('onSentInvitePress');
export const onDependentPress = eventNamed('onDependentPress');
export const handleDependent = eventNamed('handleDependent');
export const handleSentInvite = eventNamed('handleSentInvite');
export const onDependentFillCompletePress = eventNamed('onDependentFillCompletePress');
export const onContinuePress = eventNamed('onContinuePress');
export const onAcceptTermPress = eventNamed('onAcceptTermPress');
export const handleAcceptTerm = eventNamed('handleAcceptTerm');
export const handleAcceptTermError = eventNamed('handleAcceptTermError');
export const handleCompleteOnboardingTerm = eventNamed('handleCompleteOnboardingTerm');
/** No screen uses this yet. */
export const handleCompleteOnboardingError = eventNamed('handleCompleteOnboardingError');
/** No screen uses this yet. */
export const handleBlockedCard = eventNamed('handleBlockedCard');
/** No screen uses this yet. */
export const handleErrorInitializing = eventNamed('handleErrorInitializing');
export const GraphqlFailed = eventNamed('GraphqlFailed');
/** No screen uses this yet. */
export const handleFailedAgreementsSign = eventNamed('handleFailedAgreementsSign');

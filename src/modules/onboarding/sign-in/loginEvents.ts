/*
 * Turns what happens during the login into named analytics events, so that screens and hooks don't
 * build the payloads themselves. The typed login is reduced to its kind and validity before it is
 * sent. Apart from `loginFormat`, which only computes a result, the functions send their events at
 * once and keep no state.
 */
import { deviceInfo } from '@/platform/device-info';
import { logEvent, logScreenView } from '@/services/analytics';
import { isCPFValid } from '@/services/brazil';
import { version } from '@/settings';

// The login's events for the analytics service. No event contains a password.

export const loginViewed = () => logScreenView('login_viewed');

/**
 * One digit anywhere is enough, and both the detected type and `loginFormat` rest on it.
 */
const hasDigit = (login: string) => /\d/.test(login);

/**
 * Judges only by digits, not by validity: '529' is reported as 'cpf', and an empty field as
 * 'email'.
 */
export const loginFormatDetected = (login: string) =>
  logEvent('input_formato_detectado', { tipo_detectado: hasDigit(login) ? 'cpf' : 'email' });

export const loginTried = (login: string) => logEvent('login_tentado', loginFormat(login));

/** Whether the typed login is a CPF or an e-mail address, and valid. With a digit it counts as a CPF. */
export function loginFormat(login: string) {
  const isWellFormed = hasDigit(login)
    ? isCPFValid(login)
    : /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(login);
  const kind = hasDigit(login) ? 'cpf' : 'email';
  return { meio_login: isWellFormed ? kind : null, possui_formato_valido: isWellFormed };
}

export const credentialsRefused = (attempt: string | undefined, error: string) =>
  logEvent('login_erro_credenciais', { tentativa: attempt, origem_erro: error });

export const loginFailed = () => logEvent('login_failed');

export const loginBlocked = () =>
  logEvent('login_bloqueado', { motivo_bloqueio: '3_tentativas_incorretas' });

export type LoginMethod = 'password' | 'biometric_android' | 'faceid';

/**
 * Worked out once, when the module loads. Every platform other than Android is reported as
 * 'faceid'.
 */
export const biometricMethod: LoginMethod =
  deviceInfo.platform === 'android' ? 'biometric_android' : 'faceid';

/**
 * `triedAt` must be in milliseconds, as from `Date.now()`. The duration is sent as text with two
 * decimals: 2350 ms becomes '2.35'.
 */
export function loginSucceeded(method: LoginMethod, previousAttempts: string, triedAt: number) {
  logEvent('login_success', { login_method: method });
  logEvent('login_realizado_sucesso', {
    tentativas_anteriores: previousAttempts,
    tempo_login_segundos: ((Date.now() - triedAt) / 1000).toFixed(2),
  });
}

/**
 * The attempt is fixed at 2, so this fits only the warning after the second refusal.
 */
export const secondAttemptWarningShown = () =>
  logEvent('modal_erro_segundo_acesso_exibido', { motivo: 'tentativa_invalida', tentativa: 2 });

export const secondAttemptWarningAnswered = (choice: 'recuperar_senha' | 'tentar_novamente') =>
  logEvent('modal_opcao_selecionada', { acao_escolhida: choice });

export const sentToRecovery = () =>
  logEvent('redirecionado_fluxo_recuperacao', { origem_redirecionamento: 'modal_erro_login' });

export const passwordForgotten = () =>
  logEvent('esqueci_senha_acessado', {
    plataforma_origem: deviceInfo.platform,
    versao_app: version,
  });

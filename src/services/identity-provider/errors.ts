export const SIGN_IN_FAILED = 'Falha ao realizar login.';

/** The error to show for a code with which the authorization has failed. */
export function getErrorAuthorized(code: string): Error {
  switch (code) {
    case 'authentication_failed':
      return new Error('Operação cancelada pelo usuário.');
    case 'token_exchange_failed':
    case 'token_refresh_failed':
      return new Error(SIGN_IN_FAILED);
    default:
      return new Error('Tente novamente mais tarde.');
  }
}

/** The code with which the authorization has failed. Undefined for other failures. */
export const codeOf = (failure: unknown): string | undefined =>
  failure instanceof Object && 'code' in failure && failure.code ? String(failure.code) : undefined;

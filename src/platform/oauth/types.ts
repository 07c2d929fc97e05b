export type AuthorizationRequest = {
  authorizationEndpoint: string;
  tokenEndpoint: string;
  clientId: string;
  redirectUrl: string;
  scopes: string[];
  additionalParameters?: Record<string, string>;
};

export type Authorization = { accessToken?: string; refreshToken?: string };

export type OAuthErrorCode =
  | 'authentication_failed'
  | 'token_exchange_failed'
  | 'token_refresh_failed'
  | 'service_configuration_fetch_error'
  | 'browser_not_found';

export type OAuth = {
  /** Signs in on the provider's own pages in the system browser; fails with an `OAuthError`. */
  authorize(request: AuthorizationRequest): Promise<Authorization>;
};

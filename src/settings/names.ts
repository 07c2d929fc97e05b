/**
 * Every build setting: its name in the build's environment, and what it is for.
 * `app.config.ts` reads them, `@/settings` hands them to the app.
 */
export const buildSettings = {
  APP_IDENTIFIER: 'package identifier of the app, and its own link scheme',
  APIS_SSO_TAVELMIRA_API: 'business gateway (GraphQL)',
  APIS_SSO_API: 'identity gateway (GraphQL)',
  API_SSO_MASTER: 'user-administration gateway (GraphQL)',
  API_LIVENESS: 'liveness gateway (GraphQL)',
  LIVENESS_WEBSOCKET_URL: 'socket that reports the result of a liveness check',
  LIVENESS_RESULT_EVENT: "name of the socket's result event",
  PBM_API: 'pharmacy-benefit gateway (GraphQL)',
  PRESCRIPTION_BUCKET: 'bucket of the stored prescriptions, a part of their addresses',
  API_SSO_CREATE_TOKEN: 'address that gives the app a service token',
  FIREBASE_SSO_CLIENT_ID: 'client id for the service token',
  FIREBASE_SSO_CLIENT_SECRET: 'client secret for the service token',
  O_AUTH_2_AUTHORIZE_URL: 'authorization server: sign-in in the system browser',
  O_AUTH_2_CLIENT_ID: "the app's client id at the authorization server",
  O_AUTH_2_REDIRECT_URL: 'where the authorization server leads back after a sign-in',
  O_AUTH_2_LOGOUT_URL: 'where the authorization server leads back after a sign-out',
  URLS_SSO_URL: "identity provider's site: confirmation e-mails, connection diagnosis",
  PUSH_SERVER_API: 'push server: device registration',
  PUSH_SERVER_KEY: 'key for the push server',
  CONNECTIVITY_PROBE_URL: 'address that answers 204 while the internet can be reached',
  ONE_TRUST_CONSENT_API_URL: "consent service: a person's recorded consents",
  ONE_TRUST_PROFILES_TOKEN: 'token for reading recorded consents',
  ONE_TRUST_REQUEST_API_URL: 'consent service: receipts (path ends in /request/v1)',
  ONE_TRUST_TEST: 'any text marks consent receipts as tests',
  ONE_TRUST_TOKEN: 'collection point of the liveness terms and the older sign-up terms',
  ONE_TRUST_ID: 'purpose: older sign-up terms',
  ONE_TRUST_TOKEN_VORNA: "collection point of the new interface's terms",
  ONE_TRUST_ID_VORNA: "purpose: the new interface's terms of use",
  ONE_TRUST_ID_BIO_VORNA: 'purpose: facial biometrics',
  ONE_TRUST_TERMS_PURPOSE_ID: 'purpose looked for after sign-in: terms of use',
  ONE_TRUST_FACIAL_PURPOSE_ID: 'purpose looked for after sign-in: facial biometrics',
  ONE_TRUST_HEALTH_INCENTIVE_TOKEN: 'collection point of the incentive programme',
  ONE_TRUST_HEALTH_INCENTIVE_ID: 'purpose: incentive programme',
  ONE_TRUST_NOTICE_SCRIPT_URL: 'script that shows a notice of the consent vendor',
  ONE_TRUST_NOTICE_CONTENT_URL: "where the vendor's notices are kept",
  ONE_TRUST_TENANT_ID: "the company's tenant at the consent vendor",
  ONE_TRUST_NOTICE_USE: 'notice: terms of use',
  ONE_TRUST_NOTICE_USE_FACIAL: 'notice: terms of use with facial recognition',
  ONE_TRUST_NOTICE_PRIVACY: 'notice: privacy policy',
  ONE_TRUST_NOTICE_PRIVACY_FACIAL: 'notice: privacy policy with facial recognition',
  URL_VIRTUAL_CARD: "the card issuer's page with a virtual card's number; ends in /",
  URL_PROGRAM: "the industry programme's rules page",
  RECAPTCHA_FUNCTION_URL: 'captcha check of the password recovery',
  FIREBASE_ANDROID_FILE: "path of the project's google-services.json",
  FIREBASE_IOS_FILE: "path of the project's GoogleService-Info.plist",
  GOOGLE_MAPS_ANDROID_KEY: 'key with which Android shows maps',
  GOOGLE_PLACES_URL: 'search for a place by its address; ends in a query part of its own',
  GOOGLE_PLACES_FIELDS: 'what the search tells of a place, such as rating',
  GOOGLE_PLACES_KEY: 'key for the search',
  CLARITY_KEY: 'project key of the session recorder',
  ENCRYPTKEY: 'passphrase of the sign-in records kept on the device',
  QUELBA_SITE_URL: 'contact channels of the client company Quelba: web site',
  QUELBA_EMAIL: 'the same: support e-mail address',
  QUELBA_TOLL_FREE_PHONE: 'the same: toll-free phone number',
  QUELBA_PHONE: 'the same: phone number',
  APPLE_STORE_URL: "the app's page in Apple's App Store",
  GOOGLE_STORE_URL: "the app's page in Google Play",
  SERVICE_PHONE_CAPITAL: "customer service: phone number for the capital's area",
  SERVICE_PHONE_TOLL_FREE: 'customer service: toll-free number for other places',
  SERVICE_EMAIL: 'customer service: e-mail address',
  SERVICE_WHATSAPP_URL: 'customer service: link that opens a WhatsApp chat',
  FORCE_REMOTE_CONFIG: 'JSON object: remote-configuration values that win over the served ones',
} as const;

/**
 * The union of the keys above, so a setting is added or renamed in one place only. The compiler
 * then points out every typed use of a name that no longer exists, including those in
 * `optionalSettings` below. The texts in `buildSettings` are descriptions, not values:
 * `buildSettings.PBM_API` is 'pharmacy-benefit gateway (GraphQL)', while the configured value is
 * read from `settings.PBM_API`.
 */
export type BuildSetting = keyof typeof buildSettings;
/**
 * Every setting is typed as text, the optional ones too, so the compiler does not ask for a check
 * before use. `@/settings` casts the app's configuration to this type without looking at it; the
 * type alone therefore does not prove that a value was given. Code that depends on an optional
 * setting has to test for a non-empty text itself. Structured values arrive as text as well:
 * `FORCE_REMOTE_CONFIG` holds JSON and must be parsed before its fields can be read.
 */
export type BuildSettings = Record<BuildSetting, string>;

/** May be absent from a production build. */
export const optionalSettings: readonly BuildSetting[] = ['ONE_TRUST_TEST', 'FORCE_REMOTE_CONFIG'];

/** The name by which the native projects start the app. */
export const rootComponentName = 'TavelmiraCard';

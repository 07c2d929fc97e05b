import type { ParamsOf } from './params';

/** The account's screens in the old interface. */
export const PROFILE_SCREEN = {
  CHANGE_PASSWORD: 'profile/change-password',
  CHANGE_PASSWORD_CARD: 'profile/change-password-card',
  EMAIL_SENT: 'profile/email-sent',
  CONFIGURATION: 'profile/configuration',
  CONTACT_US: 'profile/contact-us',
  CONTACT_FORM: 'profile/contact-form',
  DEPENDENTS: 'profile/dependents',
  MY_PROFILE: 'profile/my-profile',
  PERSONAL_INFO: 'profile/personal-info',
  CHANGE_EMAIL: 'profile/change-email',
  CHANGE_NAME: 'profile/change-name',
  CHANGE_PHONE: 'profile/change-phone',
  POLICY_PRIVACY: 'profile/policy-privacy',
  REMINDER: 'profile/reminder',
  SERVER_STATUS: 'profile/server-status',
  ALL_TRANSACTIONS: 'profile/all-transactions',
} as const;

/** What the user can do with a wallet card in the old interface. */
export type CardEdit = 'change-password-card' | 'activate-card';

export type ProfileParams = ParamsOf<
  typeof PROFILE_SCREEN,
  {
    'profile/contact-us': { isFromHome?: boolean; helpComunications?: boolean } | undefined;
    'profile/dependents': { isFromHome?: boolean } | undefined;
    'profile/email-sent': { email: string | null };
    /** `type` says whether the user changes the PIN of a card (the default) or activates a card. */
    'profile/change-password-card': { type?: CardEdit } | undefined;
  }
>;

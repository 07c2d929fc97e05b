/*
 * Lists the screens of the onboarding stack and ties each name to the parameters it accepts. The
 * values of `ONBOARDING_SCREEN` are the route names, and `OnboardingParams` is keyed by those
 * values, not by the constant's keys. `root.ts` places that type under `onboarding`, from where it
 * also flows into the types of all places in the app. `RegisterData` is the record that the
 * registration and terms screens pass on to each other through these parameters.
 */
import type { Beneficiary } from '@/records/beneficiary';
import type { ParamsOf } from './params';
import type { TermsViewParams } from './terms-vorna';

/** The names of all screens that people see before they sign in. */
export const ONBOARDING_SCREEN = {
  WELCOME: 'onboarding/welcome',
  ONBOARDING: 'onboarding/onboarding',
  TERMS_PREVIEW: 'onboarding/terms-preview',
  CONTACT_US: 'onboarding/contact-us',
  PROFILE_NOT_ACTIVE: 'onboarding/profile-not-active',
  TERMS_OF_USE_AND_PRIVACY: 'onboarding/terms-of-use-and-privacy',
  OWNER_OR_DEPENDENT: 'onboarding/owner-or-dependent',
  OWNER_CPF: 'onboarding/owner-cpf',
  OWNER_CPF_FOUND: 'onboarding/owner-cpf-found',
  OWNER_CPF_FOUND_CPF: 'onboarding/owner-cpf-found/:cpf',
  USER_DENY: 'onboarding/user-deny',
  OWNER_CPF_NOT_FOUND: 'onboarding/owner-cpf-not-found',
  OWNER_WITH_DEPENDENTS: 'onboarding/owner-with-dependents',
  OWNER_INVITE_DEPENDENTS: 'onboarding/owner-invite-dependents',
  INVITES_SENT: 'onboarding/invites-sent',
  DEPENDENT_CPF: 'onboarding/dependent-cpf',
  DEPENDENT_OWNER_CPF_NOT_FOUND: 'onboarding/dependent-owner-cpf-not-found',
  DEPENDENT_OWNER_CPF: 'onboarding/dependent-owner-cpf',
  DEPENDENT_REQUEST_OWNER_VALIDATION: 'onboarding/dependent-request-owner-validation',
  DEPENDENT_CPF_NOT_FOUND: 'onboarding/dependent-cpf-not-found',
  DONE: 'onboarding/done',
  LETS_CREATE_YOUR_REGISTER: 'onboarding/lets-create-your-register',
  SERVER_STATUS: 'onboarding/server-status',
  CHOOSE_ACCOUNT: 'onboarding/choose-account',
  WAITING_FOR_CONFIRM_EMAIL: 'onboarding/waiting-for-confirm-email',
  EMAIL_UNCONFIRMED: 'onboarding/email-unconfirmed',
  FEEDBACK_UNCONFIRMED_EMAIL: 'onboarding/feedback-unconfirmed-email',
  CHANGE_EMAIL: 'onboarding/change-email',
  LOGIN: 'onboarding/login',
  REGISTER_ACCOUNT: 'onboarding/register-account',
  REGISTER_ACCOUNT_STEP_TWO: 'onboarding/register-account-step-two',
  RECOVER_PASSWORD: 'onboarding/recover-password',
  RECOVER_PASSWORD_CONFIRM_IDENTITY: 'onboarding/confirm-identity',
  NEW_PASSWORD_SUCCESS: 'onboarding/new-password-success',
  NEW_PASSWORD: 'onboarding/new-password',
  RECOVER_PASSWORD_CPF: 'onboarding/recover-password-cpf',
  RECOVER_PASSWORD_CONFIRM: 'onboarding/recover-password-confirm',
  RECOVER_PASSWORD_CONFIRM_CPF: 'onboarding/recover-password-confirm-cpf',
  RECOVER_PASSWORD_CONFIRM_SMS: 'onboarding/recover-password-confirm-sms',
  RECOVER_PASSWORD_CONFIRM_BY_SMS: 'onboarding/recover-password-confirm-by-sms',
  SWITCH_SAVED_USERS: 'onboarding/switch-saved-users',
  TASTING_CARD_SCAN_ONBOARDING: 'onboarding/tasting-card-scan-onboarding',
  TASTING_CARD_SCAN: 'onboarding/tasting-card-scan',
  TASTING_CARD_FILL_DATA: 'onboarding/tasting-card-fill-data',
  TASTING_CARD_ADDRESS_FILL_DATA: 'onboarding/tasting-card-address_fill-data',
  TASTING_CARD_INFO: 'onboarding/tasting-card-info',
  TERMS_VORNA_MAIN: 'onboarding/terms-vorna-main',
  TERMS_VORNA_VIEW: 'onboarding/terms-vorna-view',
  PASSWORD_BLOCKED: 'onboarding/password-blocked',
  UNLOCK_TERMS_ACCEPT: 'onboarding/unlock-terms-accept',
  SUCCESS_UNLOCK_PASSWORD: 'onboarding/success-unlock-password',
} as const;

/** The data of a registration. The first step asks for the first three, the second step for the others. */
export type RegisterData = {
  /**
   * This field, `cpf` and `phoneNumber` are required, so a record can't be built without them;
   * `NO_DATA` has to fill all three.
   */
  name: string;
  /** Eleven digits. */
  cpf: string;
  /** The phone number with its mask, as the field shows it. */
  phoneNumber: string;
  /**
   * Optional, like `enrollment`, because the record already travels between screens before the
   * second step has asked for them. Code that reads either one must expect undefined.
   */
  email?: string;
  enrollment?: string;
};

/** Used if the second step is opened without the first step. */
export const NO_DATA: RegisterData = { name: '', cpf: '', phoneNumber: '' };

/**
 * `ParamsOf` walks through the values of `ONBOARDING_SCREEN` and takes the entry below with the
 * same text; a screen without an entry gets `undefined`. So 'onboarding/welcome' takes nothing,
 * 'onboarding/email-unconfirmed' demands an `email`, and 'onboarding/login' accepts either, since
 * its entry includes `undefined`. That last part also decides whether a screen counts as a
 * `PlainPlace`. When a route name changes, change its key here too: a key that matches no name
 * raises no type error, and its screen then silently counts as having no parameters.
 */
export type OnboardingParams = ParamsOf<
  typeof ONBOARDING_SCREEN,
  {
    'onboarding/login':
      | {
          /**
           * Both the whole object and its fields may be missing, so the screen must cope with
           * undefined at either level.
           */
          userSelectedForLogin?: string;
          /** Whether the person opened the screen to sign in. Only then may biometrics start by themselves. */
          wantsToSignIn?: boolean;
        }
      | undefined;
    'onboarding/register-account-step-two': {
      /**
       * All three values are required. The flags have no default in the type, so a caller must
       * pass `false` explicitly to turn one off.
       */
      registerData: RegisterData;
      enableEnrollment: boolean;
      shoudIncludeLiveness: boolean;
    };
    'onboarding/terms-preview': { registerData: RegisterData };
    'onboarding/terms-of-use-and-privacy': { agreementContent: string };
    'onboarding/terms-vorna-main': { registerData: RegisterData };
    'onboarding/terms-vorna-view': TermsViewParams;
    'onboarding/contact-us': { helpComunications?: boolean } | undefined;
    'onboarding/owner-cpf-found': { cpf?: string } | undefined;
    'onboarding/owner-cpf-found/:cpf': { cpf?: string } | undefined;
    'onboarding/email-unconfirmed': { email: string };
    'onboarding/change-email': { oldEmail?: string } | undefined;
    'onboarding/feedback-unconfirmed-email': { email?: string; from?: string } | undefined;
    'onboarding/owner-invite-dependents': { beneficiary: { beneficiary: Beneficiary } } | undefined;
    /** The e-mail address or the CPF that the user typed to sign in. */
    'onboarding/password-blocked': { document: string };
    /** The digits of the CPF, without its mask. */
    'onboarding/unlock-terms-accept': { document: string };
    'onboarding/confirm-identity': { document: string };
    /** The id of the account. Undefined if there is no account for the CPF. */
    'onboarding/new-password': { userId?: string };
    'onboarding/recover-password-confirm-sms': {
      mobileNumber?: string;
      /**
       * A number here, but 'onboarding/new-password' takes its `userId` as a string, so the id
       * must be converted before it is handed on.
       */
      userId?: number;
      /**
       * Three cases to tell apart: missing, null, or an object whose two fields can each be null.
       */
      sendSmsVerificationCode?: { message: string | null; status: string | null } | null;
    };
    'onboarding/recover-password-confirm-by-sms': { email: string; token: string };
    'onboarding/recover-password-confirm': { user: { identifier: string; email: string } };
    'onboarding/recover-password-confirm-cpf': {
      /**
       * Unlike the optional fields of the SMS screen above, these keys must all be present; an
       * unknown value is passed as null, not left out.
       */
      userDataByIdentity: {
        id: number | null;
        /**
         * Rule out null before passing this to 'onboarding/recover-password-confirm', whose
         * `email` must be a string.
         */
        email: string | null;
        mobileNumber: string | null;
        userName: string | null;
      };
    };
  }
>;

import type { RouteProp } from '@react-navigation/native';
import type { TermsViewParams } from '../terms-vorna/types';
import type { ONBOARDING_SCREEN } from './routes';

/** What a person gives to register: step one the first three, step two the others. */
export type RegisterData = {
  name: string;
  /** Eleven digits. */
  cpf: string;
  /** As the field shows it, mask included. */
  phoneNumber: string;
  email?: string;
  enrollment?: string;
};

/** What another account has already, as the fields show it. */
export type TakenValues = { cpf?: string; phoneNumber?: string };

type Names = typeof ONBOARDING_SCREEN;

type WithParams = {
  'onboarding/login': { userSelectedForLogin?: string } | undefined;
  'onboarding/register-account': { taken?: TakenValues } | undefined;
  'onboarding/register-account-step-two': {
    registerData: RegisterData;
    enableEnrollment: boolean;
    shoudIncludeLiveness: boolean;
  };
  'onboarding/terms-preview': { registerData: RegisterData };
  'onboarding/terms-of-use-and-privacy': { agreementContent: string };
  'onboarding/terms-vorna-main': { registerData: RegisterData };
  'onboarding/terms-vorna-view': TermsViewParams;
  'onboarding/email-unconfirmed': { email: string };
  'onboarding/change-email': { oldEmail?: string } | undefined;
  'onboarding/feedback-unconfirmed-email': { email?: string; from?: string } | undefined;
  'onboarding/password-blocked': { document: string };
  'onboarding/recover-password-confirm': { user: { identifier: string; email: string } };
  'onboarding/recover-password-confirm-cpf': {
    userDataByIdentity: {
      id: number | null;
      email: string | null;
      mobileNumber: string | null;
      userName: string | null;
    };
  };
};

/** What each route takes. */
export type OnboardingParams = {
  [Name in Names[keyof Names]]: Name extends keyof WithParams ? WithParams[Name] : undefined;
};

/** For `useRoute<OnboardingRoute<'onboarding/login'>>()`. */
export type OnboardingRoute<Name extends keyof OnboardingParams> = RouteProp<
  OnboardingParams,
  Name
>;

import { lazyScreen, signedInStack } from '@/flows/stack';
import type { ProfileParams } from '@/routes/profile';

/** For screens without a back button of their own. */
const withHeader = { headerShown: true };

/** The old interface's screens that open from the home's tab "Mais". */
export const ProfileNavigator = signedInStack<ProfileParams>({
  screens: {
    'profile/change-password': lazyScreen(
      () => import('./password/ChangePassword'),
      'ChangePassword',
    ),
    'profile/change-password-card': lazyScreen(
      () => import('./card-edit/ChangePasswordCard'),
      'ChangePasswordCard',
    ),
    'profile/email-sent': lazyScreen(() => import('./data/EmailSentMessage'), 'EmailSentMessage'),
    'profile/configuration': lazyScreen(() => import('./Configurations'), 'Configurations'),
    'profile/contact-us': lazyScreen(() => import('./contact/ContactUs'), 'ContactUs'),
    'profile/contact-form': lazyScreen(() => import('./contact/ContactForm'), 'ContactForm'),
    'profile/dependents': lazyScreen(() => import('@/flows/family-cards'), 'Dependents'),
    'profile/my-profile': lazyScreen(() => import('./benefit/MyBenefit'), 'MyBenefit'),
    'profile/personal-info': lazyScreen(() => import('./data/PersonalInfo'), 'PersonalInfo'),
    'profile/change-email': lazyScreen(() => import('@/modules/onboarding'), 'ChangeEmail'),
    'profile/change-name': lazyScreen(() => import('./data/ChangeName'), 'ChangeName'),
    'profile/change-phone': lazyScreen(() => import('./data/ChangePhone'), 'ChangePhone'),
    'profile/policy-privacy': lazyScreen(() => import('./policy/PolicyPrivacy'), 'PolicyPrivacy'),
    'profile/reminder': lazyScreen(() => import('./Reminder'), 'Reminder'),
    'profile/server-status': lazyScreen(() => import('./ServerStatus'), 'ServerStatus'),
    'profile/all-transactions': lazyScreen(
      () => import('./VornaBenefitsTransactions'),
      'VornaBenefitsTransactions',
    ),
  },
  options: {
    'profile/change-password': withHeader,
    'profile/change-password-card': withHeader,
    'profile/email-sent': withHeader,
    'profile/configuration': withHeader,
    'profile/contact-form': withHeader,
    'profile/dependents': { contentStyle: { backgroundColor: '#EFEFEF' } },
    'profile/my-profile': withHeader,
    'profile/personal-info': withHeader,
    'profile/change-email': withHeader,
    'profile/change-name': withHeader,
    'profile/change-phone': withHeader,
    'profile/policy-privacy': withHeader,
    'profile/reminder': withHeader,
  },
});

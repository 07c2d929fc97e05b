import { lazyScreen, signedInStack } from '@/flows/stack';
import type { ProfileParams } from '@/routes/profile';

const Unavailable = lazyScreen(() => import('@/flows/stack'), 'UnavailableScreen');

/** The account screens of the old interface. */
export const ProfileNavigator = signedInStack<ProfileParams>({
  screens: {
    'profile/change-password': Unavailable,
    'profile/change-password-card': lazyScreen(
      () => import('./card-edit/ChangePasswordCard'),
      'ChangePasswordCard',
    ),
    'profile/email-sent': Unavailable,
    'profile/configuration': Unavailable,
    'profile/contact-us': lazyScreen(() => import('./contact/ContactUs'), 'ContactUs'),
    'profile/contact-form': lazyScreen(() => import('./contact/ContactForm'), 'ContactForm'),
    'profile/dependents': Unavailable,
    'profile/my-profile': Unavailable,
    'profile/personal-info': Unavailable,
    'profile/change-email': Unavailable,
    'profile/change-name': Unavailable,
    'profile/change-phone': Unavailable,
    'profile/policy-privacy': Unavailable,
    'profile/reminder': Unavailable,
    'profile/server-status': Unavailable,
    'profile/all-transactions': Unavailable,
  },
  options: {
    'profile/change-password-card': { headerShown: true },
    'profile/contact-form': { headerShown: true },
  },
});

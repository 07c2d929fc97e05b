import { lazyScreen, signedInStack } from '@/flows/stack';
import type { MoreParams } from '@/routes/more';

/** The screens that open from the new home's tab "Mais": cards, account, family and help. */
export const MoreNavigator = signedInStack<MoreParams>({
  screens: {
    // Cards
    'more/my-cards': lazyScreen(() => import('./my-cards/MyCardsScreen'), 'MyCardsScreen'),
    'more/card-details-vorna': lazyScreen(
      () => import('./wallet-card/CardDetailsVornaScreen'),
      'CardDetailsVornaScreen',
    ),
    'more/card-details-pharmacy': lazyScreen(
      () => import('./pharmacy-card/CardDetailsPharmacyScreen'),
      'CardDetailsPharmacyScreen',
    ),
    'more/change-card-password': lazyScreen(
      () => import('./card-pin/ChangeCardPasswordScreen'),
      'ChangeCardPasswordScreen',
    ),
    'more/card-activation-set-password': lazyScreen(
      () => import('./card-activation/CardActivationSetPasswordScreen'),
      'CardActivationSetPasswordScreen',
    ),
    'more/card-activation-onboarding': lazyScreen(
      () => import('./card-activation/CardActivationOnboardingScreen'),
      'CardActivationOnboardingScreen',
    ),
    'more/card-activation-number': lazyScreen(
      () => import('./card-activation/CardActivationCardNumberScreen'),
      'CardActivationCardNumberScreen',
    ),

    // Account
    'more/my-data': lazyScreen(() => import('./my-data/MyDataScreen'), 'MyDataScreen'),
    'more/my-data-change-name': lazyScreen(
      () => import('./my-data/MyDataChangeNameScreen'),
      'MyDataChangeNameScreen',
    ),
    'more/my-data-change-phone': lazyScreen(
      () => import('./my-data/MyDataChangePhoneScreen'),
      'MyDataChangePhoneScreen',
    ),
    'more/my-data-change-email': lazyScreen(
      () => import('./my-data/MyDataChangeEmailScreen'),
      'MyDataChangeEmailScreen',
    ),
    'more/change-password': lazyScreen(
      () => import('./security/ChangePasswordScreen'),
      'ChangePasswordScreen',
    ),
    'more/security': lazyScreen(() => import('./security/Security'), 'Security'),

    // Family
    'more/dependents': lazyScreen(
      () => import('./dependents/DependentsScreen'),
      'DependentsScreen',
    ),
    'more/dependents-list': lazyScreen(
      () => import('./dependents/DependentListScreen'),
      'DependentListScreen',
    ),
    'more/dependent': lazyScreen(() => import('./dependents/DependentScreen'), 'DependentScreen'),
    'more/dependent-invite': lazyScreen(
      () => import('./invitation/DependentInviteScreen'),
      'DependentInviteScreen',
    ),
    'more/dependent-invite-onboarding': lazyScreen(
      () => import('./invitation/DependentInviteOnboardingScreen'),
      'DependentInviteOnboardingScreen',
    ),
    'more/dependent-invite-success': lazyScreen(
      () => import('./invitation/DependentInviteSuccessScreen'),
      'DependentInviteSuccessScreen',
    ),

    // Help
    'more/contact-us-vorna': lazyScreen(
      () => import('./contact/ContactUsVornaScreen'),
      'ContactUsVornaScreen',
    ),
    'more/server-status-vorna': lazyScreen(
      () => import('./contact/ServerStatusVornaScreen'),
      'ServerStatusVornaScreen',
    ),
    'more/support-vorna': lazyScreen(
      () => import('./support/SupportVornaScreen'),
      'SupportVornaScreen',
    ),
    'more/support-programs': lazyScreen(
      () => import('./support/SupportProgramsScreen'),
      'SupportProgramsScreen',
    ),
    'more/support-programs-terms': lazyScreen(
      () => import('./support/SupportProgramsTermsScreen'),
      'SupportProgramsTermsScreen',
    ),
  },
});

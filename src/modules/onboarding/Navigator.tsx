/*
 * Builds the native stack for the signed-out part of the app from a single table that maps each
 * route name to its component and header choice. When the module loads, the route constants are
 * filtered against that table, and the result drives both the registered screens and the choice of
 * the first one. On render, the stored start-up state is reduced to one route name, with the
 * welcome screen as the fallback. That screen is imported directly, so the fallback does not wait
 * for a lazy import; the others go through lazyScreen and are handed to preloadWhenIdle after
 * mounting.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, useEffect } from 'react';
import { lazyScreen, preloadWhenIdle, ScreenLayout, stackOptions } from '@/flows/stack';
import { ONBOARDING_SCREEN, type OnboardingParams } from '@/routes/onboarding';
import { useAuthService } from '@/services/session';
import { Welcome } from './entrance/Welcome';

/** All screens that a person sees before signing in. */
export const OnboardingNavigator = () => {
  // Only initialState is read from the service's data, and firstScreen accepts it as null or
  // undefined, so a start without a stored state still renders.
  const [{ data }] = useAuthService();
  // The empty dependency list hands the components over once per mount, after the first render has
  // been committed. Whatever preloadWhenIdle returns becomes the effect's cleanup. The screens
  // table is declared further down, which works because this runs long after the module has been
  // evaluated.
  useEffect(() => preloadWhenIdle(Object.values(screens).map(({ screen }) => screen)), []);
  // React Navigation reads initialRouteName only when the navigator sets up its first state, so a
  // later change of data.initialState does not move a person who is already on a screen. Only the
  // route name is taken from that state; other parameters stored with it are not passed on. The
  // headerShown option is set per screen and therefore wins over the same option in stackOptions.
  return (
    <Stack.Navigator
      initialRouteName={firstScreen(data.initialState)}
      screenLayout={ScreenLayout}
      screenOptions={stackOptions}
    >
      {registeredRoutes.map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          component={screens[name].screen}
          options={{ headerShown: screens[name].header === 'stack' }}
        />
      ))}
    </Stack.Navigator>
  );
};

/**
 * Derived from the parameter list, so a route added there becomes a compile error in the screens
 * table until it gets an entry or is excluded below.
 */
type Route = keyof OnboardingParams;

/** The names of routes that have a screen. Six names belong to screens that were never built. */
type RegisteredRoute = Exclude<
  Route,
  'onboarding/profile-not-active' | `onboarding/tasting-card-${string}`
>;

/**
 * One row of the screens table. Leaving out header gives headerShown false, because the navigator
 * compares it with 'stack'.
 */
type Entry = {
  /**
   * Takes no required properties: the navigator renders it by reference, so a screen has to get
   * its parameters from the navigation itself.
   */
  screen: ComponentType;
  /** 'stack' shows the stack's header. Screens without it draw their own header. */
  header?: 'stack';
};

/**
 * Created once at module level. Creating it inside the component would give new component types on
 * each render, and React would then unmount the whole stack and lose its history.
 */
const Stack = createNativeStackNavigator<OnboardingParams>();

/**
 * One shared placeholder for the four routes that have a name but no screen of their own, such as
 * 'onboarding/owner-cpf'. It has to stand above the screens table, which reads it while the module
 * is being evaluated.
 */
const Unavailable = lazyScreen(() => import('@/flows/stack'), 'UnavailableScreen');

/** Each screen is in a file `<Name>.tsx`, which exports a component of that name without properties. */
const screens: Record<RegisteredRoute, Entry> = {
  // Entrance
  'onboarding/welcome': { screen: Welcome },
  'onboarding/user-deny': {
    screen: lazyScreen(() => import('./entrance/UserDeny'), 'UserDeny'),
    header: 'stack',
  },
  'onboarding/server-status': {
    screen: lazyScreen(() => import('./help/ServerStatusScreen'), 'ServerStatusScreen'),
  },

  // Sign-in
  'onboarding/login': {
    screen: lazyScreen(() => import('./sign-in/Login'), 'Login'),
  },
  'onboarding/choose-account': {
    screen: lazyScreen(() => import('./sign-in/ChooseAccount'), 'ChooseAccount'),
  },
  'onboarding/switch-saved-users': {
    screen: lazyScreen(() => import('./sign-in/SwitchSavedUsers'), 'SwitchSavedUsers'),
  },

  // E-mail not confirmed yet
  'onboarding/email-unconfirmed': {
    screen: lazyScreen(() => import('./unconfirmed-email/EmailUnconfirmed'), 'EmailUnconfirmed'),
  },
  'onboarding/change-email': {
    screen: lazyScreen(() => import('./unconfirmed-email/ChangeEmail'), 'ChangeEmail'),
  },
  'onboarding/feedback-unconfirmed-email': {
    screen: lazyScreen(
      () => import('./unconfirmed-email/FeedbackUnconfirmedEmail'),
      'FeedbackUnconfirmedEmail',
    ),
  },

  // Registration
  'onboarding/register-account': {
    screen: lazyScreen(() => import('./registration/RegisterAccount'), 'RegisterAccount'),
  },
  'onboarding/register-account-step-two': {
    screen: lazyScreen(
      () => import('./registration/RegisterAccountStepTwo'),
      'RegisterAccountStepTwo',
    ),
  },
  'onboarding/waiting-for-confirm-email': {
    screen: lazyScreen(
      () => import('./registration/WaitingForConfirmEmailScreen'),
      'WaitingForConfirmEmailScreen',
    ),
  },
  'onboarding/terms-vorna-view': {
    screen: lazyScreen(() => import('@/flows/terms'), 'TermsVornaViewScreen'),
  },

  // Password recovery and account unlock
  'onboarding/recover-password': {
    screen: lazyScreen(() => import('./recovery/RecoveryPasswordScreen'), 'RecoveryPasswordScreen'),
  },
  'onboarding/confirm-identity': {
    screen: lazyScreen(
      () => import('./recovery/RecoveryPasswordConfirmIdentityScreen'),
      'RecoveryPasswordConfirmIdentityScreen',
    ),
  },
  'onboarding/new-password': {
    screen: lazyScreen(() => import('./recovery/NewPassword'), 'NewPassword'),
  },
  'onboarding/new-password-success': {
    screen: lazyScreen(() => import('./recovery/NewPasswordSuccess'), 'NewPasswordSuccess'),
  },
  'onboarding/recover-password-confirm': {
    screen: lazyScreen(() => import('./recovery/RecoverPasswordConfirm'), 'RecoverPasswordConfirm'),
  },
  'onboarding/recover-password-confirm-cpf': {
    screen: lazyScreen(() => import('./recovery/RecoverPasswordByCpf'), 'RecoverPasswordByCpf'),
  },
  'onboarding/password-blocked': {
    screen: lazyScreen(() => import('./unlock/PasswordBlocked'), 'PasswordBlocked'),
  },
  'onboarding/success-unlock-password': {
    screen: lazyScreen(() => import('./unlock/SuccessUnlockPassword'), 'SuccessUnlockPassword'),
  },

  // Contact and invitations
  'onboarding/contact-us': { screen: lazyScreen(() => import('./help/ContactUs'), 'ContactUs') },
  'onboarding/owner-invite-dependents': {
    screen: lazyScreen(
      () => import('./invitations/OwnerInviteDependents'),
      'OwnerInviteDependents',
    ),
  },
  'onboarding/invites-sent': {
    screen: lazyScreen(() => import('./invitations/InvitesSent'), 'InvitesSent'),
    header: 'stack',
  },
  'onboarding/done': {
    screen: lazyScreen(() => import('./family/Done'), 'Done'),
    header: 'stack',
  },

  // The app opens none of the following screens yet, except from one another.
  'onboarding/onboarding': {
    screen: lazyScreen(() => import('./entrance/OnboardingScreen'), 'OnboardingScreen'),
  },
  'onboarding/lets-create-your-register': {
    screen: lazyScreen(
      () => import('./registration/LetsCreateYourRegister'),
      'LetsCreateYourRegister',
    ),
  },
  'onboarding/terms-preview': {
    screen: lazyScreen(() => import('./terms/TermsPreviewSingUp'), 'TermsPreviewSingUp'),
  },
  'onboarding/terms-of-use-and-privacy': {
    screen: lazyScreen(() => import('./terms/TermsOfUseAndPrivacy'), 'TermsOfUseAndPrivacy'),
  },
  'onboarding/terms-vorna-main': {
    screen: lazyScreen(() => import('./terms/TermsVornaMainScreen'), 'TermsVornaMainScreen'),
  },
  'onboarding/recover-password-cpf': {
    screen: lazyScreen(() => import('./recovery/RecoverPasswordCpf'), 'RecoverPasswordCpf'),
  },
  'onboarding/recover-password-confirm-sms': {
    screen: lazyScreen(() => import('./recovery/RecoverPasswordBySms'), 'RecoverPasswordBySms'),
  },
  'onboarding/recover-password-confirm-by-sms': {
    screen: lazyScreen(
      () => import('./recovery/RecoverPasswordConfirmBySms'),
      'RecoverPasswordConfirmBySms',
    ),
  },
  'onboarding/unlock-terms-accept': {
    screen: lazyScreen(() => import('./unlock/UnlockTermAccept'), 'UnlockTermAccept'),
  },
  'onboarding/owner-or-dependent': {
    screen: lazyScreen(() => import('./family/OwnerOrDependent'), 'OwnerOrDependent'),
  },
  'onboarding/owner-cpf': { screen: Unavailable, header: 'stack' },
  'onboarding/owner-cpf-found': {
    screen: lazyScreen(() => import('./family/OwnerCPFFound'), 'OwnerCPFFound'),
    header: 'stack',
  },
  'onboarding/owner-cpf-found/:cpf': {
    screen: lazyScreen(() => import('./family/OwnerCPFFound'), 'OwnerCPFFound'),
    header: 'stack',
  },
  'onboarding/owner-cpf-not-found': {
    screen: lazyScreen(() => import('./family/OwnerCPFNotFound'), 'OwnerCPFNotFound'),
    header: 'stack',
  },
  'onboarding/owner-with-dependents': {
    screen: lazyScreen(() => import('./family/OwnerWithDependents'), 'OwnerWithDependents'),
    header: 'stack',
  },
  'onboarding/dependent-cpf': { screen: Unavailable, header: 'stack' },
  'onboarding/dependent-owner-cpf': { screen: Unavailable, header: 'stack' },
  'onboarding/dependent-owner-cpf-not-found': {
    screen: lazyScreen(
      () => import('./family/DependentOwnerCPFNotFound'),
      'DependentOwnerCPFNotFound',
    ),
    header: 'stack',
  },
  'onboarding/dependent-request-owner-validation': {
    screen: lazyScreen(
      () => import('./family/DependentRequestOwnerValidation'),
      'DependentRequestOwnerValidation',
    ),
    header: 'stack',
  },
  'onboarding/dependent-cpf-not-found': { screen: Unavailable, header: 'stack' },
};

/**
 * Checks at run time what RegisteredRoute says at compile time. The type predicate lets filter
 * return the narrower type, so that screens[name] needs no cast. For example, 'onboarding/welcome'
 * passes, while 'onboarding/profile-not-active' has no key in the table and drops out.
 */
const isRegistered = (name: Route): name is RegisteredRoute => name in screens;

/**
 * Has to come after the screens table, because the filter runs at once. The names come from
 * ONBOARDING_SCREEN, so an entry in the table without a constant there is not registered. Two
 * constants with the same value would register one name twice, which React Navigation refuses.
 */
const registeredRoutes = Object.values(ONBOARDING_SCREEN).filter(isRegistered);

/**
 * Describes just the path that firstScreen follows: the first route's nested screen name. With
 * routes [{ params: { screen: 'onboarding/login' } }] the stack opens on the login. A null state,
 * an empty routes array, missing params or a name without a registered screen all lead to the
 * welcome screen, since the search then finds nothing.
 */
type StartingState = { routes: readonly { params?: { screen?: string } }[] } | undefined | null;

/** The screen that the start-up check has chosen, otherwise the welcome screen. */
const firstScreen = (state: StartingState): RegisteredRoute =>
  registeredRoutes.find((name) => name === state?.routes[0]?.params?.screen) ??
  'onboarding/welcome';

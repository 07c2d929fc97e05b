/*
 * Connects the form of step one to the hook that handles its submission and to the route. The form
 * gets the loading flag from the hook and `taken` from the route parameters, which may be absent
 * on a first visit.
 */
import { StackActions, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { ONBOARDING_SCREEN } from '@/modules/routes';
import { useNavigation } from '@/navigation';
import { analytics } from '@/platform/analytics';
import { RegisterAccountForm } from '../components/register/RegisterAccountForm';
import { RegisterPage } from '../components/register/RegisterPage';
import { useRegisterAccount } from '../hooks/useRegisterAccount';
import type { OnboardingRoute } from '../types';

/** Registration, step one: name, CPF, phone and the terms. */
export const RegisterAccount = () => {
  const { handleContinueToStepTwo, isLoading } = useRegisterAccount();
  const { params } = useRoute<OnboardingRoute<'onboarding/register-account'>>();
  // Going back uses `popTo` instead of a single step, so the screens between this one and the
  // welcome screen are skipped.
  const { dispatch } = useNavigation();

  // The empty dependency list logs one view per mount; coming back to a screen that is still
  // mounted logs none.
  useEffect(() => analytics.logScreenView('signup_viewed'), []);

  return (
    <RegisterPage onPressBack={() => dispatch(StackActions.popTo(ONBOARDING_SCREEN.WELCOME))}>
      <RegisterAccountForm
        onSubmit={handleContinueToStepTwo}
        loading={isLoading}
        taken={params?.taken}
      />
    </RegisterPage>
  );
};

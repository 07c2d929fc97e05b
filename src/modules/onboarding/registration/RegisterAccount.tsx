/*
 * Joins the first form to the hook that handles its values: the form submits to the hook, and the
 * hook's `isLoading` holds back the button.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { logScreenView } from '@/services/analytics';
import { useNavigation } from '@/services/navigation';
import { RegisterAccountForm } from './RegisterAccountForm';
import { RegisterPage } from './RegisterPage';
import { useRegisterAccount } from './useRegisterAccount';

/** Step one of the registration: name, CPF, phone number and the terms. */
export const RegisterAccount = () => {
  const { handleContinueToStepTwo, isLoading } = useRegisterAccount();
  // `popTo` returns straight to the welcome screen, past any screens opened in between.
  const { dispatch } = useNavigation();

  // Logged once per mount, not at each render.
  useEffect(() => logScreenView('signup_viewed'), []);

  return (
    <RegisterPage onPressBack={() => dispatch(StackActions.popTo('onboarding/welcome'))}>
      <RegisterAccountForm onSubmit={handleContinueToStepTwo} loading={isLoading} />
    </RegisterPage>
  );
};

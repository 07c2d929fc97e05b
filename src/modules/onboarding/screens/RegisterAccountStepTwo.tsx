/*
 * Connects the form of step two to the route and to the hook that creates the account. The data of
 * step one arrive as a route parameter and are passed to the form, which submits to the hook.
 */
import { useRoute } from '@react-navigation/native';
import { useNavigation } from '@/navigation';
import { RegisterAccountStepTwoForm } from '../components/register/RegisterAccountStepTwoForm';
import { RegisterPage } from '../components/register/RegisterPage';
import { useRegisterAccountStepTwo } from '../hooks/useRegisterAccountStepTwo';
import type { OnboardingRoute } from '../types';

/** Registration, step two: e-mail address and, for some companies, enrolment number and face. */
export const RegisterAccountStepTwo = () => {
  // The parameters are read without a fallback, so this screen must be opened with them.
  const { params } = useRoute<OnboardingRoute<'onboarding/register-account-step-two'>>();
  // The two company switches part ways here: the one for the face check goes to the hook, the one
  // for the enrolment number to the form.
  const { handleRegisterAccount, loading, takenEmail } = useRegisterAccountStepTwo(
    params.shoudIncludeLiveness,
  );
  const { goBack } = useNavigation();

  return (
    <RegisterPage onPressBack={goBack}>
      <RegisterAccountStepTwoForm
        firtStepRegistrationData={params.registerData}
        enableEnrollmentInput={params.enableEnrollment}
        loading={loading}
        takenEmail={takenEmail}
        onSubmit={handleRegisterAccount}
      />
    </RegisterPage>
  );
};

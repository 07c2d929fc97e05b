/*
 * Takes the first step's data and the company's switches from the route, and connects the second
 * form with the hook that registers the account.
 */
import { NO_DATA } from '@/routes/onboarding';
import { useNavigation, useRoute } from '@/services/navigation';
import { RegisterAccountStepTwoForm } from './RegisterAccountStepTwoForm';
import { RegisterPage } from './RegisterPage';
import { useRegisterAccountStepTwo } from './useRegisterAccountStepTwo';

/** Step two of the registration: the e-mail address and, for some companies, enrolment number and face. */
export const RegisterAccountStepTwo = () => {
  // If the screen is opened without parameters, it falls back to `NO_DATA` and asks for neither
  // enrolment number nor face.
  const {
    registerData = NO_DATA,
    enableEnrollment = false,
    shoudIncludeLiveness = false,
  } = useRoute<'onboarding/register-account-step-two'>().params ?? {};
  // The hook needs the CPF beforehand; the rest arrives with the submitted account.
  const { handleRegisterAccount, loading } = useRegisterAccountStepTwo(
    registerData.cpf,
    shoudIncludeLiveness,
  );
  const { goBack } = useNavigation();

  return (
    <RegisterPage onPressBack={goBack}>
      <RegisterAccountStepTwoForm
        firtStepRegistrationData={registerData}
        enableEnrollmentInput={enableEnrollment}
        loading={loading}
        onSubmit={handleRegisterAccount}
      />
    </RegisterPage>
  );
};

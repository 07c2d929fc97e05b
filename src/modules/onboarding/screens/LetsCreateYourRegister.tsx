/*
 * Shows a static introduction with two ways out: the header goes back to the previous screen and
 * the button opens step one of the registration. It holds no state and asks for no data, so
 * nothing is lost on leaving.
 */
import { MulherCadastro } from '@/components/illustrations';
import { OutcomePage } from '@/components/OutcomePage';
import { ONBOARDING_SCREEN } from '@/routes';
import { useNavigation } from '@/services/navigation';

/** Tells what is about to be asked, before the registration. */
export const LetsCreateYourRegister = () => {
  const { navigate, goBack } = useNavigation();
  return (
    <OutcomePage
      header={{
        onPressBack: goBack,
        showBorderBottom: false,
        backButtonAccessibilityLabel: 'Voltar',
      }}
      illustration={MulherCadastro}
      title="Vamos criar seu cadastro"
      text="Preciso de algumas informações suas para criar o seu cadastro de acesso no app. É super rápido."
      buttonLabel="Continuar"
      onPress={() => navigate(ONBOARDING_SCREEN.REGISTER_ACCOUNT)}
    />
  );
};

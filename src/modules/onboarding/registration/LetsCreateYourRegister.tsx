/*
 * Introduces the registration and offers two ways out: back through the header, or on to the first
 * form with "Continuar". It keeps no state and sends no request.
 */
import { Box } from '@/components/Box';
import { MulherCadastro } from '@/components/illustrations';
import { MessageScreen } from '@/components/MessageScreen';
import { PageTitle } from '@/components/PageTitle';
import { useNavigation } from '@/services/navigation';

/** Tells which data the registration will ask for. */
export const LetsCreateYourRegister = () => {
  // `goBack` returns to whichever screen opened this one, so no route name is fixed here.
  const { navigate, goBack } = useNavigation();
  return (
    <Box display="flex" alignItems="stretch" px={2}>
      <PageTitle label="" back safeArea customizedBack={goBack} accessibilityLabel="Voltar" />
      <MessageScreen
        svg={<MulherCadastro />}
        title="Vamos criar seu cadastro"
        message="Preciso de algumas informações suas para criar o seu cadastro de acesso no app. É super rápido."
        mainActionMessage="Continuar"
        mainAction={() => navigate('onboarding/register-account')}
      />
    </Box>
  );
};

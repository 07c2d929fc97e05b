import { StyleSheet, View } from 'react-native';
import { MulherCadastro } from '@/components/illustrations';
import { MessageScreen } from '@/components/MessageScreen';
import { PageTitle } from '@/components/PageTitle';
import { SafeArea, Screen } from '@/components/Screen';
import { ONBOARDING_SCREEN } from '@/routes';
import { useNavigation } from '@/services/navigation';

/** Tells what is about to be asked, before the registration. */
export const LetsCreateYourRegister = () => {
  const { navigate, goBack } = useNavigation();
  return (
    <Screen fullScreen>
      <SafeArea>
        <View style={styles.page}>
          <PageTitle label="" back customizedBack={goBack} accessibilityLabel="Voltar" />
          <MessageScreen
            svg={<MulherCadastro />}
            title="Vamos criar seu cadastro"
            message="Preciso de algumas informações suas para criar o seu cadastro de acesso no app. É super rápido."
            mainActionMessage="Continuar"
            mainAction={() => navigate(ONBOARDING_SCREEN.REGISTER_ACCOUNT)}
          />
        </View>
      </SafeArea>
    </Screen>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, paddingHorizontal: 16 } });

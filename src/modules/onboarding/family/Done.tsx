/*
 * Confirms that the onboarding is complete and, on the button, reports it and opens the home
 * route.
 */
import { AllOk } from '@/components/illustrations';
import { MessageScreen } from '@/components/MessageScreen';
import { handleCompleteOnboardingTerm, onContinuePress } from '@/services/analytics';
import { useNavigation } from '@/services/navigation';

/** The last screen for holders and dependents. It leads to the old home. */
export const Done = () => {
  const { navigate } = useNavigation();
  return (
    <MessageScreen
      svg={<AllOk />}
      title="Tudo certo!"
      message="Você já pode aproveitar todas as vantagens e experiência do seu Tavelmira!"
      mainActionMessage="Começar"
      mainAction={() => {
        // Two events go out for one press, the press itself and the completed onboarding. Neither
        // is awaited, so no pending request holds up the navigation.
        onContinuePress({ message: 'Tudo certo!' });
        handleCompleteOnboardingTerm({
          message: 'Onboarding completo, redirecionando usuário para tela inicial!',
          redirectTo: 'initializing',
        });
        navigate('home');
      }}
    />
  );
};

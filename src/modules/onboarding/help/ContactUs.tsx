/*
 * Wraps the shared contact page for use before sign-in, with a back action and a connection status
 * entry.
 */
import { ContactPage } from '@/flows/contact';
import { useNavigation, useRoute } from '@/services/navigation';

/** Ways to reach customer service for people who can't sign in. */
export const ContactUs = () => {
  const { goBack } = useNavigation();
  // Opened without params, `hasMessages` is true; a single key, such as helpComunications, makes
  // it false.
  const { params = {} } = useRoute<'onboarding/contact-us'>();
  return (
    <ContactPage
      hasMessages={Object.keys(params).length === 0}
      backHint="Irá voltar a página de acesso ao app"
      onPressBack={goBack}
      status={{
        fromLogin: params.helpComunications,
        accessibilityLabel: 'Verificar Conexão',
        accessibilityHint: 'Irá informar o status de cada conexão utilizada pelo app',
      }}
    />
  );
};

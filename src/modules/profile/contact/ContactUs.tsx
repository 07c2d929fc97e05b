/*
 * Wraps `ContactPage` and decides from the route's params where leaving leads.
 */
import { useWayBack } from '@/components/Header';
import { ContactPage } from '@/flows/contact';
import { useNavigation, useRoute } from '@/services/navigation';

/** Shows signed-in people how to reach customer service. */
export const ContactUs = () => {
  const { goBack, navigate } = useNavigation();
  const { params = {} } = useRoute<'profile/contact-us'>();
  const { isFromHome, helpComunications } = params;

  // Shared by the page's own button and `useWayBack`, so both lead to the same place.
  const leave = () => {
    if (isFromHome) navigate('home', { screen: 'home/main', initial: true });
    else goBack();
  };
  useWayBack(leave, isFromHome);

  // Messages are offered only when the route has no params at all; `{ isFromHome: false }` already
  // has one key and turns them off.
  return (
    <ContactPage
      hasMessages={Object.keys(params).length === 0}
      backHint="Irá voltar a página acesso ao app"
      onPressBack={leave}
      status={{ fromLogin: helpComunications }}
    />
  );
};

import { useInitializingAccess } from '@/services/connectivity';
import { useRouteAfterSignIn } from '../hooks/useRouteAfterSignIn';
import { TavelmiraSplash } from '../splash/TavelmiraSplash';

/** Shows the splash, and loads the data that the signed-in part of the app needs. */
export const Initializing = () => {
  useInitializingAccess();
  useRouteAfterSignIn();
  return <TavelmiraSplash />;
};

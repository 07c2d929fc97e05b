import { useInitializingAccess } from '@/services/connectivity';
import { useRouteAfterSignIn } from '../hooks/useRouteAfterSignIn';
import { TavelmiraSplash } from '../splash/TavelmiraSplash';

/** Loads what the signed-in part of the app needs, then leads on. */
export const Initializing = () => {
  useInitializingAccess();
  useRouteAfterSignIn();
  return <TavelmiraSplash />;
};

import { useEffect } from 'react';
import { useForceUpdate } from '@/flows/force-update';
import { readOpeningMessage } from '@/flows/push-target';
import { useNotifications } from '@/services/notifications';
import { useAuthService } from '@/services/session';
import { RootStack } from './RootStack';
import { Splash } from './Splash';

/** Shows the splash until the first screen is known, then the screens. */
export const AppNavigator = () => {
  const [{ loading, data }] = useAuthService();
  const { doStartToListenNotifications } = useNotifications();

  useForceUpdate();
  useEffect(readOpeningMessage, []);

  // Starts after the first screen is shown, because opening the database takes time.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the listening starts once.
  useEffect(() => {
    if (!loading) doStartToListenNotifications();
  }, [loading]);

  if (loading) return <Splash />;
  return <RootStack initialRouteName={data.initialRouteName} />;
};

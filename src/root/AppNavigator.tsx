import { useEffect, useState } from 'react';
import { useForceUpdate } from '@/flows/force-update';
import type { InAppStates } from '@/routes';
import { useNotifications } from '@/services/notifications';
import { useAuthService } from '@/services/session';
import { loadInitialState } from './inAppState';
import { RootStack } from './RootStack';
import { Splash } from './Splash';

/** Shows the splash until it is known where the app starts, then the screens. */
export const AppNavigator = () => {
  const [{ loading, data }] = useAuthService();
  const { doStartToListenNotifications } = useNotifications();
  const [states, setStates] = useState<InAppStates>();

  useForceUpdate();
  useEffect(() => {
    loadInitialState().then(setStates);
  }, []);

  const isStarting = !states || loading;
  // Opening the database would keep the first screen waiting.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the listening starts once.
  useEffect(() => {
    if (!isStarting) doStartToListenNotifications();
  }, [isStarting]);

  if (isStarting) return <Splash />;
  return <RootStack initialRouteName={data.initialRouteName} states={states} />;
};

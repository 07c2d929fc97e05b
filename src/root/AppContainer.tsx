import { useEffect, useState } from 'react';
import { GeneralError } from '@/components/GeneralError';
import { SafeArea } from '@/components/Screen';
import { splashScreen } from '@/platform/splash-screen';
import { FirebaseApp } from '@/services/firebase';
import { within } from '@/services/timing';
import { AppNavigator } from './AppNavigator';
import { requestPushPermission } from './requestPushPermission';
import { SharedContexts } from './SharedContexts';
import { Splash } from './Splash';

type AppLoadState = 'LOADING' | 'LOADED' | 'ERROR';

/** After so many failed tries the error screen lets the user wait before the next one. */
const RETRY_LIMIT = 3;
/** After so many milliseconds the app starts without the services that have not answered. */
const LOAD_LIMIT = 30_000;

/** Opens the app once its configuration has been loaded. */
export const AppContainer = () => {
  const [state, setState] = useState<AppLoadState>('LOADING');

  useEffect(() => {
    requestPushPermission();
  }, []);

  useEffect(() => {
    if (state !== 'LOADING') return;
    let isGone = false;
    const finish = (next: AppLoadState) => {
      if (isGone) return;
      if (next === 'ERROR') splashScreen.hide();
      setState(next);
    };
    within(LOAD_LIMIT, new FirebaseApp().load()).then(
      () => finish('LOADED'),
      () => finish('ERROR'),
    );
    return () => {
      isGone = true;
    };
  }, [state]);

  // The system's splash covers this one at first. Both look the same.
  if (state === 'LOADING') return <Splash />;
  if (state === 'ERROR') {
    return (
      <SafeArea>
        <GeneralError
          message="Erro ao iniciar as configurações do aplicativo. Verifique sua conexão com a internet e tente novamente."
          onRetry={(attempts) => attempts <= RETRY_LIMIT && setState('LOADING')}
        />
      </SafeArea>
    );
  }
  return (
    <SharedContexts>
      <AppNavigator />
    </SharedContexts>
  );
};

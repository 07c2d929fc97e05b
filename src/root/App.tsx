import { useEffect } from 'react';
import { analytics } from '@/platform/analytics';
import { AppContainer } from './AppContainer';
import { AppFrame } from './AppFrame';

export const App = () => {
  useEffect(() => analytics.logAppOpen(), []);
  return (
    <AppFrame>
      <AppContainer />
    </AppFrame>
  );
};

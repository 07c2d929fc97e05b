/*
 * Logs the opening once per mount, and draws the container inside the frame's providers.
 */
import { useEffect } from 'react';
import { logAppOpen } from '@/services/analytics';
import { AppContainer } from './AppContainer';
import { AppFrame } from './AppFrame';

export const App = () => {
  useEffect(() => logAppOpen(), []);
  return (
    <AppFrame>
      <AppContainer />
    </AppFrame>
  );
};

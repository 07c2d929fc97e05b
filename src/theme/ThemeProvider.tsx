import type { PropsWithChildren } from 'react';
import { PaperProvider } from 'react-native-paper';
import { theme } from './theme';

/** Gives the theme and a place for overlays to the material library. Used once, around the app. */
export const ThemeProvider = ({ children }: PropsWithChildren) => (
  <PaperProvider theme={theme}>{children}</PaperProvider>
);

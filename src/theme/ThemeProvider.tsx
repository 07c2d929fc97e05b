import type { PropsWithChildren } from 'react';
import { PaperProvider } from 'react-native-paper';
import { theme } from './theme';

/** Hands the theme to the material component library and holds its portal. Mounted once. */
export const ThemeProvider = ({ children }: PropsWithChildren) => (
  <PaperProvider theme={theme}>{children}</PaperProvider>
);

/*
 * Wraps all screens in the providers they rely on, where the nesting decides what survives a
 * failure. Theme, safe area and the update check lie outside the error boundary, so its error
 * screen can still use them, but an error thrown by one of them is not caught there. What lies
 * inside is mounted afresh on a retry. A child that suspends shows `Loading`, while the snack
 * bar's provider around it stays.
 */
import { ApolloProvider } from '@apollo/client/react';
import { type PropsWithChildren, Suspense, useState } from 'react';
import { Platform, StatusBar, StyleSheet } from 'react-native';
import { Portal } from 'react-native-paper';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { TapGuard } from '@/components/LayerHost';
import { Loading } from '@/components/Loading';
import { SnackBarProvider } from '@/components/SnackBar';
import { Biometry } from '@/flows/biometry';
import { ForceUpdate } from '@/flows/force-update';
import { GestureRoot } from '@/platform/gesture-root';
import { FocusControlProvider } from '@/services/focus-control';
import { getClient } from '@/services/graphql';
import { ThemeProvider } from '@/theme';
import { ErrorBoundary } from './ErrorBoundary';

/** The providers around all screens, the outermost first. */
export const AppFrame = ({ children }: PropsWithChildren) => {
  // The initialiser runs at mount, not on each render. The state belongs to the frame, above the
  // error boundary, so a retry goes on with the same client and its cache.
  const [client] = useState(() => getClient('beneficiario'));

  return (
    <GestureRoot style={styles.fill}>
      <TapGuard>
        <ThemeProvider>
          <SafeAreaProvider>
            <ForceUpdate>
              <ErrorBoundary>
                <ApolloProvider client={client}>
                  {/* Android shows white signs by default, which can't be seen on our white screens. */}
                  <StatusBar barStyle={Platform.OS === 'ios' ? 'default' : 'dark-content'} />
                  <Portal.Host>
                    <SnackBarProvider>
                      <Suspense fallback={<Loading />}>
                        <Biometry>
                          <FocusControlProvider>{children}</FocusControlProvider>
                        </Biometry>
                      </Suspense>
                    </SnackBarProvider>
                  </Portal.Host>
                </ApolloProvider>
              </ErrorBoundary>
            </ForceUpdate>
          </SafeAreaProvider>
        </ThemeProvider>
      </TapGuard>
    </GestureRoot>
  );
};

/**
 * Without `flex` a view is only as tall as its content.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });

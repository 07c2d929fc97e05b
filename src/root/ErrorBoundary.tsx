import { Component, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { GeneralError } from '@/components/GeneralError';
import { SafeArea } from '@/components/Screen';
import { splashScreen } from '@/platform/splash-screen';

type State = { hasError: boolean; error?: unknown };

/** Offers to start again if a screen throws while React draws it. */
export class ErrorBoundary extends Component<PropsWithChildren, State> {
  override state: State = { hasError: false };

  static getDerivedStateFromError = (error: unknown): State => ({ hasError: true, error });

  /** Hides the system's splash, which may still cover the screen when the error comes. */
  override componentDidCatch() {
    splashScreen.hide();
  }

  handleRetry = () => this.setState({ hasError: false, error: undefined });

  override render() {
    if (!this.state.hasError) return this.props.children;
    return (
      <View style={styles.screen}>
        <SafeArea>
          <GeneralError message="Aconteceu algo inesperado" onRetry={this.handleRetry} />
        </SafeArea>
      </View>
    );
  }
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: 'white' } });

/*
 * Draws the logo and a spinner while `AppContainer` loads the configuration and again while
 * `AppNavigator` waits for the first screen. Screen readers meet the mark and the wordmark as one
 * image.
 */
import { ActivityIndicator, StatusBar, StyleSheet, View } from 'react-native';
import { LogoMark, Wordmark } from '@/components/Logo';

/** Looks like the system's splash, so that nobody sees when it takes over. */
export const Splash = () => (
  <View style={styles.screen}>
    <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
    <View style={styles.logo} accessible accessibilityRole="image" accessibilityLabel="Tavelmira">
      <LogoMark size={88} />
      <Wordmark width={184} />
    </View>
    <ActivityIndicator
      size="large"
      color="#ffffff"
      accessibilityLabel="Carregando"
      style={styles.spinner}
    />
  </View>
);

/**
 * The spinner is positioned absolutely and takes no part in the layout, so `space-evenly` has only
 * the logo to place and centres it.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    backgroundColor: '#005357',
  },
  logo: { alignItems: 'center', gap: 24 },
  spinner: { position: 'absolute', bottom: 100 },
});

import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { theme } from '@/theme';

/** Covers the screen with a spinner while an operation runs. */
export const OverlaySpinner = () => (
  <View style={styles.layer}>
    <ActivityIndicator size="large" color={theme.colors.primary} accessibilityLabel="Carregando" />
  </View>
);

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.backdrop,
  },
});

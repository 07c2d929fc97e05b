/*
 * Fills its space with a white view and a centred spinner, whose label gives screen readers
 * something to announce.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { theme } from '@/theme';

/** Shown while the check waits for the service. */
export const LivenessLoading = () => (
  <View style={styles.screen}>
    <ActivityIndicator size="large" color="#131314" accessibilityLabel="Carregando" />
  </View>
);

/**
 * Without flex the view would shrink to the spinner.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.v2.palette.neutral.white,
  },
});

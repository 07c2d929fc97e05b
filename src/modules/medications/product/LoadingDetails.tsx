/*
 * Shows a looping-size-independent animation in a padded box that screen readers meet as one
 * progress bar named "Carregando", because the outer view groups its content.
 */
import { StyleSheet, View } from 'react-native';
import { lottieFiles } from '@/components/LoadingLottie';
import { LottieView } from '@/platform/lottie';

/** Shown in place of the card's rules while they are loaded. */
export const LoadingDetails = () => (
  <View
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel="Carregando"
    style={styles.loading}
  >
    <LottieView source={lottieFiles.medicationSearch} style={styles.animation} />
  </View>
);

const styles = StyleSheet.create({
  loading: { alignItems: 'center', padding: 24 },
  animation: { width: 150, height: 150 },
});

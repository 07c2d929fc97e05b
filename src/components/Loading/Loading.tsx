/*
 * Draws a spinner either on a dark layer over the parent or in a box that takes part in the normal
 * layout. `fullScreen` is checked first, so `centered` has no effect together with it, and
 * `zIndex` has none without it.
 */
import { ActivityIndicator, StatusBar, StyleSheet, View } from 'react-native';
import { Box } from '@/components/Box';
import { theme } from '@/theme';

interface LoadingProps {
  /** Covers the parent with a dark layer. */
  fullScreen?: boolean;
  /** Fills the free height of the parent, with the spinner in the middle. */
  centered?: boolean;
  size?: 'small' | 'large' | '';
  zIndex?: number;
}

/** The app's spinner. */
export const Loading = ({ fullScreen = false, centered = false, size, zIndex }: LoadingProps) => {
  // Both branches use this value, so a spinner without a given size is large in either of them.
  const spinnerSize = size || 'large';
  if (fullScreen) {
    return (
      <View testID="componentLoading" style={[styles.layer, { zIndex }]}>
        <StatusBar backgroundColor="transparent" translucent />
        <ActivityIndicator size={spinnerSize} accessibilityLabel="Carregando" />
      </View>
    );
  }
  return (
    <Box flexGrow={centered ? 1 : undefined} alignItems="center" justifyContent="center">
      <ActivityIndicator
        size={spinnerSize}
        color={theme.palette.text.secondary}
        accessibilityLabel="Carregando"
      />
    </Box>
  );
};

/**
 * The layer is positioned absolutely, so it covers its parent without moving the content beside
 * it.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.palette.background.backdrop,
  },
});

/*
 * Draws a centred pill of text near the top of its parent, which lets touches through and is
 * announced politely when it changes on Android.
 */
import { StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { palette, border, space } = theme.v2;

/** Shows a short text on the map. The map below it can still be used. */
export const MapNote = ({ text }: { text: string }) => (
  <View style={styles.place}>
    <View accessible accessibilityLabel={text} accessibilityLiveRegion="polite" style={styles.note}>
      <VornaText kind="label">{text}</VornaText>
    </View>
  </View>
);

/**
 * Left and right limit the width, while the centring lets the pill be as narrow as its text.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: space.md,
    left: space.lg,
    right: space.lg,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  note: {
    paddingVertical: space.xs,
    paddingHorizontal: space.md,
    borderRadius: border.radius.max,
    backgroundColor: palette.neutral.white,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.16)',
  },
});

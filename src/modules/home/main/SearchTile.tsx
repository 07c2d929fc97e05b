/*
 * Draws one pressable tile with its text and a drawing, and leaves both the navigation and the
 * analytics to the caller's `onPress`.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { RNCard } from '@/components/RNCard';
import { TheText } from '@/components/TheText';

interface SearchTileProps {
  /** The lines of the text. */
  lines: readonly string[];
  drawing: ReactNode;
  /**
   * Reaches the `Pressable` with the hint through the rest object `spoken`. A new prop that is not
   * taken out by name would be spread there too.
   */
  accessibilityLabel: string;
  accessibilityHint: string;
  onPress: () => void;
}

/** A tile, half as wide as the screen, that opens a search. */
export const SearchTile = ({ lines, drawing, onPress, ...spoken }: SearchTileProps) => (
  <View style={styles.half}>
    <RNCard raised={0}>
      <Pressable
        accessibilityRole="button"
        {...spoken}
        onPress={onPress}
        style={({ pressed }) => [styles.face, pressed && styles.pressed]}
      >
        <View style={styles.drawing}>{drawing}</View>
        <TheText color="textSecondary" numberOfLines={lines.length} adjustsFontSizeToFit>
          {lines.join('\n')}
        </TheText>
      </Pressable>
    </RNCard>
  </View>
);

/**
 * `flex: 1` makes tiles in one row share its width equally, so two of them get half each.
 */
const styles = StyleSheet.create({
  half: { flex: 1 },
  face: { padding: 16 },
  pressed: { opacity: 0.72 },
  drawing: { alignSelf: 'flex-end' },
});

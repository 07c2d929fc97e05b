/*
 * Draws a picture beside a title and a description, and makes the whole surface one button. It
 * knows nothing of routes: the press goes straight to `onPress`.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type TextColor, TheText } from '@/components/TheText';
import { theme } from '@/theme';
import { Bag } from '../../drawings/Bag';

/**
 * The texts default to empty and the colours to those of the theme's text, so `onPress` is the one
 * prop a caller must give.
 */
interface BalanceCardPlaceholderProps {
  title?: string;
  description?: string;
  titleColor?: TextColor;
  descriptionColor?: TextColor;
  /** Vertical padding in units of 8 points. */
  size?: number;
  /**
   * Joined after the fixed styles, so it wins over a background that might be added to
   * `styles.line`.
   */
  bgcolor?: string;
  onPress: () => void;
}

/** The card for companies that show no balances. It opens the statement. */
export const BalanceCardPlaceholder = memo(function BalanceCardPlaceholder({
  title = '',
  description = '',
  titleColor = 'textSecondary',
  descriptionColor = 'textPrimary',
  size = 7,
  bgcolor = 'white',
  onPress,
}: BalanceCardPlaceholderProps) {
  // The padding applies above and below: size 5 with a unit of 8 gives 40 points on each side, so
  // a larger size makes a taller card.
  return (
    <Pressable
      testID="BalanceCardPlaceholder-component"
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <View
        testID="BalanceCardPlaceholder-container"
        style={[
          styles.line,
          { backgroundColor: bgcolor, paddingVertical: size * theme.space.default },
        ]}
      >
        <View testID="BalanceCardPlaceholder-image" style={styles.image}>
          <Bag />
        </View>
        <View style={styles.texts}>
          <TheText testID="BalanceCardPlaceholder-title" color={titleColor}>
            {title}
          </TheText>
          <TheText testID="BalanceCardPlaceholder-description" color={descriptionColor}>
            {description}
          </TheText>
        </View>
      </View>
    </Pressable>
  );
});

/**
 * `flex: 1` gives the texts the width left beside the picture, so a long description wraps within
 * the card.
 */
const styles = StyleSheet.create({
  pressed: { opacity: 0.72 },
  line: { flexDirection: 'row', alignItems: 'center', borderRadius: 5 },
  image: { marginHorizontal: 24 },
  texts: { flex: 1 },
});

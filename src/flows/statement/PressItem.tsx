/*
 * Draws one arrow button. `direction` picks the chevron as well as the style that places it within
 * its touch area, so the style names have to match its two values.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet } from 'react-native';
import { theme } from '@/theme';

interface PressItemProps {
  direction: 'prev' | 'next';
  accessibilityLabel: string;
  /**
   * Blocks presses, turns the chevron light grey and marks the button as disabled for screen
   * readers.
   */
  disabled?: boolean;
  onPress: () => void;
}

/** An arrow at the left or right end of the months. */
export const PressItem = ({
  direction,
  accessibilityLabel,
  disabled = false,
  onPress,
}: PressItemProps) => {
  const Chevron = direction === 'prev' ? ChevronLeft : ChevronRight;
  // The area is 35 high; with 7 more above and 6 below, 48 can be touched.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={{ top: 7, bottom: 6 }}
      onPress={onPress}
      style={({ pressed }) => [styles.area, styles[direction], pressed && styles.pressed]}
    >
      <Chevron size={24} color={disabled ? '#CCC' : theme.palette.text.secondary} />
    </Pressable>
  );
};

/**
 * Each chevron sits at the inner end of its area, close to the month.
 */
const styles = StyleSheet.create({
  area: { width: 80, height: 35, justifyContent: 'center' },
  prev: { alignItems: 'flex-end' },
  next: { alignItems: 'flex-start' },
  pressed: { opacity: 0.5 },
});

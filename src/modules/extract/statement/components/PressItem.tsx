/*
 * Draws one arrow of the months bar as a button. The direction picks both the chevron and the
 * style, and a missing onPress is what disables it, so there is no separate flag to keep in step.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet } from 'react-native';
import { theme } from '@/theme';

interface PressItemProps {
  direction: 'prev' | 'next';
  accessibilityLabel: string;
  /** Without it the arrow is grey and takes no press. */
  onPress?: () => void;
}

/** The arrow at one end of the months. */
export const PressItem = ({ direction, accessibilityLabel, onPress }: PressItemProps) => {
  const Chevron = direction === 'prev' ? ChevronLeft : ChevronRight;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-disabled={!onPress}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [styles.area, styles[direction], pressed && styles.pressed]}
    >
      <Chevron size={24} color={onPress ? theme.palette.text.secondary : '#CCC'} />
    </Pressable>
  );
};

/**
 * prev and next are looked up by the value of direction, so the names must match. Each moves its
 * arrow towards the month in the middle.
 */
const styles = StyleSheet.create({
  area: { width: '25%', minHeight: 48, justifyContent: 'center' },
  prev: { alignItems: 'flex-end' },
  next: { alignItems: 'flex-start' },
  pressed: { opacity: 0.5 },
});

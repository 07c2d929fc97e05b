/*
 * Shows the current benefit as a bordered button with a downward arrow. It holds no state and
 * opens nothing itself: the press goes to the parent, which decides what to show.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { Pressable, StyleSheet } from 'react-native';
import type { BalanceItem } from '@/records/wallet';
import { theme } from '@/theme';
import { screenStyleConfig } from '../screenStyleConfig';
import { BenefitItem } from './BenefitItem';

const { border, palette, space } = theme.v2;

/** The button with the name of the shown benefit. It opens the list of all benefits. */
export const BenefitSwitch = ({
  benefit,
  onPress,
}: {
  /**
   * Its model picks the border colour, so that must have an entry in `screenStyleConfig`.
   */
  benefit: BalanceItem;
  onPress: () => void;
}) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Trocar Benefício"
    accessibilityHint="Modal de trocar benefícios"
    onPress={onPress}
    style={({ pressed }) => [
      styles.button,
      { borderColor: screenStyleConfig[benefit.model].modalButtonBorderColor },
      pressed && styles.pressed,
    ]}
  >
    <BenefitItem benefit={benefit} />
    <ChevronDown size={24} color={palette.neutral[900]} />
  </Pressable>
);

/**
 * `space-between` holds the arrow at the right edge however short the name is. The border colour
 * is missing here because it depends on the benefit and is added at render.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.md,
    padding: space.md,
    borderRadius: border.radius.md,
    borderWidth: border.width.hairline,
    backgroundColor: palette.neutral.white,
  },
  pressed: { opacity: 0.72 },
});

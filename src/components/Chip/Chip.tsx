import type { ReactNode } from 'react';
import { Pressable, type PressableProps, StyleSheet } from 'react-native';
import { onSpaceKey } from '@/components/choice';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { palette, border, space } = theme.v2;

interface ChipProps extends Omit<PressableProps, 'children' | 'style' | 'onPress'> {
  label: string;
  /** Whether the chip is the chosen one of several. Without this property the chip is a button. */
  isSelected?: boolean;
  /** The colours of the chip while it is selected, in place of the default ones. */
  selectedColors?: { readonly ground: string; readonly text?: string };
  icon?: ReactNode;
  /** Uses black, and white while the chip is selected, in place of the brand's colour. */
  isDark?: boolean;
  onPress?: () => void;
}

/** A small button in a row of choices, such as filters, periods or people. */
export const Chip = ({
  label,
  isSelected,
  selectedColors: colors = { ground: palette.primaryVorna.key, text: palette.neutral.white },
  icon,
  isDark = false,
  disabled,
  onPress,
  ...touchable
}: ChipProps) => (
  <Pressable
    accessibilityRole={isSelected === undefined ? 'button' : 'radio'}
    aria-checked={isSelected}
    accessibilityLabel={label}
    hitSlop={6}
    {...touchable}
    {...(isSelected !== undefined && onPress && !disabled && onSpaceKey(onPress))}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [
      styles.chip,
      isDark && styles.dark,
      isSelected && { borderColor: colors.ground, backgroundColor: colors.ground },
      isDark && isSelected && styles.darkSelected,
      disabled && styles.disabled,
      pressed && styles.pressed,
    ]}
  >
    {icon}
    <VornaText
      kind="secondary"
      tone={disabled ? 'hint' : 'plain'}
      style={isSelected && colors.text !== undefined && { color: colors.text }}
    >
      {label}
    </VornaText>
  </Pressable>
);

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    minHeight: 36,
    paddingVertical: 7,
    paddingHorizontal: space.md,
    borderRadius: border.radius.max,
    borderWidth: border.width.hairline,
    borderColor: palette.neutral[400],
    backgroundColor: palette.neutral.white,
  },
  dark: {
    minHeight: 0,
    paddingVertical: space.xs,
    paddingHorizontal: space.sm,
    borderColor: palette.neutral[950],
  },
  darkSelected: { borderColor: palette.neutral[950], backgroundColor: palette.neutral[950] },
  disabled: { borderColor: palette.neutral[100], backgroundColor: palette.neutral[100] },
  pressed: { opacity: 0.72 },
});

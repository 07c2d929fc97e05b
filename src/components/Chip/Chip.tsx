import type { ReactNode } from 'react';
import { Pressable, type PressableProps, StyleSheet } from 'react-native';
import { onSpaceKey } from '@/components/choice';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { palette, border, space } = theme.v2;

interface ChipProps extends Omit<PressableProps, 'children' | 'style' | 'onPress'> {
  label: string;
  /** Makes it one of several to choose from; without it the chip is a button. */
  isSelected?: boolean;
  /** Of the selected one, in place of the app's own. */
  selectedColors?: { readonly ground: string; readonly text?: string };
  icon?: ReactNode;
  /** Black, and white while it is selected, in place of the brand's colour. */
  isDark?: boolean;
  onPress?: () => void;
}

/** A small choice in a row of them: a filter, a period, a person. */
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

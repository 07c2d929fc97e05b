import type { ReactNode } from 'react';
import { Pressable, type PressableProps, StyleSheet } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { palette, border } = theme.v2;

export interface ChipProps extends Omit<PressableProps, 'children' | 'style'> {
  label: string;
  isSelected?: boolean;
  icon?: ReactNode;
}

/** A small choice in a row of them: a filter, a period, a person. */
export const Chip = ({ label, isSelected = false, icon, ...touchable }: ChipProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityState={{ selected: isSelected }}
    accessibilityLabel={label}
    hitSlop={{ top: 6, bottom: 6 }}
    {...touchable}
    style={({ pressed }) => [styles.chip, isSelected && styles.selected, pressed && styles.pressed]}
  >
    {icon}
    <VornaText kind="secondary" tone={isSelected ? 'inverse' : 'plain'}>
      {label}
    </VornaText>
  </Pressable>
);

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 36,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: border.radius.max,
    borderWidth: border.width.hairline,
    borderColor: palette.neutral[400],
    backgroundColor: palette.neutral.white,
  },
  selected: { borderColor: palette.primaryVorna.key, backgroundColor: palette.primaryVorna.key },
  pressed: { opacity: 0.72 },
});

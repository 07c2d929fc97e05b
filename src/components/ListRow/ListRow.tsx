import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { palette, border, space } = theme.v2;

export interface ListRowProps extends Omit<PressableProps, 'children' | 'style'> {
  title: string;
  /** A second, smaller line. */
  description?: string;
  /** At the left end, 24 px, or a picture of 40. */
  icon?: ReactNode;
  /** At the right end: an amount, a switch, a pill. */
  end?: ReactNode;
  /** Says that the row opens something; on by default for rows that can be pressed. */
  hasChevron?: boolean;
  /** The line below; off for the last row of a group. */
  hasDivider?: boolean;
}

/** One row of a list: what it is, and at the right what it is worth or that it leads on. */
export const ListRow = ({
  title,
  description,
  icon,
  end,
  onPress,
  hasChevron = Boolean(onPress),
  hasDivider = true,
  ...touchable
}: ListRowProps) => (
  <Pressable
    accessible={Boolean(onPress) || undefined}
    accessibilityRole={onPress ? 'button' : undefined}
    accessibilityLabel={onPress ? [title, description].filter(Boolean).join('. ') : undefined}
    {...touchable}
    disabled={!onPress || touchable.disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.row, hasDivider && styles.divider, pressed && styles.pressed]}
  >
    {icon}
    <View style={styles.texts}>
      <VornaText>{title}</VornaText>
      {description ? (
        <VornaText kind="secondary" tone="quiet">
          {description}
        </VornaText>
      ) : null}
    </View>
    {end}
    {hasChevron && <ChevronRight size={16} color={palette.neutral[600]} />}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    minHeight: 56,
    paddingVertical: space.md,
  },
  divider: { borderBottomWidth: border.width.hairline, borderBottomColor: palette.neutral[200] },
  texts: { flex: 1, gap: 2 },
  pressed: { opacity: 0.72 },
});

import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { palette, border, space } = theme.v2;

interface ListRowProps extends Omit<PressableProps, 'children' | 'style' | 'disabled'> {
  title: string;
  /** A longer title is cut; all of it is shown if left out. */
  titleLines?: number;
  /** A second, smaller line. */
  description?: string;
  /** At the left end, 24 px, or a picture of 40. */
  icon?: ReactNode;
  /** At the right end, or below where there is no room: an amount, a pill. It is read with the row. */
  end?: ReactNode;
  /** On a line of its own below the texts, such as a pill. It is read with the row. */
  below?: ReactNode;
  /** At the right end, pressed by itself: a switch, a button. */
  control?: ReactNode;
  /** Says that the row opens something; on by default for rows that can be pressed. */
  hasChevron?: boolean;
  /** The line below; off for the last row of a group. */
  hasDivider?: boolean;
  disabled?: boolean;
}

/** One row of a list: what it is, and at the right what it is worth or that it leads on. */
export const ListRow = ({
  title,
  titleLines,
  description,
  icon,
  end,
  below,
  control,
  onPress,
  hasChevron = Boolean(onPress),
  hasDivider = true,
  disabled = false,
  ...touchable
}: ListRowProps) => {
  const look = [styles.row, hasDivider && styles.divider];
  const content = (
    <>
      {icon && <View style={disabled && styles.faded}>{icon}</View>}
      <View style={styles.content}>
        <View style={styles.texts}>
          <VornaText tone={disabled ? 'hint' : 'plain'} numberOfLines={titleLines}>
            {title}
          </VornaText>
          {description ? (
            <VornaText kind="secondary" tone="quiet">
              {description}
            </VornaText>
          ) : null}
        </View>
        {end && <View>{end}</View>}
        {below && <View style={styles.below}>{below}</View>}
      </View>
      {control}
      {hasChevron && <ChevronRight size={16} color={palette.neutral[600]} />}
    </>
  );

  // A control in a row that is read as one could not be reached.
  if (!onPress) {
    return (
      <View accessible={!control} {...named(touchable)} style={look}>
        {content}
      </View>
    );
  }
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={end ? undefined : [title, description].filter(Boolean).join('. ')}
      {...touchable}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [look, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
};

const named = ({ testID, accessibilityLabel, accessibilityHint }: Partial<ListRowProps>) => ({
  testID,
  accessibilityLabel,
  accessibilityHint,
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    minHeight: 56,
    paddingVertical: space.md,
  },
  divider: { borderBottomWidth: border.width.hairline, borderBottomColor: palette.neutral[100] },
  content: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: space.md,
    rowGap: space.xs,
  },
  // Narrower than this, the texts have the line to themselves.
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 128, gap: 2 },
  below: { flexBasis: '100%' },
  faded: { opacity: 0.5 },
  pressed: { opacity: 0.72 },
});

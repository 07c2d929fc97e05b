import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { palette, border, space } = theme.v2;

interface ListRowProps extends Omit<PressableProps, 'children' | 'style' | 'disabled'> {
  title: string;
  /** Cuts the title after this many lines. By default the whole title is shown. */
  titleLines?: number;
  /** A second, smaller line. */
  description?: string;
  /** At the left end: an icon of 24 or a picture of 40 points. */
  icon?: ReactNode;
  /** At the right end, or below if there is no room: an amount, a pill. Screen readers read it with the row. */
  end?: ReactNode;
  /** On its own line below the texts, such as a pill. Screen readers read it with the row. */
  below?: ReactNode;
  /** At the right end: a switch or button that is pressed separately from the row. */
  control?: ReactNode;
  /** Shows an arrow that says that the row opens something. On by default if the row can be pressed. */
  hasChevron?: boolean;
  /** Shows a line below the row. Turn it off for the last row of a group. */
  hasDivider?: boolean;
  disabled?: boolean;
}

/** A row of a list, with a title and, at the right end, an amount, a control or an arrow. */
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

  // Screen readers could not reach a control inside a row that they read as one element.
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
  // If less room than this is left for the texts, `end` goes to the next line.
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 128, gap: 2 },
  below: { flexBasis: '100%' },
  faded: { opacity: 0.5 },
  pressed: { opacity: 0.72 },
});

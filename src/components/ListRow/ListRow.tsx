import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';

const { palette, border, space } = theme.v2;

interface ListRowProps extends Omit<PressableProps, 'children' | 'style' | 'disabled'> {
  title: string;
  /** A second, smaller line. */
  description?: string;
  /** At the left end: an icon of 24 or a picture of 40 points. */
  icon?: ReactNode;
  /** At the right end: a switch or button that is pressed separately from the row. */
  control?: ReactNode;
  /** Shows an arrow that says that the row opens something. On by default if the row can be pressed. */
  hasChevron?: boolean;
  /** Shows a line below the row. Turn it off for the last row of a group. */
  hasDivider?: boolean;
}

/** A row of a list, with a title and, at the right end, a control or an arrow. */
export const ListRow = ({
  title,
  description,
  icon,
  control,
  onPress,
  hasChevron = Boolean(onPress),
  hasDivider = true,
  ...touchable
}: ListRowProps) => {
  const look = [styles.row, hasDivider && styles.divider];
  const content = (
    <>
      {icon}
      <View style={styles.texts}>
        <VornaText>{title}</VornaText>
        {description ? (
          <VornaText kind="secondary" tone="quiet">
            {description}
          </VornaText>
        ) : null}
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
      accessibilityLabel={[title, description].filter(Boolean).join('. ')}
      {...touchable}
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
  texts: { flex: 1, gap: 2 },
  pressed: { opacity: 0.72 },
});

/*
 * Lays out one statement entry: picture, then title with description and badge, then the amount
 * and an arrow. Whether `onPress` is given decides how the row behaves: with it the row is a
 * focusable button, without it the row is disabled, has no role and leaves the tab order.
 */
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import type { ExtractModel } from '@/services/benefits';
import { theme } from '@/theme';
import { quietTone } from '../screenStyleConfig';

const { border, palette, space } = theme.v2;

/**
 * The row is a single element for screen readers, so a label given here is read in place of the
 * texts inside.
 */
type Props = Pick<PressableProps, 'accessibilityLabel' | 'onPress'> & {
  /**
   * Picks the tone of the description through `quietTone`.
   */
  model: ExtractModel;
  title: string;
  description?: string;
  picture?: ReactNode;
  badge?: ReactNode;
  /** The amount at the right. */
  children: ReactNode;
  /**
   * Not tied to `onPress`: the caller must pass both if a pressable row should show an arrow.
   */
  arrow?: ReactNode;
  /**
   * The last row gets no divider below it.
   */
  isLast: boolean;
};

/** An entry of the wallet's statement. */
export const EntryRow = ({
  model,
  title,
  description,
  picture,
  badge,
  children,
  arrow,
  isLast,
  onPress,
  accessibilityLabel,
}: Props) => (
  <Pressable
    accessible
    accessibilityRole={onPress ? 'button' : undefined}
    accessibilityLabel={accessibilityLabel}
    tabIndex={onPress ? 0 : -1}
    disabled={!onPress}
    onPress={onPress}
    style={({ pressed }) => [styles.row, !isLast && styles.divider, pressed && styles.pressed]}
  >
    {picture}
    <View style={styles.texts}>
      <VornaText>{title}</VornaText>
      {description && (
        <VornaText kind="secondary" tone={quietTone(model)}>
          {description}
        </VornaText>
      )}
      {badge}
    </View>
    {children}
    {arrow}
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm, paddingVertical: space.md },
  divider: { borderBottomWidth: border.width.hairline, borderBottomColor: palette.neutral[200] },
  texts: { flex: 1, gap: space.xxs },
  pressed: { opacity: 0.72 },
});

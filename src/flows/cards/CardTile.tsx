/*
 * Draws a pressable row for one card, with texts at the left and an arrow at the right. The same
 * props also build the screen reader's text, so a change to what is shown belongs in both places.
 * The remaining press props follow the role and label, so a caller can replace those two, but they
 * come before `style`, which the tile keeps.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { Pressable, type PressableProps, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import type { CardType } from './CardImage';

const { palette, border, font, space } = theme.v2;

export interface CardTileProps extends Omit<PressableProps, 'children' | 'style'> {
  type?: CardType;
  label?: string;
  subLabel?: string;
  /** Whether the person may see the numbers of the family's cards. */
  isAdmin?: boolean;
  /** Shows the masked number, which ends with `lastNumbers`. */
  showDots?: boolean;
  /**
   * An empty string counts as missing: four groups of dots are drawn and nothing is spoken for the
   * number.
   */
  lastNumbers?: string;
}

/**
 * `type` is taken out so that it doesn't reach `Pressable` with the rest. Absent parts are left
 * out of the spoken text: label "Vorna", no second line, admin and "1234" give "Vorna, Admin,
 * final 1 2 3 4".
 */
export const CardTile = ({
  type: _type,
  label,
  subLabel,
  isAdmin = false,
  showDots = true,
  lastNumbers,
  ...touchable
}: CardTileProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={[
      label,
      subLabel,
      isAdmin && 'Admin',
      showDots && lastNumbers && `final ${[...lastNumbers].join(' ')}`,
    ]
      .filter(Boolean)
      .join(', ')}
    {...touchable}
    style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
  >
    <View style={styles.texts}>
      <VornaText kind="action">{label}</VornaText>
      {subLabel || isAdmin ? (
        <View style={styles.line}>
          {subLabel ? (
            <VornaText kind="secondary" tone="quiet">
              {subLabel}
            </VornaText>
          ) : null}
          {isAdmin && (
            <View style={styles.admin}>
              <VornaText kind="caption" style={styles.adminText}>
                ADMIN
              </VornaText>
            </View>
          )}
        </View>
      ) : null}
      {showDots && (
        <View style={[styles.line, styles.number]}>
          {GROUPS.slice(lastNumbers ? 1 : 0).map((group) => (
            <Dots key={group} />
          ))}
          {lastNumbers ? <VornaText style={styles.lastNumbers}>{lastNumbers}</VornaText> : null}
        </View>
      )}
    </View>
    <ArrowRight size={24} color={palette.neutral[900]} />
  </Pressable>
);

/**
 * Gives the keys for both the groups of the number and the dots in a group, so its length sets
 * both. With last numbers, `slice(1)` leaves three groups, 12 dots before the digits; without them
 * there are 16 dots.
 */
const GROUPS = ['first', 'second', 'third', 'fourth'];

/** Four dots in place of four digits. */
const Dots = () => (
  <View style={styles.dots}>
    {GROUPS.map((digit) => (
      <View key={digit} style={styles.dot} />
    ))}
  </View>
);

/**
 * Four dots of 6 take 24 of the 32 in `dots`, and three gaps share the other 8. `number` follows
 * `line` in the array, so its gap wins.
 */
const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    gap: space.md,
    minHeight: 108,
    padding: space.md,
    borderRadius: border.radius.md,
    borderWidth: border.width.hairline,
    borderColor: palette.neutral[200],
    backgroundColor: palette.neutral.white,
  },
  pressed: { opacity: 0.72 },
  texts: { flex: 1, gap: space.xxs },
  line: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: space.xs },
  admin: {
    alignItems: 'center',
    minWidth: 41,
    minHeight: 16,
    paddingHorizontal: 4,
    borderRadius: border.radius.xxs,
    backgroundColor: palette.supportSucess[0],
  },
  adminText: { fontSize: 10, fontFamily: font.family.bold, color: palette.supportSucess[600] },
  number: { alignContent: 'center', minHeight: 24, gap: space.sm },
  lastNumbers: { fontVariant: ['tabular-nums'] },
  dots: { flexDirection: 'row', justifyContent: 'space-between', width: 32 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: palette.neutral[600] },
});

import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, type PressableProps, StyleSheet, View } from 'react-native';
import { StatusPill } from '@/components/StatusPill';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import type { CardType } from './CardImage';

const { palette, border, space } = theme.v2;

export const TILE_HEIGHT = 108;

export interface CardTileProps extends Omit<PressableProps, 'children' | 'style'> {
  type?: CardType;
  label?: string;
  subLabel?: string;
  /** May see the numbers of the family's cards. */
  isAdmin?: boolean;
  /** The masked number, with `lastNumbers` at its end. */
  showDots?: boolean;
  lastNumbers?: string;
}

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
          {isAdmin && <StatusPill state="success">ADMIN</StatusPill>}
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
    {!touchable.disabled && <ChevronRight size={16} color={palette.neutral[600]} />}
  </Pressable>
);

const GROUPS = ['first', 'second', 'third', 'fourth'];

/** Four digits that are not shown. */
const Dots = () => (
  <View style={styles.dots}>
    {GROUPS.map((digit) => (
      <View key={digit} style={styles.dot} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    minHeight: TILE_HEIGHT,
    padding: space.md,
    borderRadius: border.radius.md,
    borderWidth: border.width.hairline,
    borderColor: palette.neutral[200],
    backgroundColor: palette.neutral.white,
  },
  pressed: { opacity: 0.72 },
  texts: { flex: 1, gap: space.xxs },
  line: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: space.xs },
  number: { alignContent: 'center', minHeight: 24, gap: space.sm },
  lastNumbers: { fontVariant: ['tabular-nums'] },
  dots: { flexDirection: 'row', gap: 4 },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: palette.neutral[600] },
});

/*
 * Shows a cycle's month, year and dates between two arrows. It neither knows the other cycles nor
 * works out dates: the parent supplies the texts and a handler for each direction that can be
 * taken, and a missing handler switches that arrow off.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, View } from 'react-native';
import { VornaText } from '@/components/VornaText';
import type { CycleTexts } from '@/services/statement';
import { allFirstLettersUpperCase } from '@/services/text';
import { theme } from '@/theme';

const { palette, space } = theme.v2;

/**
 * The texts are shown as they come, except that the month's first letters become capitals: "março"
 * with 2024 gives "Março 2024".
 */
type Props = CycleTexts & {
  /** Undefined if there is no older cycle. */
  onOlder?: () => void;
  /**
   * Undefined if there is no newer cycle.
   */
  onNewer?: () => void;
};

/** The name of the shown cycle, and arrows to the cycles before and after it. */
export const MonthYearBar = ({ month, year, description, begin, end, onOlder, onNewer }: Props) => (
  <View style={styles.bar}>
    <Arrow Icon={ChevronLeft} label="Ciclo anterior" onPress={onOlder} />
    <View accessible style={styles.texts}>
      <VornaText kind="strong" centred>
        {`${allFirstLettersUpperCase(month)} ${year}`}
      </VornaText>
      <VornaText kind="caption" tone="quiet" centred>
        {`${description}: de ${begin} à ${end}`}
      </VornaText>
    </View>
    <Arrow Icon={ChevronRight} label="Próximo ciclo" onPress={onNewer} />
  </View>
);

/**
 * `Icon` is the component itself, not an element, so that the arrow can set its size and colour.
 */
type ArrowProps = { Icon: typeof ChevronLeft; label: string; onPress?: () => void };

/**
 * The handler alone decides the state: without it the button is disabled and its icon takes
 * neutral 500 in place of 900. The button stays in place, so the texts between don't move.
 */
const Arrow = ({ Icon, label, onPress }: ArrowProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    disabled={!onPress}
    onPress={onPress}
    style={({ pressed }) => [styles.arrow, pressed && styles.pressed]}
  >
    <Icon size={24} color={palette.neutral[onPress ? 900 : 500]} />
  </Pressable>
);

/**
 * The 24-wide icon is centred in a 48-wide button, which leaves 12 on each side. The bar's
 * negative margin moves the icons back towards the page's edges.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', marginHorizontal: -space.sm },
  texts: { flex: 1 },
  arrow: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.72 },
});

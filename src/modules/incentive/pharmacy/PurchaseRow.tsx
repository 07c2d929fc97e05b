/*
 * Draws one purchase as a row with three parts: a checkbox, the texts with two status pills, and
 * an arrow to the details. The row keeps no state of its own: it shows what `isSelected` says and
 * reports presses through `onSelect` and `onOpen`. `isDocumented` decides whether there is a
 * checkbox at all, while each pill looks at one document.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, View } from 'react-native';
import { RoundMark } from '@/components/RoundMark';
import { StatusPill } from '@/components/StatusPill';
import { VornaText } from '@/components/VornaText';
import type { PurchaseDetail } from '@/records/purchase';
import { formatCurrency, formatForAccessibility } from '@/services/brazil';
import { formatDate } from '@/services/dates';
import { theme } from '@/theme';
import { isDocumented } from './purchases';

type PurchaseRowProps = {
  detail: PurchaseDetail;
  date: string | null | undefined;
  drugstore: string;
  price: number;
  /**
   * Decided by the parent. A press on the checkbox changes nothing here until the parent passes a
   * new value.
   */
  isSelected: boolean;
  onSelect: () => void;
  onOpen: () => void;
};

/**
 * A purchase, and whether its prescription and invoice were sent. It can be chosen only if both were.
 * Missing documents can be sent from the purchase's details.
 */
export const PurchaseRow = ({
  detail,
  date,
  drugstore,
  price,
  isSelected,
  onSelect,
  onOpen,
}: PurchaseRowProps) => {
  // Keeps the first five characters, so a formatted date such as 20/12/2026 is shown as 20/12. If
  // `formatDate` gives nothing, the day is an empty text.
  const day = formatDate(date)?.slice(0, 5) ?? '';
  // Both touch areas read this text after their own opening words, so that a screen reader can
  // tell the rows apart. The tests also find the rows by these labels, so a change of the wording
  // reaches them.
  const spoken = `Compra em ${drugstore}, ${day}, ${formatForAccessibility(price)}`.trim();
  // With a prescription but no invoice, one pill says sent, the other says pending, and the
  // checkbox is missing.
  const { prescriptionSent, danfeKeySended } = detail.purchase;
  // Without both documents an empty view takes the place of the checkbox. It has the same `choice`
  // style, so the texts of all rows start at the same distance from the edge.
  return (
    <View style={styles.row}>
      {isDocumented(detail) ? (
        <Pressable
          accessibilityRole="checkbox"
          accessibilityState={{ checked: isSelected }}
          aria-checked={isSelected}
          accessibilityLabel={`Selecionar ${spoken}`}
          onPress={onSelect}
          style={styles.choice}
        >
          <RoundMark isChosen={isSelected} />
        </Pressable>
      ) : (
        <View style={styles.choice} />
      )}
      <View style={styles.content}>
        <View style={styles.texts}>
          <View style={styles.name}>
            <VornaText kind="caption" tone="quiet">
              {day}
            </VornaText>
            <VornaText>{drugstore}</VornaText>
          </View>
          <VornaText kind="strong" style={styles.price}>
            {formatCurrency(price)}
          </VornaText>
        </View>
        <View style={styles.badges}>
          <StatusPill state={prescriptionSent ? 'success' : 'warning'}>
            {prescriptionSent ? 'Receita médica enviada' : 'Receita médica pendente'}
          </StatusPill>
          <StatusPill state={danfeKeySended ? 'success' : 'warning'}>
            {danfeKeySended ? 'Nota fiscal enviada' : 'Nota fiscal pendente'}
          </StatusPill>
        </View>
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`Ver detalhes. ${spoken}`}
        onPress={onOpen}
        style={({ pressed }) => [styles.open, pressed && styles.pressed]}
      >
        <ChevronRight size={16} color={palette.neutral[700]} />
      </Pressable>
    </View>
  );
};

/**
 * The component uses `palette` too, but only when it is drawn, and by then this line has run.
 */
const { palette, space, border } = theme.v2;

/**
 * The negative margins undo the empty space around a centred drawing. The arrow is 16 wide in an
 * area of 48, which leaves (48 - 16) / 2 = 16 on each side, hence `marginRight: -16`. Change the
 * size of the icon and its margin together.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: space.md,
    borderBottomWidth: border.width.hairline,
    borderBottomColor: palette.neutral[100],
  },
  // Puts the drawn circle and the arrow in line with the page's texts, although their touch areas are wider.
  choice: {
    width: 48,
    height: 48,
    marginLeft: -12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  content: { flex: 1, gap: space.xs },
  // The price moves below the name if there is no room beside it.
  texts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.xs },
  name: { flexGrow: 1, flexShrink: 1, flexBasis: 110 },
  price: { marginLeft: 'auto' },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xxs },
  open: {
    width: 48,
    height: 48,
    marginRight: -16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.72 },
});

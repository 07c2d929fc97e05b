/*
 * Draws a card with the verdict on top and the split of the price below. Both parts are worked out
 * from the same `purchase`. Whenever `purchaseMessage` gives "cancel", `priceSplit` gives
 * undefined, so a refusal is never shown with percentages.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import { StyleSheet, View } from 'react-native';
import { LiveMessage } from '@/components/LiveMessage';
import { VornaText } from '@/components/VornaText';
import { theme } from '@/theme';
import { NOT_ALLOWED, type Purchase, purchaseMessage } from '../purchaseRules';
import { PriceSplitVorna } from './PriceSplitVorna';

/**
 * The answer in one place: whether the card buys the product, and what is left to pay. It follows the
 * choice below it, and is read out then.
 */
export const Answer = ({ purchase }: { purchase: Purchase }) => {
  const { text, type } = purchaseMessage(purchase);
  const look = looks[type];
  // The sentence about the benefit's rule appears only if the card can't buy the product at all. A
  // missing prescription is also a "cancel", but shows just its own text.
  return (
    <View style={[styles.card, { borderColor: look.ground }]}>
      <View style={[styles.verdict, { backgroundColor: look.ground }]}>
        <look.Icon size={28} color={look.text} />
        <View style={styles.texts}>
          <LiveMessage spoken={text}>
            <VornaText kind="section" style={{ color: look.text }}>
              {text}
            </VornaText>
          </LiveMessage>
          {!purchase.canBuy && <VornaText kind="secondary">{NOT_ALLOWED}</VornaText>}
        </View>
      </View>
      <PriceSplitVorna purchase={purchase} />
    </View>
  );
};

const { palette, border, space } = theme.v2;

/**
 * The keys are the types that `purchaseMessage` returns, so a new type there needs an entry here.
 */
const looks = {
  success: {
    ground: palette.supportSucess[0],
    text: palette.supportSucess[600],
    Icon: CircleCheck,
  },
  cancel: { ground: palette.supportDanger[0], text: palette.supportDanger[700], Icon: CircleX },
} as const;

/**
 * The card hides what overflows, so that the coloured ground of the verdict follows its rounded
 * corners.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: border.radius.md, borderWidth: border.width.thin },
  verdict: { flexDirection: 'row', gap: space.sm, padding: space.md },
  texts: { flex: 1, gap: space.xs },
});

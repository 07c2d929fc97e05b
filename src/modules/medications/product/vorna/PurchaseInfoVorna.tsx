/*
 * Shows the answer of the card's rules for one product. Without online rules it shows only an
 * error message and, if possible, a retry button. Otherwise the finished `Purchase` decides each
 * part: message, refusal, receipt choice, price split and prescription notice. A receipt choice
 * goes up through `setWithReceipt`, and the new `purchase` that comes back changes the message at
 * the top.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { LiveMessage } from '@/components/LiveMessage';
import { VornaText } from '@/components/VornaText';
import type { ParsedProduct } from '@/records/product';
import { theme } from '@/theme';
import { NOT_ALLOWED, type Purchase, purchaseMessage, showsCompanyMarks } from '../purchaseRules';
import { PriceSplitVorna } from './PriceSplitVorna';
import { ReceiptOptions } from './ReceiptOptions';

interface PurchaseInfoProps extends Pick<ParsedProduct, 'apiRulesIsOnline' | 'CID'> {
  purchase: Purchase;
  setWithReceipt: (withReceipt: boolean) => void;
  /**
   * Without it, the error message stands alone, with no button.
   */
  retry?: () => void;
}

/** Tells whether the card can buy the product and how the price is shared, with or without a prescription. */
export const PurchaseInfoVorna = ({
  purchase,
  apiRulesIsOnline,
  CID,
  setWithReceipt,
  retry,
}: PurchaseInfoProps) => {
  // This must come before anything is read from `purchase`, so that no answer or price is shown
  // without the rules behind it.
  if (!apiRulesIsOnline) {
    return (
      <View style={styles.column}>
        <Message>{NO_RULES}</Message>
        {retry && <Button variant="secondary" label="Tentar novamente" onPress={retry} />}
      </View>
    );
  }
  // The receipt choice needs both `canBuy` and `hasCopaymentBenefit`, while the price split is
  // shown even when the purchase is refused. The ternary on `CID` yields null when there is none,
  // so no bare string ends up directly inside the `View`, which React Native doesn't accept.
  return (
    <View style={styles.column}>
      <Message>{purchaseMessage(purchase).text}</Message>
      {!purchase.canBuy && <VornaText accessibilityLabel={NOT_ALLOWED}>{NOT_ALLOWED}</VornaText>}
      {purchase.canBuy && purchase.hasCopaymentBenefit && (
        <ReceiptOptions withReceipt={purchase.withReceipt} setWithReceipt={setWithReceipt} />
      )}
      <PriceSplitVorna purchase={purchase} />
      {CID ? (
        <VornaText kind="secondary" tone="quiet">
          {CID}
        </VornaText>
      ) : null}
      {showsCompanyMarks(purchase) && purchase.mustHavePrescription && (
        <View style={styles.box}>
          <VornaText accessibilityLabel={NEEDS_PRESCRIPTION} style={styles.boxText}>
            {NEEDS_PRESCRIPTION}
          </VornaText>
          <Check size={20} color={palette.primaryVorna.key} />
        </View>
      )}
    </View>
  );
};

/** Screen readers say the message again when the user's choice below it changes it. */
const Message = ({ children }: { children: string }) => (
  <LiveMessage spoken={children}>
    <VornaText kind="title">{children}</VornaText>
  </LiveMessage>
);

const NO_RULES = 'Não consegui carregar os dados desse produto aguarde um pouco e tente novamente.';
const NEEDS_PRESCRIPTION = 'Exige apresentação de receita médica';

const { palette, border, space } = theme.v2;

/**
 * `boxText` takes the free width, which keeps the check mark at the right edge and lets a long
 * text wrap before it.
 */
const styles = StyleSheet.create({
  column: { gap: space.lg },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    padding: space.md,
    borderWidth: border.width.hairline,
    borderRadius: border.radius.sm,
    borderColor: palette.neutral[400],
  },
  boxText: { flex: 1 },
});

import FileText from 'lucide-react-native/icons/file-text';
import { StyleSheet, View } from 'react-native';
import { EmptyBlock, FailedBlock } from '@/components/Notice';
import { VornaText } from '@/components/VornaText';
import type { ParsedProduct } from '@/records/product';
import { theme } from '@/theme';
import { type Purchase, showsCompanyMarks } from '../purchaseRules';
import { Answer } from './Answer';
import { ReceiptOptions } from './ReceiptOptions';

interface PurchaseInfoProps extends Pick<ParsedProduct, 'apiRulesIsOnline' | 'CID'> {
  purchase: Purchase;
  setWithReceipt: (withReceipt: boolean) => void;
  retry?: () => void;
}

/** Whether the card buys the product and how the price splits, with and without prescription. */
export const PurchaseInfoVorna = ({
  purchase,
  apiRulesIsOnline,
  CID,
  setWithReceipt,
  retry,
}: PurchaseInfoProps) => {
  if (!apiRulesIsOnline) {
    return (
      <View style={styles.failed}>
        {retry ? (
          <FailedBlock onRetry={retry}>{NO_RULES}</FailedBlock>
        ) : (
          <EmptyBlock>{NO_RULES}</EmptyBlock>
        )}
      </View>
    );
  }
  return (
    <View style={styles.column}>
      <Answer purchase={purchase} />
      {purchase.canBuy && purchase.hasCopaymentBenefit && (
        <ReceiptOptions withReceipt={purchase.withReceipt} setWithReceipt={setWithReceipt} />
      )}
      {CID ? (
        <VornaText kind="secondary" tone="quiet">
          {CID}
        </VornaText>
      ) : null}
      {showsCompanyMarks(purchase) && purchase.mustHavePrescription && (
        <View style={styles.need}>
          <FileText size={20} color={palette.supportInfo[700]} />
          <VornaText kind="secondary" style={styles.needText}>
            Exige apresentação de receita médica
          </VornaText>
        </View>
      )}
    </View>
  );
};

const NO_RULES = 'Não consegui carregar os dados desse produto aguarde um pouco e tente novamente.';

const { palette, border, space } = theme.v2;

const styles = StyleSheet.create({
  column: { gap: space.lg },
  failed: { marginTop: -space.lg },
  need: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    padding: space.sm,
    borderRadius: border.radius.sm,
    backgroundColor: palette.supportInfo[100],
  },
  needText: { flex: 1, color: palette.supportInfo[700] },
});

/*
 * Shows the outcome of a purchase check, or an error with a retry when the product's rules are not
 * there. With rules, a message comes first, then the price split, further facts and, where a
 * copayment applies, a choice between buying with and without a prescription. That choice is
 * reported through `setWithReceipt` and comes back in `purchase`, so this component keeps no
 * state.
 */
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { BalanceCardError } from '@/components/BalanceCardError';
import { Hr } from '@/components/Hr';
import { MessageBox } from '@/components/MessageBox';
import { TheButton } from '@/components/TheButton';
import { TheText } from '@/components/TheText';
import { theme } from '@/theme';
import type { ProductDetailsProps } from '../props';
import { NOT_ALLOWED, type Purchase, purchaseMessage, showsCompanyMarks } from '../purchaseRules';
import { isPreferred } from '../texts';
import { InfoBox } from './InfoBox';
import { ProgressBar } from './ProgressBar';
import { ReceiptOptionSelect } from './ReceiptOptionSelect';

interface PurchaseInfoProps extends ProductDetailsProps {
  purchase: Purchase;
}

/** Tells whether the card can buy the product and how the price is shared, with or without a prescription. */
export const PurchaseInfo = ({
  purchase,
  product,
  retry,
  setWithReceipt,
  closeBottomSheet,
}: PurchaseInfoProps) => {
  // Comes before anything is read from `purchase`, so no verdict is shown without rules. The
  // caller shows an animation during a first load, so this appears once no load is running. The
  // button needs a `retry` to call and is left out otherwise.
  if (!product.apiRulesIsOnline) {
    return (
      <View style={styles.column}>
        <BalanceCardError
          size={2}
          icon={<Info size={24} color={theme.palette.warning.main} />}
          title="Algo deu errado!"
          titleColor="warn"
          description={
            'Não consegui carregar os dados desse produto,\naguarde um pouco e tente novamente.'
          }
        />
        {retry && (
          <TheButton variant="outlined" color="primary" onPress={retry}>
            Tentar novamente
          </TheButton>
        )}
      </View>
    );
  }
  const { canBuy, hasCopaymentBenefit, mustHavePrescription, withReceipt } = purchase;
  // The text also serves as the key of the message box, so a changed verdict mounts a new box
  // instead of updating the old one.
  const { text, type } = purchaseMessage(purchase);
  const hasMarks = showsCompanyMarks(purchase);
  // `CID` is tested with a ternary because `&&` would pass an empty string on as a child of the
  // view, and React Native accepts strings only inside a text. The two options get opposite values
  // of `withReceipt`, so exactly one is selected.
  return (
    <View style={styles.column}>
      <MessageBox key={text} variant="body1" type={type} text={text} />
      {!canBuy && <TheText variant="body2">{NOT_ALLOWED}</TheText>}
      <ProgressBar purchase={purchase} closeBottomSheet={closeBottomSheet} />
      {product.CID ? (
        <TheText variant="body2" align="center">
          {product.CID}
        </TheText>
      ) : null}
      {canBuy && <Hr />}
      {hasMarks && isPreferred(product) && <InfoBox icon text="Lista Tavelmira" />}
      {hasMarks && mustHavePrescription && <InfoBox text="Exige apresentação de receita médica" />}
      {canBuy && hasCopaymentBenefit && (
        <>
          <TheText variant="h5">Simule a regra do seu benefício</TheText>
          <View accessibilityRole="radiogroup" style={styles.options}>
            <ReceiptOptionSelect
              withReceipt
              selected={withReceipt}
              onPress={() => setWithReceipt(true)}
            />
            <ReceiptOptionSelect selected={!withReceipt} onPress={() => setWithReceipt(false)} />
          </View>
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { gap: 16, padding: 16 },
  options: { flexDirection: 'row', gap: 16 },
});

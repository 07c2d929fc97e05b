import { StyleSheet, View } from 'react-native';
import { NumberField } from '../components/NumberField';
import { maskCnpj, maskDay } from './purchaseFields';

interface PurchaseDataProps {
  /** Closes the fields while the purchase is being looked up. */
  disabled: boolean;
}

/** The fields that identify a purchase. Has to be inside a form. */
export const PurchaseData = ({ disabled }: PurchaseDataProps) => (
  <View testID="PurchaseData-component" style={styles.fields}>
    <NumberField
      name="cnpj"
      testID="PurchaseData-cnpj-input"
      placeholder="CNPJ"
      mask={maskCnpj}
      autoFocus
      disabled={disabled}
    />
    <NumberField
      name="couponDate"
      testID="PurchaseData-couponDate-input"
      placeholder="Data da Compra"
      mask={maskDay}
      disabled={disabled}
    />
    <NumberField
      name="couponNumber"
      testID="PurchaseData-couponNumber-input"
      placeholder="Número do Cupom"
      disabled={disabled}
    />
  </View>
);

const styles = StyleSheet.create({ fields: { gap: 16 } });

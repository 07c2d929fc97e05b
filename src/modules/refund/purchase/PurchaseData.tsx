import { StyleSheet, View } from 'react-native';
import { FormField } from '@/components/FormField';
import { formFieldLook } from '../components/fieldLook';
import { digitsOnly, maskCnpj, maskDay } from './purchaseFields';

/** The fields that identify a purchase. Has to be inside a form. */
export const PurchaseData = () => (
  <View testID="PurchaseData-component" style={styles.fields}>
    <FormField
      {...formFieldLook}
      name="cnpj"
      testID="PurchaseData-cnpj-input"
      placeholder="CNPJ"
      mask={maskCnpj}
      maxLength={18}
      keyboardType="number-pad"
      autoFocus
    />
    <FormField
      {...formFieldLook}
      name="couponDate"
      testID="PurchaseData-couponDate-input"
      placeholder="Data da Compra"
      mask={maskDay}
      maxLength={10}
      keyboardType="number-pad"
    />
    <FormField
      {...formFieldLook}
      name="couponNumber"
      testID="PurchaseData-couponNumber-input"
      placeholder="Número do Cupom"
      mask={digitsOnly}
      maxLength={10}
      keyboardType="number-pad"
    />
  </View>
);

const styles = StyleSheet.create({ fields: { gap: 16 } });

/*
 * Shows two controlled text fields for the date and number of a receipt. It keeps no state: each
 * input is masked and reported to the parent, whose new values come back as props, and the parent
 * also supplies the checks.
 */
import { StyleSheet, View } from 'react-native';
import { TextFieldCleanComponent } from '@/components/TextFieldCleanComponent';
import { fieldLook } from '../components/fieldLook';
import { maskDay, maskNumber } from './purchaseFields';

export type CouponValues = {
  /** "DD/MM/YYYY". */
  readonly couponDate: string;
  /**
   * Kept as text while it is edited, so that the field can be empty. ConfirmCupom converts it when
   * it proceeds.
   */
  readonly couponNumber: string;
};

interface PurchaseInformationFormProps {
  formValues: CouponValues;
  /**
   * Gets the masked text, so the parent never sees the raw input.
   */
  onChangeFormValue: (name: keyof CouponValues, text: string) => void;
  /**
   * True means valid. An empty field isn't marked as wrong, because the user may not have reached
   * it yet; blocking the button is left to the parent.
   */
  onCouponDateValidation: (text: string) => boolean;
  onCouponNumberValidation: (text: string) => boolean;
}

/** The fields for date and number of a receipt. A wrong value only changes the colour. */
export const PurchaseInformationForm = ({
  formValues: { couponDate, couponNumber },
  onChangeFormValue,
  onCouponDateValidation,
  onCouponNumberValidation,
}: PurchaseInformationFormProps) => (
  <View style={styles.fields}>
    <TextFieldCleanComponent
      {...fieldLook(couponDate !== '' && !onCouponDateValidation(couponDate))}
      testID="PurchaseInformationForm-couponDate-input"
      keyboardType="number-pad"
      label="Data da Compra"
      value={couponDate}
      onChange={(text) => onChangeFormValue('couponDate', maskDay(text))}
    />
    <TextFieldCleanComponent
      {...fieldLook(couponNumber !== '' && !onCouponNumberValidation(couponNumber))}
      testID="PurchaseInformationForm-couponNumber-input"
      keyboardType="number-pad"
      label="Número do Cupom"
      value={couponNumber}
      onChange={(text) => onChangeFormValue('couponNumber', maskNumber(text))}
    />
  </View>
);

const styles = StyleSheet.create({ fields: { gap: 16 } });

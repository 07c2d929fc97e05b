/*
 * Lets the user complete a purchase with the date and number of the receipt. What was typed is
 * laid over the values already known, and the result goes on as route parameters: this screen
 * saves nothing itself. Both values must pass their checks before the button works.
 */
import { useState } from 'react';
import { useBackKey } from '@/components/Header';
import { readDay } from '@/services/dates';
import { useNavigation } from '@/services/navigation';
import { ContinueButton } from '../components/ContinueButton';
import { StepPage } from '../components/StepPage';
import { couponDateValidation, couponNumberValidation } from '../models/couponChecks';
import { type CouponValues, PurchaseInformationForm } from './PurchaseInformationForm';
import { useKeptPurchase } from './useKeptPurchase';
import { purchaseOf } from './useStoredPurchase';

/** Asks for the data that the QR code of a receipt doesn't have. */
export const ConfirmCupom = () => {
  const { navigate } = useNavigation();
  const purchase = useKeptPurchase();
  // Only the fields that the user has touched. The others keep following the known purchase.
  const [typed, setTyped] = useState<Partial<CouponValues>>({});
  // The order matters: typed values must come last to win. A field that the user has emptied is ''
  // and stays empty, instead of showing the old value again.
  const values = { ...purchaseOf(purchase.info), ...typed };
  const back = () => navigate('refund/purchase-information', { filled: values });
  useBackKey(back);

  // Turns the texts into the stored form: "000123" becomes the number 123 and the day an ISO
  // string. The spreads keep the pharmacy and the other data of the purchase.
  const proceed = () =>
    navigate('refund/confirm-purchase-information', {
      ...purchase,
      info: {
        ...purchase.info,
        purchaseDate: readDay(values.couponDate)?.toISOString(),
        couponNumber: Number(values.couponNumber),
      },
    });

  return (
    <StepPage
      title="Agora preciso que você me diga a data e o número do seu cupom"
      back={back}
      footer={
        <ContinueButton
          disabled={
            !couponDateValidation(values.couponDate) || !couponNumberValidation(values.couponNumber)
          }
          onPress={proceed}
        />
      }
    >
      <PurchaseInformationForm
        formValues={values}
        onChangeFormValue={(name, text) => setTyped((last) => ({ ...last, [name]: text }))}
        onCouponDateValidation={couponDateValidation}
        onCouponNumberValidation={couponNumberValidation}
      />
    </StepPage>
  );
};

import type { PaymentAccount } from '@/records/refund';
import { logEvent } from '@/services/analytics';
import { useNavigation } from '@/services/navigation';
import { savePaymentAccountInfo } from '@/services/refund';
import { useCurrentRefund } from '../useCurrentRefund';
import { useSave } from '../useSave';
import { BankForm } from './BankForm';
import { useAccountUpdate } from './useAccountUpdate';

/** Asks for the bank account that gets the refund. */
export const BankData = () => {
  const { navigate } = useNavigation();
  const { paymentAccount } = useCurrentRefund().currentRefund;
  const { update, isUpdating } = useAccountUpdate();

  const [save] = useSave(
    async (account: PaymentAccount) => {
      const isSaved = await savePaymentAccountInfo({ ...account, id: paymentAccount?.id });
      // The request has the account, too, so it doesn't wait for the update.
      if (isSaved) void update(account, paymentAccount?.id);
      else logEvent('erroBankData', { err_data: 'The bank account could not be kept' });
      return isSaved;
    },
    () => navigate('refund/steps-refund'),
  );
  return <BankForm bankInformation={paymentAccount} isBusy={isUpdating} onSubmitSuccess={save} />;
};

import { useApolloClient } from '@apollo/client/react';
import type { PaymentAccount } from '@/records/refund';
import { logEvent } from '@/services/analytics';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useNavigation } from '@/services/navigation';
import { handleRefundFailUpatePaymentAccount, savePaymentAccountInfo } from '@/services/refund';
import { MUTATION_UPDATE_PAYMENT_ACCOUNT } from '../documents';
import { updatePaymentAccountParse } from '../models/bankAccount';
import { useCurrentRefund } from '../useCurrentRefund';
import { useSave } from '../useSave';
import { BankForm } from './BankForm';

/** Asks for the bank account that gets the refund. */
export const BankData = () => {
  const { navigate } = useNavigation();
  const { currentRefund } = useCurrentRefund();
  const update = useUpdatePaymentAccount();
  const onFile = currentRefund.paymentAccount;

  const [save] = useSave(
    async (account: PaymentAccount) => {
      const isSaved = await savePaymentAccountInfo(account);
      if (isSaved) update(account, onFile?.id);
      else logEvent('erroBankData', { err_data: 'The bank account could not be kept' });
      return isSaved;
    },
    () => navigate('refund/steps-refund', { paymentAccountUpdated: true }),
  );
  return <BankForm bankInformation={onFile} onSubmitSuccess={save} />;
};

/** Updates the stored bank account. Callers don't wait for it, because the request has the account, too. */
function useUpdatePaymentAccount() {
  const client = useApolloClient();
  const [{ beneficiary }] = useBeneficiaryService();
  return (account: PaymentAccount, id: string | null | undefined) => {
    const variables = updatePaymentAccountParse(beneficiary, account, id);
    client.mutate({ mutation: MUTATION_UPDATE_PAYMENT_ACCOUNT, variables }).catch(() =>
      handleRefundFailUpatePaymentAccount({
        risk: 'high',
        message: 'Erro ao atualizar dados bancários no reembolso',
      }),
    );
  };
}

/*
 * Sends a changed account to the gateway and records its progress in givenAccount. The account is
 * kept as not stored before the first request and as stored after the mutation, so a failure in
 * between leaves the person's input available.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import type { PaymentAccount } from '@/records/refund';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useExclusive } from '@/services/exclusive';
import { handleRefundFailUpatePaymentAccount, renewBinding } from '@/services/refund';
import { MUTATION_UPDATE_PAYMENT_ACCOUNT, QUERY_REFUND_PAYMENT_ACCOUNT } from '../documents';
import { updatePaymentAccountParse } from '../models/bankAccount';
import { givenAccount } from './givenAccount';

/** Replaces the bank account that the gateway has stored, one change after the other. */
export function useAccountUpdate() {
  const client = useApolloClient();
  const [{ beneficiary }] = useBeneficiaryService();
  const owner = beneficiary.profile?.id ?? '';

  const [update, isUpdating] = useExclusive(
    async (account: PaymentAccount, knownId: string | null | undefined) => {
      givenAccount.keep({ ...account, id: knownId }, false);
      try {
        await renewBinding(client, beneficiary.activeCard?.number ?? '');
        // A known id saves the query. If neither source has one, the id stays undefined, as for a
        // first account.
        const id = knownId ?? (await findAccountId(client, owner));
        const { data } = await client.mutate({
          mutation: MUTATION_UPDATE_PAYMENT_ACCOUNT,
          variables: updatePaymentAccountParse(beneficiary, account, id),
        });
        // The answer's id wins, and the one that was sent is the fallback.
        const storedId = data?.Refund_updatePaymentAccount?.id ?? id;
        givenAccount.keep({ ...account, id: storedId }, true);
      } catch {
        // The error ends here, so callers such as BankData needn't wait for the promise or catch
        // it. The kept account remains marked as not stored.
        handleRefundFailUpatePaymentAccount({
          risk: 'high',
          message: 'Erro ao atualizar dados bancários no reembolso',
        });
      }
    },
    { lock: 'refund-account', keepsErrors: true },
  );
  return { update, isUpdating };
}

/** Finds the account that is stored already. Without its id, the gateway would store a second one. */
async function findAccountId(client: ApolloClient, beneficiaryId: string) {
  // The cache is neither read nor written, so the id comes from the gateway's current state.
  const { data } = await client.query({
    query: QUERY_REFUND_PAYMENT_ACCOUNT,
    variables: { beneficiaryId },
    fetchPolicy: 'no-cache',
  });
  return data?.Refund_paymentAccount?.id;
}

import type { Beneficiary } from '@/records/beneficiary';
import type { PaymentAccount } from '@/records/refund';
import { isCPFValid } from '@/services/brazil';
import type { ResultOf, VariablesOf } from '@/services/graphql/schemas';
import type { MUTATION_UPDATE_PAYMENT_ACCOUNT, QUERY_REFUND_PAYMENT_ACCOUNT } from '../documents';
import { toAccount } from './prepareObjectToAskRefund';

type OnFile = ResultOf<typeof QUERY_REFUND_PAYMENT_ACCOUNT>['Refund_paymentAccount'];

/** The errors of a bank account, in the order of its fields. */
export function validateBankInformation({ name, document, bank, agency, account }: PaymentAccount) {
  const checks = [
    [!name, 'Digite um favorecido é obrigatório para prosseguir.'],
    [!document, 'Digite um CPF é obrigatório para prosseguir.'],
    [!isCPFValid(document), 'Digite um CPF válido é obrigatório para prosseguir.'],
    [!bank?.code, 'Selecione um banco é obrigatório para prosseguir.'],
    [!agency, 'Digite uma agência é obrigatório para prosseguir.'],
    [!account, 'Digite uma conta é obrigatório para prosseguir.'],
  ] as const;
  const messages = checks.flatMap(([isWrong, message]) => (isWrong ? [message] : []));
  return { error: messages.length > 0, messages };
}

/** Reads the account that the gateway has stored. Null if there is none. */
export const paymentAccountParse = (onFile: OnFile): PaymentAccount | null =>
  onFile && {
    id: onFile.id,
    name: onFile.name,
    document: onFile.document?.code ?? null,
    bank: { name: onFile.bank?.name ?? null, code: onFile.bank?.code ?? null },
    agency: onFile.agency?.code ?? null,
    agencyDigit: onFile.agency?.digit ?? null,
    account: onFile.account?.code ?? null,
    accountDigit: onFile.account?.digit ?? null,
  };

/** Prepares an account for the gateway, to replace the stored one with the given id. */
export function updatePaymentAccountParse(
  { profile }: Pick<Beneficiary, 'profile'>,
  account: PaymentAccount,
  id: string | null | undefined,
): VariablesOf<typeof MUTATION_UPDATE_PAYMENT_ACCOUNT> {
  const beneficiary = profile?.id ?? '';
  return { beneficiary, bankAccount: { id: id ?? null, beneficiary, ...toAccount(account) } };
}

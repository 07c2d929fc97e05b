/*
 * Sends the two requests of an invitation: one saves the typed data in the dependent's record, the
 * other has the invitation sent. Both report to analytics before the request starts, so a report
 * doesn't mean that the request succeeded. Failures of either request reach the caller.
 */
import type { ApolloClient } from '@apollo/client';
import type { FamilyMember } from '@/records/beneficiary';
import { handleSentInvite } from '@/services/analytics';
import { MUTATION_UPDATE_DEPENDENT } from '@/services/beneficiary/documents';
import { stringOnlyNumbers } from '@/services/brazil';
import { MUTATION_SEND_INVITATION } from './documents';
import type { InvitedData } from './rules';

const SUBJECT = 'Envio de convite';

/** Saves the typed data in the dependent's record and gives the new record. */
export async function updateDependent(
  client: ApolloClient,
  id: string,
  { cpf, phone, email }: InvitedData,
): Promise<FamilyMember> {
  handleSentInvite({
    message: 'Atualizando dependente.',
    beneficiaryID: id,
    newIdentity: cpf,
    phone: `+55${phone}`,
    email,
  });
  // The record gets digits without masks: '(11) 98701-0099' becomes '+5511987010099'.
  const { data } = await client.mutate({
    mutation: MUTATION_UPDATE_DEPENDENT,
    variables: {
      beneficiaryID: id,
      data: {
        newIdentity: stringOnlyNumbers(cpf),
        newPhone: { phone: `+55${stringOnlyNumbers(phone)}`, kind: 'MOBILE' },
        newEmail: { email, kind: 'CONTACT' },
      },
    },
  });
  // An answer without the dependent counts as a failure, so callers can rely on a record.
  if (!data?.Beneficiary_updateDependent) throw new Error('No dependent came back');
  return data.Beneficiary_updateDependent;
}

/** Asks the gateway to send the invitation to the dependent. */
export async function sendInvitation(
  client: ApolloClient,
  name: string,
  emailAdress: string,
): Promise<void> {
  // The same object feeds analytics and the mutation, so a key added here reaches both.
  const invitation = { name, emailAdress, subject: SUBJECT };
  handleSentInvite({ message: 'Convidando usuário.', ...invitation });
  await client.mutate({ mutation: MUTATION_SEND_INVITATION, variables: invitation });
}

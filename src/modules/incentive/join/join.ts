/*
 * Records the signed-in person's consent and then remembers on the device's side that this e-mail
 * has accepted. The order matters: if the receipt fails, the error goes to the caller and nothing
 * is stored.
 */
import { postConsentReceipt } from '@/flows/consent';
import { storeIncentiveAcceptance } from '@/services/benefits';
import { readStoredProfile } from '@/services/profile';
import { settings } from '@/settings';

/** Lets the signed-in person join. Fails if the consent can't be recorded. */
export async function join(): Promise<void> {
  const { email } = await readStoredProfile();
  // The e-mail identifies the person in the receipt and in the stored acceptance, so neither step
  // can do without it.
  if (!email) throw new Error('The signed-in person has no e-mail to join with');
  await postConsentReceipt({
    identifier: email,
    requestInformation: settings.ONE_TRUST_HEALTH_INCENTIVE_TOKEN,
    purposeId: settings.ONE_TRUST_HEALTH_INCENTIVE_ID,
  });
  await storeIncentiveAcceptance(email);
}

import { postConsentReceipt } from '@/flows/consent';
import { readStoredProfile } from '@/services/profile';
import { getItem, setItem } from '@/services/storage';
import { settings } from '@/settings';

/** The stored e-mails of all people who have joined on this phone, separated by "|". */
const ACCEPTED = 'incentive_terms_accepted';

/** Lets the signed-in person join. Fails if the consent can't be recorded. */
export async function join(): Promise<void> {
  const { email } = await readStoredProfile();
  if (!email) throw new Error('The signed-in person has no e-mail to join with');
  await postConsentReceipt({
    identifier: email,
    requestInformation: settings.ONE_TRUST_HEALTH_INCENTIVE_TOKEN,
    purposeId: settings.ONE_TRUST_HEALTH_INCENTIVE_ID,
  });
  const before = await getItem(ACCEPTED);
  await setItem(ACCEPTED, before ? `${before}|${email}` : email);
}

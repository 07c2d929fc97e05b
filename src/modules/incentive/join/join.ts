import { postConsentReceipt } from '@/flows/consent';
import { readStoredProfile } from '@/services/profile';
import { getItem, removeItem, setItem } from '@/services/storage';
import { settings } from '@/settings';

/** The e-mails of all who have joined on this phone, apart by "|". */
const ACCEPTED = 'incentive_terms_accepted';

/** Joins the signed-in person; fails, and leaves things as they were, unless the consent is on record. */
export async function join(): Promise<void> {
  const { email } = await readStoredProfile();
  if (!email) throw new Error('Nobody to join the programme');
  const before = await getItem(ACCEPTED);
  await setItem(ACCEPTED, before ? `${before}|${email}` : email);
  try {
    await postConsentReceipt({
      identifier: email,
      requestInformation: settings.ONE_TRUST_HEALTH_INCENTIVE_TOKEN,
      purposeId: settings.ONE_TRUST_HEALTH_INCENTIVE_ID,
    });
  } catch (failure) {
    await (before === null ? removeItem(ACCEPTED) : setItem(ACCEPTED, before));
    throw failure;
  }
}

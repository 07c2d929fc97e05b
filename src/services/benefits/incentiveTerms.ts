import { useCallback, useState } from 'react';
import { useFocusEffect } from '@/services/navigation';
import { readStoredProfile } from '@/services/profile';
import { createSignal, useSignal } from '@/services/signal';
import { getItem, setItem } from '@/services/storage';

/** The stored e-mails of all people who have joined the incentive on this phone, separated by "|". */
const ACCEPTED = 'incentive_terms_accepted';

const changed = createSignal();

/** Whether the signed-in person has accepted the incentive's terms. Read again at each return. */
export function useIncentiveTermsAccepted(): boolean {
  const [isAccepted, setIsAccepted] = useState(false);
  const read = useCallback(() => {
    readAcceptance().then(setIsAccepted, () => undefined);
  }, []);
  useFocusEffect(read);
  useSignal(changed, read);
  return isAccepted;
}

/** Stores that the person with this e-mail has accepted the incentive's terms. */
export async function storeIncentiveAcceptance(email: string): Promise<void> {
  const before = await getItem(ACCEPTED);
  await setItem(ACCEPTED, before ? `${before}|${email}` : email);
  changed.tell();
}

async function readAcceptance() {
  const { email } = await readStoredProfile();
  return isAcceptedBy(email, await getItem(ACCEPTED));
}

export const isAcceptedBy = (email: string | null | undefined, accepted: string | null) =>
  Boolean(email) && Boolean(accepted?.split('|').some((entry) => entry === email));

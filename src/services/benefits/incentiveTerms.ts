import { useCallback, useState } from 'react';
import { useFocusEffect } from '@/services/navigation';
import { readStoredProfile } from '@/services/profile';
import { getItem } from '@/services/storage';

/** Whether the signed-in person has accepted the incentive's terms. Read again at each return. */
export function useIncentiveTermsAccepted(): boolean {
  const [isAccepted, setIsAccepted] = useState(false);
  useFocusEffect(
    useCallback(() => {
      readAcceptance().then(setIsAccepted, () => undefined);
    }, []),
  );
  return isAccepted;
}

async function readAcceptance() {
  const { email } = await readStoredProfile();
  return isAcceptedBy(email, await getItem('incentive_terms_accepted'));
}

/** The phone keeps the e-mail addresses of all people who have accepted in one text, joined by "|". */
export const isAcceptedBy = (email: string | null | undefined, accepted: string | null) =>
  Boolean(email) && Boolean(accepted?.split('|').some((entry) => entry === email));

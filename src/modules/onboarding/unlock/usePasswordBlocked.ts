import { useEffect, useState } from 'react';
import { isSwitchedOn } from '@/services/beneficiary';
import { lookUpProfiles } from '@/services/service-token';
import { findCpf } from '../recovery/userAdministration';

type Account = {
  /** The CPF's digits. */
  readonly document: string;
  readonly canUnlock: boolean;
};

/**
 * Whose account is blocked, and whether the person's company lets people unlock it by themselves.
 * Absent while that is being found out.
 */
export function usePasswordBlocked(typed: string): Account | undefined {
  const [account, setAccount] = useState<Account>();
  useEffect(() => {
    let isOpen = true;
    identify(typed)
      // Whoever can't be found is led to the support.
      .catch(() => ({ document: '', canUnlock: false }))
      .then((found) => isOpen && setAccount(found));
    return () => {
      isOpen = false;
    };
  }, [typed]);
  return account;
}

async function identify(typed: string): Promise<Account> {
  const identity = isEmail(typed) ? await findCpf(typed) : typed;
  if (!identity) throw new Error('Nobody has this e-mail address');
  const document = withoutSigns(identity);
  const profiles = await lookUpProfiles(document);
  return { document, canUnlock: isSwitchedOn(profiles, 'DesbloqueioContaApp') };
}

const isEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

export const withoutSigns = (text: string) =>
  text.replace(/[.,/\-_`"#!$%^&*;:{}=~()¿¡?<>@[\]]/g, '').replace(/\s{2,}/g, ' ');

import { useEffect, useState } from 'react';
import { isSwitchedOn } from '@/services/beneficiary';
import { lookUpProfiles } from '@/services/service-token';
import { findAccount } from '../recovery/userAdministration';

type Account = {
  /** The digits of the CPF. */
  readonly document: string;
  readonly canUnlock: boolean;
};

/**
 * Finds the CPF of the blocked account, and whether the person's company lets people unblock accounts
 * themselves. Undefined until the answer is there.
 */
export function usePasswordBlocked(typed: string): Account | undefined {
  const [account, setAccount] = useState<Account>();
  useEffect(() => {
    let isOpen = true;
    identify(typed)
      // If the account can't be found, the screen offers the support.
      .catch(() => ({ document: '', canUnlock: false }))
      .then((found) => isOpen && setAccount(found));
    return () => {
      isOpen = false;
    };
  }, [typed]);
  return account;
}

async function identify(typed: string): Promise<Account> {
  const identity = isEmail(typed) ? (await findAccount(typed))?.identity : typed;
  if (!identity) throw new Error('No account has this e-mail address');
  const document = withoutSigns(identity);
  const profiles = await lookUpProfiles(document);
  return { document, canUnlock: isSwitchedOn(profiles, 'DesbloqueioContaApp') };
}

const isEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

export const withoutSigns = (text: string) =>
  text.replace(/[.,/\-_`"#!$%^&*;:{}=~()¿¡?<>@[\]]/g, '').replace(/\s{2,}/g, ' ');

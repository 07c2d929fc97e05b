import type { PaymentAccount } from '@/records/refund';
import { onSessionReset } from '@/services/session-reset';

type GivenAccount = {
  readonly account: PaymentAccount;
  /** Whether the gateway has stored the account. What it answers from then on is newer. */
  readonly isStored: boolean;
};

let given: GivenAccount | undefined;

/** The bank account that the person has given last, until the gateway gives it back. */
export const givenAccount = {
  get: () => given,
  keep(account: PaymentAccount, isStored: boolean) {
    given = { account, isStored };
  },
  /** Forgets the account, unless the person has given another one meanwhile. */
  forget(last: GivenAccount) {
    if (given === last) given = undefined;
  },
};

onSessionReset(() => {
  given = undefined;
});

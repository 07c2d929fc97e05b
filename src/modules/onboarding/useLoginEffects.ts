import { useState } from 'react';
import { usePasswordRecovery } from './recovery/usePasswordRecovery';
import { useAccountCreation } from './registration/useAccountCreation';
import { useConfirmationEmail } from './unconfirmed-email/useConfirmationEmail';
import { useIdentityProfile } from './useIdentityProfile';

/** What somebody who is signed out can do with an account, the sign-in itself apart. */
export const useLoginEffects = () => {
  /** One of the operations runs; the reading of the profile has a flag of its own. */
  const [loading, setLoading] = useState(false);

  return {
    loading,
    ...useAccountCreation(setLoading),
    ...useConfirmationEmail(setLoading),
    ...usePasswordRecovery(setLoading),
    ...useIdentityProfile(),
  };
};

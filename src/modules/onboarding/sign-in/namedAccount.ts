let isNamed = false;

/**
 * Whether somebody has named an account since the last sign-in: to sign in by password, to register or to
 * recover a password. The phone's biometrics may open another person's account, so they don't start by
 * themselves then.
 */
export const hasNamedAccount = () => isNamed;

export const noteNamedAccount = () => {
  isNamed = true;
};

/** Called after each sign-in. */
export const forgetNamedAccount = () => {
  isNamed = false;
};

/** The signed-in user, as the identity service describes them. Every field may be missing. */
export type SSOProfile = {
  id?: string;
  email?: string;
  name?: string;
  profiles?: unknown;
  mobileNumber?: string;
  /** The CPF. */
  identity?: string;
};

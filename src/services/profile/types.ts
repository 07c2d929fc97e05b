/** The signed-in user as the identity service describes them; what it leaves out is absent. */
export type SSOProfile = {
  id?: string;
  email?: string;
  name?: string;
  profiles?: unknown;
  mobileNumber?: string;
  /** CPF. */
  identity?: string;
};

/** The result of a facial check. Only "APPROVED" means that the person was recognised. */
export type LivenessStatus = 'APPROVED' | 'FAILED' | 'CANCELLED';

export type CreateLivenessDto = {
  purpose: string;
  /** The CPF of the person whose face is checked. */
  document: string;
  callbackUri: string;
  flow: string;
  name: string;
};

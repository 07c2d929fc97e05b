/** How a facial check ended; only "APPROVED" lets the caller go on. */
export type LivenessStatus = 'APPROVED' | 'FAILED' | 'CANCELLED';

export type CreateLivenessDto = {
  purpose: string;
  /** CPF of the person whose face is checked. */
  document: string;
  callbackUri: string;
  flow: string;
  name: string;
};

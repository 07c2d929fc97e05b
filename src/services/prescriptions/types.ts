/** The result of the check of a picture. Missing values are unknown. */
export type PrescriptionValidationAIResult = {
  readonly statusValidationAI: boolean;
  /** Why the picture was refused, as the JSON text of {reasons: [text]}. */
  readonly reasonValidationAI?: string;
};

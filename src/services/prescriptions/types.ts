/** What came of checking a picture; what is missing stays unknown. */
export type PrescriptionValidationAIResult = {
  readonly statusValidationAI: boolean;
  /** Of a refused one: JSON of {reasons: [text]}. */
  readonly reasonValidationAI?: string;
};

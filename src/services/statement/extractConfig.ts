/** The names by which other features use the statement. */
export const extractConfig = {
  /** The root route of its stack. */
  frontEndUrl: 'extract',
  /** The company's parameter that says for how many days a prescription can be sent. */
  prescriptionSendingDeadlineInDays: 'LimiteDiasEnvioReceita',
} as const;

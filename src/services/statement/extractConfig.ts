/** The statement as other features name it. */
export const extractConfig = {
  /** Its root route. */
  frontEndUrl: 'extract',
  /** The company's parameter for the days in which a purchase's prescription may be sent. */
  prescriptionSendingDeadlineInDays: 'LimiteDiasEnvioReceita',
} as const;

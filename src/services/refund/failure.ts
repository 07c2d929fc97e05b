/** The message for failures without a known reason. */
export const REFUND_FAILURE = 'Houve um erro. Tente novamente mais tarde.';

/** Told where nothing more is known of what went wrong. */
export const REFUND_FAILURE = 'Houve um erro. Tente novamente mais tarde.';

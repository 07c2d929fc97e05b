/** The keyboard for a field that takes an e-mail address or a CPF. */
export const loginKeyboard = 'email-address';

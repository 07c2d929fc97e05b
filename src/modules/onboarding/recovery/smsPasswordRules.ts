import { passwordHasNumber, passwordHasUppercaseLetter, tooLongPassword } from '@/services/text';

/** The rules for a password that is set by SMS, in the order in which the screen shows them. */
export const smsPasswordRules = [
  {
    text: '8 caracteres',
    isMet: (password: string, confirmation: string) =>
      password.length >= 8 && confirmation.length === password.length,
  },
  {
    text: 'Incluir ao menos uma letra maiúscula',
    isMet: passwordHasUppercaseLetter,
  },
  { text: 'Incluir ao menos um número', isMet: passwordHasNumber },
  {
    text: 'Os campos devem ser iguais',
    isMet: (password: string, confirmation: string) => password !== '' && password === confirmation,
  },
] as const;

export const isSmsPasswordRight = (password: string, confirmation: string) =>
  !tooLongPassword(password) &&
  smsPasswordRules.every(({ isMet }) => isMet(password, confirmation));

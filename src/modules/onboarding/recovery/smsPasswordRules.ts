import { passwordHasNumber, passwordHasUppercaseLetter } from '@/services/text';

/** What a password has to be that is set by a code, in the order in which the screen lists it. */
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
  smsPasswordRules.every(({ isMet }) => isMet(password, confirmation));

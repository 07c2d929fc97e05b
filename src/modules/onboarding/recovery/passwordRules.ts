/*
 * Keeps the criteria for a new password as data: an entry joins a predicate to the Portuguese
 * texts about it, and `meetsCriteria` runs the same predicates, so an entry added here also
 * becomes a condition for acceptance.
 */
import {
  passwordHasLowercaseLetter,
  passwordHasNumber,
  passwordHasUppercaseLetter,
  tooLongPassword,
} from '@/services/text';

/** The rules for a new password, in the order in which the screen shows them. */
export const rules = [
  {
    text: '8 caracteres',
    // `length` counts UTF-16 units, so an emoji counts as two or more.
    isMet: (password: string) => password.length >= 8,
    met: 'Sua senha possui 8 caracteres',
    unmet: 'Sua senha não possui 8 caracteres',
  },
  {
    text: 'Incluir ao menos uma letra maiúscula',
    isMet: passwordHasUppercaseLetter,
    met: 'Sua senha possui uma letra maiúscula',
    unmet: 'Sua senha não possui uma letra maiúscula',
  },
  {
    text: 'Incluir ao menos uma letra minúscula',
    isMet: passwordHasLowercaseLetter,
    met: 'Sua senha possui uma letra minúscula',
    unmet: 'Sua senha não possui uma letra minúscula',
  },
  {
    text: 'Incluir ao menos um número',
    isMet: passwordHasNumber,
    met: 'Sua senha possui um número',
    unmet: 'Sua senha não possui um número',
  },
  {
    text: 'Incluir ao menos um caractere especial (@#%!)',
    isMet: (password: string) => /[@#%!]/.test(password),
    met: 'Sua senha inclui um caractere especial (@#%!)',
    unmet: 'Sua senha não inclui um caractere especial (@#%!)',
  },
] as const;

/**
 * Equality and the upper limit on length stand outside `rules`, so a password can meet the whole
 * list and still be refused: `Senha@12` confirmed by `Senha@1` gives false.
 */
export const meetsCriteria = (password: string, confirmation: string) =>
  password === confirmation &&
  !tooLongPassword(password) &&
  rules.every(({ isMet }) => isMet(password));

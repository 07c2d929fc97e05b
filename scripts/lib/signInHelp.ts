import { password, people } from '../../sandbox/people';

/** The people one can sign in as, each there for a situation. */
export function signInHelp(): string {
  const lines = people.map(({ cpf, name, situation }) => `  ${cpf}  ${name}: ${situation}`);
  return [`Sign in with a CPF and the password ${password}:`, ...lines].join('\n');
}

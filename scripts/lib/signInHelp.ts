import { companies } from '../../sandbox/data/companies';
import { password, people } from '../../sandbox/data/people';

/** A list of the people you can sign in as or register. Each of them is there for a situation. */
export function signInHelp(): string {
  const lines = people(companies()).map(({ cpf, name, situation }) => {
    const written = cpf.replace(/(\d{3})(\d{3})(\d{3})(\d{2})/, '$1.$2.$3-$4');
    return `  ${written}  ${name}: ${situation}`;
  });
  return [`Sign in with a CPF and the password ${password}:`, ...lines].join('\n');
}

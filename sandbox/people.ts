import { companies } from './data/companies';
import { people as everybody, password } from './data/people';

/** Whom one can sign in as, or register, in a fresh sandbox; all with the same password. */
export const people = everybody(companies()).map(({ cpf, email, name, situation }) => ({
  cpf: cpf.replace(/(\d{3})(\d{3})(\d{3})(\d{2})/, '$1.$2.$3-$4'),
  email,
  name,
  situation,
}));

export { password };

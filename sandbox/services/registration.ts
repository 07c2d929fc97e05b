/*
 * Gives a person without an account an unconfirmed one. `register` finishes its checks before it
 * changes the person, so a refusal leaves the data as it was.
 */
import { account as newAccount, type Person } from '../data/people';
import { GatewayError } from '../graphql';
import type { World } from '../world';
import { isEmail, type Registered } from './accounts';

export interface Registration {
  name: string;
  email: string;
  /** Digits without the country code. */
  phoneNumber?: string | null;
}

/** Creates an account that has to be confirmed. Refuses an e-mail or phone number of another account. */
export function register(world: World, person: Person, registration: Registration): Registered {
  const { name, email, phoneNumber } = registration;
  if (person.account) {
    throw new GatewayError('Identity already in use', { extensions: { category: 'user' } });
  }
  if (phoneNumber && !/^\d{10,11}$/.test(phoneNumber)) {
    throw refused({ phoneNumber: ['The phone number is invalid.'] });
  }

  // Phones are compared and stored with the country code: `11987654321` becomes `+5511987654321`.
  // Without a number, the person's present phone is kept and checked too.
  const phone = phoneNumber ? `+55${phoneNumber}` : person.phone;
  // People without an account don't block a phone number. `person` has none at this point, so it
  // can't collide with itself.
  const others = world.people.filter((other) => other.account);
  const taken = {
    ...(others.some((other) => other.phone === phone) && {
      phoneNumber: ['The phone number has already been taken.'],
    }),
    ...((!isEmail(email) || emailTaken(world, email)) && {
      email: ['The email is invalid or has already been taken.'],
    }),
  };
  // Both fields have been checked by now, so one answer can report both.
  if (Object.keys(taken).length > 0) throw refused(taken);

  // With three accounts present, the new one is made from 104.
  const account = { ...newAccount(others.length + 101), status: 'UNCONFIRMED' as const };
  // Changes `person` itself and returns the same object.
  return Object.assign(person, { name, email, phone, account });
}

export const emailTaken = (world: World, email: string): boolean =>
  world.people.some(
    (other) => other.account && other.email.toLowerCase() === email.trim().toLowerCase(),
  );

const refused = (validation: Record<string, string[]>): GatewayError =>
  new GatewayError('validation', { extensions: { category: 'validation', validation } });

/*
 * Confirms e-mail addresses by a link. `sendConfirmation` writes the link into the log, and
 * opening it turns a pending address into the person's e-mail and activates an unconfirmed
 * account. The resend route writes the link again for an account that is still unconfirmed.
 */
import { HttpError, type Route } from '../router';
import type { World } from '../world';
import { findAccount, type Registered } from './accounts';
import { escapeHtml, page } from './page';

/** The identity provider's website: its start page, and the confirmation of e-mail addresses. */
export const ssoRoutes: Route[] = [
  {
    method: 'GET',
    path: '/sso',
    handle: () => page('Identidade', '<h1>Identidade</h1><p>O serviço de identidade responde.</p>'),
  },
  {
    method: 'GET',
    path: '/sso/email/resend',
    handle({ query }, world) {
      const person = findAccount(world, query.get('login') ?? '');
      // An unknown login has no status either, so it ends in the same 404.
      if (person?.account.status !== 'UNCONFIRMED') {
        throw new HttpError(404, 'No account waits for a confirmation under this login');
      }
      sendConfirmation(world, person);
      return { body: { message: 'E-mail enviado' } };
    },
  },
  {
    method: 'GET',
    path: '/sso/email/confirm',
    handle({ query }, world) {
      const person = findByAnyEmail(world, query.get('login') ?? '');
      if (!person) throw new HttpError(404, 'Nothing to confirm under this login');
      const { account } = person;
      // The pending address has to be taken over before it is cleared. Opening the link again
      // still finds the person, now by `email`, and changes nothing.
      person.email = account.pendingEmail ?? person.email;
      account.pendingEmail = undefined;
      // Other statuses stay as they are when a new address is confirmed.
      if (account.status === 'UNCONFIRMED') account.status = 'ACTIVE';
      return page(
        'E-mail confirmado',
        `<h1>E-mail confirmado</h1>
<p>${escapeHtml(person.email)} já pode entrar no aplicativo.</p>`,
      );
    },
  },
];

/** Writes the message with the confirmation link into the log, since there is no real mailbox. */
export function sendConfirmation(world: World, { email, account }: Registered): void {
  // A pending address is the one to confirm, so it gets the message instead of the current one.
  const to = account.pendingEmail ?? email;
  const link = `${world.origin}/sso/email/confirm?login=${encodeURIComponent(to)}`;
  world.log.record('mail', { to, subject: 'Confirme seu e-mail', link });
}

/**
 * The link can hold the current or the pending address, so both are searched, by exact comparison.
 */
const findByAnyEmail = (world: World, email: string): Registered | undefined =>
  world.people.find(
    (person): person is Registered =>
      person.account !== undefined && [person.email, person.account.pendingEmail].includes(email),
  );

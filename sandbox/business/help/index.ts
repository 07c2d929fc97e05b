/*
 * Gives the motives for contacting the help desk, and takes invitations and tickets. Both kinds of
 * message are only checked and then recorded in the world's log, as 'mail' or 'ticket'. A ticket
 * must name a motive from the same list that the app is given.
 */
import { type Fields, GatewayError } from '../../graphql';
import { isEmail } from '../../services/accounts';
import type { Domain } from '../domain';

const motives = [
  { id: '1', description: 'Dúvidas sobre o benefício' },
  { id: '2', description: 'Problemas com o cartão' },
  { id: '3', description: 'Reembolso' },
  { id: '4', description: 'Outros assuntos' },
];

/** Invites dependents and takes messages to the help desk. */
const fields: Fields = {
  Myprofile_motives: () => motives,

  Myprofile_sendInvitation(
    { name, emailAdress, subject }: { name: string; emailAdress: string; subject: string },
    { world },
  ) {
    // Checked before recording, so a refused address leaves no entry in the log.
    if (!isEmail(emailAdress)) throw new GatewayError('emailAdress must be an email');
    world.log.record('mail', { to: emailAdress, name, subject });
    return { code: '200', message: 'Convite enviado', status: 'success' };
  },

  Myprofile_createTicket(
    { newTicket }: { newTicket?: { message?: string | null; motiveId?: string | null } | null },
    { world },
  ) {
    // An empty message counts as missing. Without a `motiveId` no motive matches, so that is
    // refused too.
    if (!newTicket?.message || !motives.some(({ id }) => id === newTicket.motiveId)) {
      throw new GatewayError('The ticket needs a message and a known motive', { statusCode: 400 });
    }
    world.log.record('ticket', newTicket);
    return { code: '200', message: 'Chamado criado', status: 'success' };
  },
};

export const help: Domain = { fields };

/*
 * Lists the discount programmes and looks up the registrations of a CPF, which are the same ones
 * that the programme's website adds to. Both fields are also named in forTheAppAlone, and a new
 * field joins that list by itself.
 */
import { type Fields, GatewayError } from '../../graphql';
import { digits } from '../../services/accounts';
import type { Domain } from '../domain';
import { programs as all, registrationsOf } from './data';
import { registrationSite } from './site';

/** The industry's discount programmes and people's registrations. */
const fields: Fields = {
  WsAcesso_getAllPrograms({ origin }: { origin?: string | null }) {
    if (!origin) throw new GatewayError('origin is required', { statusCode: 400 });
    return all;
  },

  WsAcesso_consultPatientAllPrograms({ args }: { args?: { cpf: string } | null }, { world }) {
    const cpf = digits(args?.cpf ?? '');
    if (cpf.length !== 11) throw new GatewayError('cpf must have 11 digits', { statusCode: 400 });
    // A CPF that belongs to nobody in the world is no error: nome is null, and products holds
    // whatever was registered for it.
    const nome = world.people.find((person) => person.cpf === cpf)?.name ?? null;
    return { cpf, nome, products: registrationsOf(world).get(cpf) ?? [] };
  },
};

export const programs: Domain = {
  fields,
  forTheAppAlone: Object.keys(fields),
  routes: registrationSite,
};

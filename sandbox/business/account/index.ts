/*
 * Answers the sign-in operations and registers people whom the sandbox world already knows. The
 * token fields pass the credentials to the account services and shape the result for the gateway.
 * Registration checks the person and the enrollment here before it hands over to `register` and
 * then to `sendConfirmation`.
 */
import type { Company } from '../../data/companies';
import { type Fields, GatewayError } from '../../graphql';
import { issueTokens, renewTokens, sessionToken, signIn } from '../../services/accounts';
import { type Registration, register } from '../../services/registration';
import { sendConfirmation } from '../../services/sso';
import type { Domain } from '../domain';

/** Sign-in and registration. */
const fields: Fields = {
  // Missing or null input becomes empty text, so `signIn` gets strings in every case.
  SSO_OAUTH_createToken: (
    { input }: { input?: { username?: string | null; password?: string | null } | null },
    { world },
  ) => issueTokens(signIn(world, input?.username ?? '', input?.password ?? '')),

  SSO_OAUTH_refreshToken: (
    { input }: { input?: { refresh_token?: string | null } | null },
    { world },
  ) => renewTokens(world, input?.refresh_token),

  createToken: ({ login, password }: { login: string; password: string }, { world }) => ({
    token: sessionToken(signIn(world, login, password)),
    allowedServices: ['beneficiary'],
  }),

  createProfiledUser(
    registration: Registration & { identity: string; enrollment?: string | null },
    { world },
  ) {
    const { identity, enrollment } = registration;
    const person = world.people.find(({ cpf }) => cpf === identity);
    // A person without profiles is refused with the same error as an unknown CPF. Both checks run
    // before `register`, so a refused request creates no account.
    if (!person || person.profiles.length === 0) {
      throw new GatewayError('[validateUserPlugin - Mesh] Usuário não encontrado', {}, 400);
    }
    // One enrollment is sent for all profiles. If two of the person's companies ask for it, both
    // must list that same number.
    for (const { company } of person.profiles) {
      if (asksEnrollment(company) && !company.enrollments.includes(enrollment ?? '')) {
        throw new GatewayError('Matricula inválida', {}, 400);
      }
    }

    const registered = register(world, person, registration);
    sendConfirmation(world, registered);
    const { account, name, email, phone } = registered;
    return {
      id: account.id,
      uuid: account.uuid,
      email,
      enrollment,
      status: account.status,
      name,
      identity,
      mobileNumber: phone,
    };
  },
};

export const account: Domain = {
  fields,
  open: ['SSO_OAUTH_createToken', 'SSO_OAUTH_refreshToken', 'createToken', 'createProfiledUser'],
};

/**
 * The parameter's value is text and must be exactly "true"; a missing parameter means that no
 * enrollment is asked.
 */
const asksEnrollment = ({ parameters }: Company): boolean =>
  parameters.some(
    ({ name, value }) => name === 'ValidarMatriculaAppPortalBeneficiario' && value === 'true',
  );

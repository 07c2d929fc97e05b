/*
 * Answers the GraphQL fields for accounts: profile, registration, e-mail and password changes, and
 * password recovery. A request first passes `authenticate`, whose claims lead `me` to the
 * signed-in person; the fields in `open` get empty claims and find the person by what the sender
 * gives. Changes are made directly on the people in `world`, so later requests see them. Mails and
 * text messages that are recorded here go only to the log. Recovery by phone takes three calls in
 * order: send the code, trade it for a token, then set the password with that token.
 */
import { type Context, type Fields, GatewayError, gateway } from '../graphql';
import type { Route } from '../router';
import {
  authorize,
  digits,
  findAccount,
  isEmail,
  type Registered,
  signedIn,
} from '../services/accounts';
import { emailTaken, type Registration, register } from '../services/registration';
import { sendConfirmation } from '../services/sso';
import { checkToken, issueToken } from '../tokens';
import type { World } from '../world';

/** Fields that need no session, for people who can't sign in. */
const open = [
  'changeUnconfirmedEmail',
  'userDataByIdentity',
  'createUser',
  'sendPasswordRecoveryInstructions',
  'sendSmsVerificationCode',
  'resetPasswordTokenBySms',
  'resetPassword',
];

/**
 * The same code for everybody, so the answer to `resetPasswordTokenBySms` is known without reading
 * the log.
 */
const smsCode = 123456;

const fields: Fields = {
  profile: (_: unknown, context) => profile(me(context)),

  userDataByIdentity({ identity }: { identity: string }, { world }) {
    const person = findAccount(world, digits(identity));
    // An unknown person gives null here, not an error as in the recovery fields.
    if (!person) return null;
    refuseBlocked(person);
    const { account, phone, email, name } = person;
    return { id: account.id, mobileNumber: phone, email, userName: name };
  },

  changePassword(
    { currentPassword, newPassword }: { currentPassword: string; newPassword: string },
    context,
  ) {
    const person = me(context);
    // Must come before the assignment: it throws on a wrong password, and the old one then stays.
    checkPassword(person, currentPassword);
    person.account.password = newPassword;
    return true;
  },

  changeEmail({ newEmail, password }: { newEmail: string; password: string }, context) {
    const person = me(context);
    checkPassword(person, password);
    return changeEmail(context.world, person, newEmail);
  },

  changeUnconfirmedEmail(
    { newEmail, oldEmail, password }: { newEmail: string; oldEmail: string; password: string },
    { world },
  ) {
    const person = findAccount(world, oldEmail);
    // An unknown address and an account in any other state get the same error. The `statusCode` is
    // only a member of the error; without a third argument to `GatewayError` the HTTP status stays
    // 200.
    if (person?.account.status !== 'UNCONFIRMED') {
      throw new GatewayError('Usuário não encontrado', { statusCode: 404 });
    }
    checkPassword(person, password);
    return changeEmail(world, person, newEmail);
  },

  updateProfile(
    { newName, newMobileNumber }: { newName?: string | null; newMobileNumber?: string | null },
    context,
  ) {
    const person = me(context);
    // Null and a missing value both mean "leave as it is", while a name of blanks is refused.
    if (newName != null) {
      if (!newName.trim()) throw new GatewayError('O nome é obrigatório');
      person.name = newName;
    }
    if (newMobileNumber != null) {
      // Drops the country code only if exactly 11 digits follow it. 5511987654321 becomes
      // 11987654321 and is stored as +5511987654321, but 55987654321 keeps its leading 55, which
      // is then the area code, as only 9 digits follow.
      const phone = digits(newMobileNumber).replace(/^55(?=\d{11}$)/, '');
      if (phone.length !== 11) throw new GatewayError('Número de telefone inválido');
      person.phone = `+55${phone}`;
    }
    return profile(person);
  },

  createUser(data: Registration & { identity: string; password: string }, { world }) {
    // Only people who already exist in the world can register; the `cpf` decides who it is, not
    // the e-mail.
    const person = world.people.find(({ cpf }) => cpf === digits(data.identity));
    if (!person) throw new GatewayError('Usuário não encontrado');
    const registered = register(world, person, data);
    // The password is put on the account of the person that `register` returns, since somebody who
    // is not registered has no account before that call.
    registered.account.password = data.password;
    sendConfirmation(world, registered);
    return { ...profile(registered), uuid: registered.account.uuid };
  },

  sendPasswordRecoveryInstructions({ user }: { user: string }, { world }) {
    // `user` can be whatever `findAccount` accepts, or else the account's id or uuid. The id is
    // compared as text because `user` is a text.
    const person =
      findAccount(world, user) ??
      world.people.find(
        (one): one is Registered =>
          one.account !== undefined && [String(one.account.id), one.account.uuid].includes(user),
      );
    if (!person) throw new GatewayError('Usuário não encontrado');
    refuseBlocked(person);
    world.log.record('mail', { to: person.email, subject: 'Recuperação de senha' });
    return true;
  },

  sendSmsVerificationCode({ mobileNumber }: { mobileNumber: string }, { world }) {
    const { phone } = findByPhone(world, mobileNumber);
    world.log.record('sms', { to: phone, text: `Seu código é ${smsCode}` });
    return { message: 'Código enviado', status: 'success' };
  },

  resetPasswordTokenBySms(
    { mobileNumber, verificationCode }: { mobileNumber: string; verificationCode: number },
    { world },
  ) {
    const { email, account } = findByPhone(world, mobileNumber);
    if (verificationCode !== smsCode) throw new GatewayError('Código inválido');
    // The token carries the uuid of the account, which ties it to one person; `resetPassword`
    // compares it.
    return { email, token: issueToken('recovery', { uuid: account.uuid }, 600) };
  },

  resetPassword(
    { email, token, password }: { email: string; token: string; password: string },
    { world },
  ) {
    const person = findAccount(world, email);
    const check = checkToken('recovery', token);
    // The token must pass the check for the "recovery" use and belong to the same account as the
    // e-mail. All failures give one message, so the sender can't tell which part was wrong.
    if (!person || !('claims' in check) || check.claims.uuid !== person.account.uuid) {
      throw new GatewayError('Token inválido');
    }
    // Failed attempts start again from 0 together with the new password.
    Object.assign(person.account, { password, failedAttempts: 0 });
    return { createdAt: new Date().toISOString() };
  },
};

export const identityRoutes: Route[] = [
  gateway({
    path: '/identity/graphql',
    schema: 'identity',
    fields,
    // One field outside `open` is enough to require a session for the whole request, even if it
    // also asks for open ones.
    authenticate: (request, asked) =>
      asked.every((field) => open.includes(field)) ? {} : authorize(request, 'session'),
  }),
];

const me = ({ world, claims }: Context): Registered => signedIn(world, claims);

const profile = ({ account, email, name, cpf, phone }: Registered) => ({
  id: account.id,
  email,
  status: account.status,
  type: 'PERSON',
  name,
  identity: cpf,
  mobileNumber: phone,
});

/** Sends a confirmation to the new address. The old one is valid until then. */
function changeEmail(world: World, person: Registered, newEmail: string) {
  if (!isEmail(newEmail)) throw new GatewayError('E-mail inválido');
  if (emailTaken(world, newEmail)) throw new GatewayError('Este e-mail já está sendo usado');
  // `sendConfirmation` receives only the person, so the new address has to be stored before the
  // call. Both checks come earlier, so a refused address leaves the account unchanged.
  person.account.pendingEmail = newEmail;
  sendConfirmation(world, person);
  return { email: person.email, pendingEmail: newEmail };
}

function checkPassword({ account }: Registered, password: string): void {
  if (account.password !== password) throw new GatewayError('Senha incorreta');
}

function refuseBlocked({ account }: Registered): void {
  // Any status but "BLOCKED" passes. The error code travels in the error's `extensions`, beside
  // the message.
  if (account.status !== 'BLOCKED') return;
  throw new GatewayError('Seu acesso foi bloqueado', {
    extensions: { category: { errorCode: 2 } },
  });
}

function findByPhone(world: World, number: string): Registered {
  // Compares the last 11 digits, so +5511987654321 and 11987654321 find the same person. People
  // without an account are passed over.
  const person = world.people.find(
    (one): one is Registered =>
      one.account !== undefined && digits(one.phone).endsWith(digits(number).slice(-11)),
  );
  if (!person) throw new GatewayError('Usuário não encontrado');
  return person;
}

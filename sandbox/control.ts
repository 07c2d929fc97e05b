/*
 * Offers the routes that steer a running sandbox: they prepare answers, change people, companies
 * and settings, send push messages and set the state of the simulated device. Each control pairs a
 * schema with a function that receives the input and changes the world directly. Where something
 * has to react at once, the function first stores the new state and then emits an event, so that
 * listeners find it in place. Input that names something unknown ends in an HttpError with status
 * 400.
 */
import { randomUUID } from 'node:crypto';
import { array, boolean, mixed, number, string } from 'yup';
import type { PushMessage } from '../src/platform/push-messaging/types';
import type { SimulatedDeviceState } from '../src/platform/simulated-device/types';
import { parameter } from './data/companies';
import type { Person } from './data/people';
import { HttpError, type Route } from './router';
import { digits } from './services/accounts';
import { purposeIds } from './services/consent';
import { anything, control, given, numbers, strict, texts, textsOrNull } from './steering';

/** The requests with which tests and developers control a sandbox and read what the app did. */
export const controlRoutes: Route[] = [
  {
    method: 'GET',
    path: '/control/log',
    internal: true,
    handle: (_, { log }) => ({ body: log.entries }),
  },

  control('reset', strict({}), (_, world) => world.reset()),

  control(
    'answer',
    strict({
      operation: string().min(1),
      path: string().matches(/^\//, 'path must begin with /'),
      skip: number().integer().min(0),
      times: number().integer().min(1),
      delay: number().min(0),
      hold: string().min(1),
      status: number().integer().min(200).max(599),
      errors: array().of(anything().required()),
      data: mixed().nullable(),
      failing: array().of(string().required()).min(1),
      drop: boolean(),
    }),
    ({ skip = 0, times = 1, delay = 0, drop = false, ...answer }, world) => {
      // Both sides are equal when neither or both are given, so exactly one of the two passes.
      if ((answer.operation === undefined) === (answer.path === undefined)) {
        throw new HttpError(400, 'Name either an operation or a path');
      }
      // One key is the operation or path itself, so a single key means that the answer would
      // change nothing. `delay` and `drop` were taken out with their defaults and need their own
      // check.
      if (Object.keys(given(answer)).length === 1 && delay === 0 && !drop) {
        throw new HttpError(400, 'Give it a delay, hold, status, errors, data, failing or drop');
      }
      // The hold begins before the answer is queued, so it exists when a request meets that
      // answer. It lasts until let-go names it.
      if (answer.hold) world.holds.begin(answer.hold);
      world.answers.push({ ...answer, skip, times, delay, drop });
    },
  ),

  control('let-go', strict({ hold: string().required() }), ({ hold }, { holds }) =>
    holds.end(hold),
  ),

  control<Record<string, unknown>>('config', anything().required(), (changes, world) => {
    for (const [key, value] of Object.entries(changes)) {
      // Only existing keys can change. Object.hasOwn also refuses inherited names such as
      // toString.
      if (!Object.hasOwn(world.config, key)) {
        throw new HttpError(400, `${key} is no key of the remote configuration`);
      }
      // Values are kept as text: true becomes 'true' and an object becomes its JSON, while a
      // string stays as it is, without added quotes.
      world.config[key] = typeof value === 'string' ? value : JSON.stringify(value);
    }
  }),

  control(
    'person',
    strict({
      cpf: string().required(),
      name: string(),
      email: string(),
      phone: string(),
      password: string(),
      status: string().oneOf(['ACTIVE', 'UNCONFIRMED', 'BLOCKED'] as const),
      failedAttempts: number().integer(),
      facematch: number().integer(),
      sessionSeconds: number().integer(),
      claims: anything(),
      consents: array().of(string().required().oneOf(purposeIds)),
      /** The id of the company whose `parameters` change. By default those of all the person's companies. */
      company: string(),
      parameters: textsOrNull(),
      balances: numbers(),
    }),
    ({ cpf, name, email, phone, consents, company, parameters, balances, ...account }, world) => {
      // The CPF passes through `digits` before it is compared with the stored one.
      const person = world.people.find((one) => one.cpf === digits(cpf));
      if (!person) throw new HttpError(400, `Nobody has the CPF ${cpf}`);
      // This must come before the consents, which are filed under the person's email: if both
      // change in one request, the consents belong under the new address.
      Object.assign(person, given({ name, email, phone }));
      // Replaces the whole set, so a purpose that isn't listed is no longer consented to. An empty
      // list removes all.
      if (consents) world.consents.set(person.email.toLowerCase(), new Set(consents));
      if (parameters) changeParameters(person, parameters, company);
      if (balances) changeBalances(person, balances);
      // What is left after the named fields, such as the password and status, belongs to the
      // account.
      const changes = given(account);
      // Returning here lets a person without an account still have a name, consents or balances
      // changed.
      if (Object.keys(changes).length === 0) return;
      if (!person.account) throw new HttpError(400, `${person.name} has no account yet`);
      Object.assign(person.account, changes);
    },
  ),

  control(
    'push',
    strict({
      message: strict({
        uuid: string(),
        messageId: string(),
        notification: strict({ title: string(), body: string() }),
        data: texts(),
      }).required(),
      when: string().oneOf(['foreground', 'background', 'opens'] as const),
    }),
    ({ message: { messageId = randomUUID(), ...rest }, when = 'foreground' }, world) => {
      const { events, waiting } = world;
      // A message without an id gets a random one.
      const message: PushMessage = { messageId, ...rest };
      // A foreground message is handed over at once and not stored. An opening message has a
      // single slot, so a later one replaces it. Background messages queue up.
      if (when === 'foreground') events.emit('push', message);
      else if (when === 'opens') waiting.opening = message;
      else {
        waiting.background.push(message);
        // The event carries no message, so listeners have to look in the queue, which is why the
        // message is added first.
        events.emit('background');
      }
    },
  ),

  control(
    'liveness',
    strict({
      result: string().oneOf(['approved', 'failed', 'silent'] as const),
      by: string().oneOf(['socket', 'poll'] as const),
    }),
    (plan, world) => void Object.assign(world.liveness, given(plan)),
  ),

  control(
    'device',
    strict({
      online: boolean(),
      airplaneMode: boolean(),
      biometrics: string().oneOf(['pass', 'refuse', 'none'] as const),
      captcha: string().oneOf(['token', 'expired', 'error', 'closed'] as const),
      screenReader: boolean(),
      endsPages: boolean(),
      permissions: string().oneOf(['grant', 'deny'] as const),
      picture: string().nullable(),
      document: string().nullable(),
      code: string(),
      position: strict({
        latitude: number().required(),
        longitude: number().required(),
      }).nullable(),
      schemes: array().of(string().required()),
      press: string().oneOf(['back'] as const),
      stored: textsOrNull(),
    }),
    ({ stored, press, ...state }, world) => {
      // `stored` and `press` were taken out above, because they are not part of the device state.
      const changes: Partial<SimulatedDeviceState> = given(state);
      Object.assign(world.device, changes);
      // Merges into what is already waiting, so keys that aren't named stay. Without `stored` this
      // does nothing.
      Object.assign(world.waiting.stored, stored);
      if (stored) world.events.emit('stored');
      // Sent only if the state was given something, so a mere press doesn't announce a change of
      // the device.
      if (Object.keys(changes).length > 0) world.events.emit('device');
      if (press) world.events.emit('press', press);
    },
  ),
];

/** Changes the parameters of companies. Null removes a parameter. */
function changeParameters(
  { name: person, profiles }: Person,
  changes: Record<string, string | null>,
  only: string | undefined,
): void {
  // Without `only`, all companies of the person are taken.
  const employers = profiles
    .map(({ company }) => company)
    .filter(({ id }) => only === undefined || id === only);
  if (employers.length === 0) throw new HttpError(400, `${person} has no company ${only ?? ''}`);
  // Two profiles can have the same company, and the Set keeps it from being handled twice. The
  // company object itself changes, so the change also holds for other people who share it.
  for (const company of new Set(employers)) {
    // Named parameters are first removed and then added at the end with their new values. With a:
    // '1' and b: null, a is replaced, b is gone and the others stay.
    company.parameters = [
      ...company.parameters.filter(({ name }) => !(name in changes)),
      ...Object.entries(changes).flatMap(([name, value]) =>
        value === null ? [] : [parameter(name, value)],
      ),
    ];
  }
}

function changeBalances({ name, wallet }: Person, changes: Record<string, number>): void {
  for (const [benefit, balance] of Object.entries(changes)) {
    // A person without a wallet ends in the same error as one who lacks this benefit.
    const account = wallet?.balanceAccountGroup.balanceAccountList.find(
      ({ benefitType }) => benefitType === benefit,
    );
    if (!account) throw new HttpError(400, `${name} has no balance ${benefit}`);
    // Changes the account inside the wallet, so the next query for the balances shows it.
    account.balance = balance;
  }
}

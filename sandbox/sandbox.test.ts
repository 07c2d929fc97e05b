/*
 * Tests the sandbox from outside, over HTTP and a socket, as an app would use it. One sandbox
 * serves the whole run and is reset before each test. The helpers build on one another: `send`
 * does the request, `ask` adds a GraphQL document and a token, `business` picks the gateway, and
 * `signIn` and `sessionOf` get tokens from it. Tests steer the services through `/control/...` and
 * read back what happened from its log. The last two tests need no server and work on a `World` of
 * their own.
 */
import { createHash } from 'node:crypto';
import { io } from 'socket.io-client';
import { addPrescription, archiveOf } from './business/prescriptions/data';
import { storedFile } from './firebase';
import { type Sandbox, startSandbox } from './server';
import { sandboxSettings } from './settings';
import { createWorld } from './world';

/**
 * Assigned in `beforeAll`, so it may be read only inside hooks and tests. The body of a `describe`
 * and the tables of `test.each` are evaluated earlier, when it is still undefined.
 */
let sandbox: Sandbox;
/**
 * The CPF has its mask on purpose of the lookup: `digits` turns it into 52998224725, the number
 * that the test for a CPF in use sends.
 */
const ana = { username: '529.982.247-25', password: 'Senha123' };

// Port 0 lets the system choose a free port, so a run can't collide with a sandbox that is already
// open.
beforeAll(async () => {
  sandbox = await startSandbox({ port: 0 });
});
afterAll(() => sandbox.close());
// Jest waits for the returned promise, so the reset is done before a test begins. The tests depend
// on it: the first one leaves Ana's account blocked, and later ones sign in with it.
beforeEach(() => control('reset'));

/**
 * A function rather than a constant, because the origin is known only once the sandbox listens.
 */
const settings = () => sandboxSettings(sandbox.origin);

/**
 * The body decides the method: without one it is a GET, and with any other value, even `{}`, a
 * POST with JSON. A refusal such as 401 is returned like a success; only a broken connection
 * rejects.
 */
async function send(url: string, body?: unknown, headers: Record<string, string> = {}) {
  const answer = await fetch(url, {
    method: body === undefined ? 'GET' : 'POST',
    headers: { ...(body !== undefined && { 'Content-Type': 'application/json' }), ...headers },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  // Read as text first, because the sandbox labels a reply without a body, such as a 204, as JSON
  // too, and parsing that would throw.
  const text = await answer.text();
  const isJson = answer.headers.get('content-type')?.includes('json') && text;
  return { status: answer.status, body: isJson ? JSON.parse(text) : text };
}

/**
 * The default body makes this a POST even when there is nothing to say, as for `reset`.
 */
const control = (what: string, body: unknown = {}) =>
  send(`${sandbox.origin}/control/${what}`, body);

/**
 * The endpoint returns entries of all kinds together, so the choice is made here. The order of the
 * log is kept, and some tests rely on positions in it.
 */
const log = async (kind: string) =>
  (await send(`${sandbox.origin}/control/log`)).body.filter(
    (entry: { kind: string }) => entry.kind === kind,
  );

const ask = (gateway: string, query: string, variables = {}, token = '') =>
  send(gateway, { query, variables }, { authorization: token && `Bearer ${token}` });

const business = (query: string, variables = {}, token = '') =>
  ask(settings().APIS_SSO_TAVELMIRA_API, query, variables, token);

/**
 * Returns the whole answer instead of the tokens, so that a test can look into a refusal as well.
 */
const signIn = (input: { username: string; password: string }) =>
  business(
    `mutation ($input: SSO_OAUTH_mutationInput_createToken_input_Input) {
      SSO_OAUTH_createToken(input: $input) { access_token refresh_token }
    }`,
    { input },
  );

/**
 * For sign-ins that must succeed: after a refusal there is no token to read, and the property
 * access throws and fails the test.
 */
const sessionOf = async (person: typeof ana): Promise<string> =>
  (await signIn(person)).body.data.SSO_OAUTH_createToken.access_token;

/**
 * Picks the three parts that `refusedSignIn` in accounts.ts nests in the error. The first two are
 * texts, not numbers, and are undefined for refusals that don't count attempts.
 */
const refusal = (answer: Awaited<ReturnType<typeof signIn>>) => {
  const { headers, body } = answer.body.errors[0].extensions.response;
  return [headers.errorcode, headers.attempt, body['user error']];
};

/**
 * Gets a token for the app itself, with the client's id and secret instead of a person's password.
 */
async function serviceToken(): Promise<string> {
  const { API_SSO_CREATE_TOKEN, FIREBASE_SSO_CLIENT_ID, FIREBASE_SSO_CLIENT_SECRET } = settings();
  const answer = await send(API_SSO_CREATE_TOKEN, {
    grant_type: 'client_credentials',
    client_id: FIREBASE_SSO_CLIENT_ID,
    client_secret: FIREBASE_SSO_CLIENT_SECRET,
  });
  return answer.body.access_token;
}

/**
 * `$identity` is optional: a service token has to say whose profiles it wants, while a session can
 * leave it out, as the log test does.
 */
const profiles = `query Beneficiary_profilesByIdentity($identity: String) {
  Beneficiary_profilesByIdentity(identity: $identity) { id company { group { id } } }
}`;

// The counter runs 1, back to 0, then 1, 2, 3. Without the sign-in in between, the second wrong
// password would already be attempt 2 and the third would block.
test('three wrong passwords block an account, a right one in between starts anew', async () => {
  const wrong = { ...ana, password: 'errada' };
  expect(refusal(await signIn(wrong))).toEqual(['1', '1', 'Usuário ou senha inválida']);
  // Uses the e-mail address in mixed case, which shows that both kinds of login lead to the same
  // account and that case doesn't matter.
  await sessionOf({ username: 'Ana.Moreira@example.com', password: 'Senha123' });
  expect(refusal(await signIn(wrong))).toEqual(['1', '1', 'Usuário ou senha inválida']);
  expect(refusal(await signIn(wrong))).toEqual(['1', '2', 'Usuário ou senha inválida']);
  expect(refusal(await signIn(wrong))).toEqual(['2', '3', 'Usuário ou senha inválida']);
  // Even the right password is refused now, since `signIn` looks at the status before the
  // password. This refusal has no headers, hence the two undefined values.
  expect(refusal(await signIn(ana))).toEqual([undefined, undefined, 'Seu acesso foi bloqueado']);
});

test('each token opens only what it is for, and only while it lasts', async () => {
  const { access_token: session, refresh_token: refresh } = (await signIn(ana)).body.data
    .SSO_OAUTH_createToken;
  const service = await serviceToken();
  const wallet = '{ VornaWallet_balanceAccountGroups { id } }';
  const user = '{ users(filter: { email: "Ana.Moreira@example.com" }) { total } }';
  // The CPF of somebody other than Ana. A service token may ask for it, but her session may not,
  // as the 403 below shows.
  const identity = { identity: '31415926590' };

  expect((await business(wallet, {}, session)).body.data).toBeTruthy();
  expect((await business(profiles, identity, service)).body.data).toBeTruthy();
  expect((await ask(settings().API_SSO_MASTER, user, {}, service)).body.data.users.total).toBe(1);

  // In turn: no token, a token for renewing only, the app's token for a person's wallet, and a
  // session token altered by one added character.
  for (const [token, status] of [
    ['', 401],
    [refresh, 401],
    [service, 401],
    [`${session}x`, 401],
  ]) {
    expect((await business(wallet, {}, token)).status).toBe(status);
  }
  // The reverse direction: the gateway that took the service token above refuses a person's
  // session.
  expect((await ask(settings().API_SSO_MASTER, user, {}, session)).status).toBe(401);
  // The token itself is accepted here, unlike in the 401 cases; what is refused is the foreign
  // identity. The code therefore stands in the error and not in the HTTP status.
  expect((await business(profiles, identity, session)).body.errors[0].statusCode).toBe(403);

  // A lifetime of -1 second makes a token that has expired when it is issued, so no waiting is
  // needed. It applies to tokens made from now on, which is why Ana signs in again.
  await control('person', { cpf: ana.username, sessionSeconds: -1 });
  const expired = await business(wallet, {}, await sessionOf(ana));
  expect([expired.status, expired.body.errors[0].message]).toEqual([401, 'jwt expired']);

  // Sends the same refresh token, from the first sign-in, at each call. It still works after the
  // change above because its lifetime is `refreshSeconds` and not `sessionSeconds`.
  const renew = () =>
    business(
      `mutation ($input: SSO_OAUTH_mutationInput_refreshToken_input_Input) {
        SSO_OAUTH_refreshToken(input: $input) { access_token }
      }`,
      { input: { refresh_token: refresh } },
    );
  expect((await renew()).body.data.SSO_OAUTH_refreshToken.access_token).toBeTruthy();
  // The first renewal put the token's `jti` into `usedTokens`, so the second one is refused.
  expect((await renew()).body.errors).toHaveLength(1);
});

test.each([
  ['an unknown field', '{ VornaWallet_retrieveCard { color } }', {}],
  ['a wrong variable', profiles, { identity: 5 }],
  ['a syntax error', '{ version {', {}],
])('a document with %s is refused', async (_, query, variables) => {
  // Sent with a valid session, so the 400 can only come from the document or its variables and not
  // from a missing sign-in.
  const { status, body } = await business(query, variables, await sessionOf(ana));
  expect(status).toBe(400);
  expect(body.errors[0].message).toBeTruthy();
});

describe('creating an account', () => {
  // The defaults form a request that succeeds as it is. `changes` is spread last and replaces
  // single values, so each case breaks just one thing.
  const create = (changes: Record<string, string>) =>
    business(
      `mutation ($name: String!, $email: String!, $enrollment: String, $identity: String!,
        $phoneNumber: String, $kind: UserKindEnum!, $profiles: [ProfileInputType!]!) {
        createProfiledUser(name: $name, email: $email, enrollment: $enrollment, source: "app",
          identity: $identity, phoneNumber: $phoneNumber, kind: $kind, profiles: $profiles) { uuid }
      }`,
      {
        name: 'Igor Batista',
        email: 'igor@example.com',
        identity: '27182818205',
        phoneNumber: '81987010008',
        kind: 'PERSON',
        profiles: [],
        ...changes,
      },
    );

  test.each([
    ['a CPF in use', { identity: '52998224725' }, { category: 'user' }],
    [
      'a phone in use',
      { phoneNumber: '11987010001' },
      { validation: { phoneNumber: [expect.any(String)] } },
    ],
    [
      'an e-mail in use',
      { email: 'ana.moreira@example.com' },
      { validation: { email: [expect.any(String)] } },
    ],
  ])('%s is refused in the extensions', async (_, changes, extensions) => {
    // These refusals come with HTTP status 200 and have their reason in `extensions`, so a client
    // that looks only at the status would miss them.
    const { status, body } = await create(changes);
    expect(status).toBe(200);
    expect(body.errors[0].extensions).toMatchObject(extensions);
  });

  test.each([
    [
      'a wrong enrolment number',
      { identity: '31415926590', enrollment: '1' },
      'Matricula inválida',
    ],
    ['a stranger', { identity: '16180339805' }, '[validateUserPlugin - Mesh]'],
  ])('%s fails the whole request', async (_, changes, message) => {
    // Unlike the cases above, the status itself is 400 here, and the reason is in the message.
    const { status, body } = await create(changes);
    expect(status).toBe(400);
    expect(body.errors[0].message).toContain(message);
  });

  // Walks through the whole path: create, get refused, have the mail sent again, open its link,
  // sign in.
  test('the new account waits for its confirmation and can then sign in', async () => {
    const igor = { username: '271.828.182-05', password: 'Senha123' };
    expect((await create({})).body.data.createProfiledUser.uuid).toBeTruthy();
    // The address after `#` tells the app where the confirmation was sent.
    expect(refusal(await signIn(igor))[2]).toBe('UNCONFIRMED#igor@example.com');

    const resend = `${settings().URLS_SSO_URL}/email/resend?login=igor%40example.com`;
    expect((await send(resend)).status).toBe(200);
    // Skips the first mail, which belongs to the creation, and follows the link of the one that
    // was sent again.
    const [, mail] = await log('mail');
    expect((await send(mail.link)).status).toBe(200);
    expect(await sessionOf(igor)).toBeTruthy();
  });
});

test('a consent receipt shows up at the next lookup', async () => {
  const { ONE_TRUST_CONSENT_API_URL, ONE_TRUST_REQUEST_API_URL, ...rest } = settings();
  const lookUp = (token: string) =>
    send(`${ONE_TRUST_CONSENT_API_URL}/datasubjects/profiles?size=20`, undefined, {
      authorization: `Bearer ${token}`,
      identifier: 'eduardo.salles@example.com',
    });
  expect((await lookUp('another')).status).toBe(401);
  // A person without consents is no error: the list is just empty. This also proves that the entry
  // found later comes from the receipt.
  expect((await lookUp(rest.ONE_TRUST_PROFILES_TOKEN)).body.content).toEqual([]);

  const receipt = {
    identifier: 'eduardo.salles@example.com',
    test: true,
    requestInformation: rest.ONE_TRUST_TOKEN_VORNA,
    purposes: [{ Id: rest.ONE_TRUST_ID_VORNA }],
  };
  await send(`${ONE_TRUST_REQUEST_API_URL}/consentreceipts`, receipt);
  const { content } = (await lookUp(rest.ONE_TRUST_PROFILES_TOKEN)).body;
  // The receipt named `ONE_TRUST_ID_VORNA`, and the consent service returns ids unchanged. The
  // test therefore also requires that both settings hold the same id.
  expect(content[0].Purposes[0].Id).toBe(rest.ONE_TRUST_TERMS_PURPOSE_ID);
});

describe('a facial check', () => {
  // Starts a check and returns its id, which the socket needs, and the address at which the check
  // is carried out.
  const open = async (): Promise<{ id: string; livenessUrl: string }> => {
    const input = {
      purpose: 'creditprocess',
      document: '31415926590',
      callbackUri: '/',
      flow: 'registration',
      name: 'Helena',
    };
    const answer = await ask(
      settings().API_LIVENESS,
      `mutation ($input: CreateLivenessDto!) { createLiveness(input: $input) { id livenessUrl } }`,
      { input },
    );
    return answer.body.data.createLiveness;
  };

  test.each([
    ['approved', 'APPROVED'],
    ['failed', 'REPROVED'],
  ])('that is %s tells its result over the socket', async (result, approved) => {
    // The result has to be chosen before the check is carried out, because the POST to
    // `livenessUrl` sets off the event.
    await control('liveness', { result });
    const { id, livenessUrl } = await open();
    const socket = io(settings().LIVENESS_WEBSOCKET_URL, { query: { sessionId: id } });
    // Listens before the check is carried out; socket.io doesn't keep an event for a listener that
    // is added after it arrived.
    const told = new Promise((resolve) => socket.on(settings().LIVENESS_RESULT_EVENT, resolve));
    await send(livenessUrl, {});
    expect(await told).toEqual({ approved });
    socket.close();
  });
});

// Follows the authorization code flow with PKCE: only the hash of the verifier goes along at
// first, and the verifier itself is shown when the code is exchanged.
test('the authorization server signs in and gives a code that is good once', async () => {
  const { O_AUTH_2_AUTHORIZE_URL: server, O_AUTH_2_CLIENT_ID, O_AUTH_2_REDIRECT_URL } = settings();
  const query = new URLSearchParams({
    client_id: O_AUTH_2_CLIENT_ID,
    response_type: 'code',
    redirect_uri: O_AUTH_2_REDIRECT_URL,
    state: 'a-state',
    code_challenge: createHash('sha256').update('a-verifier').digest('base64url'),
  });
  const form = new URLSearchParams({ login: ana.username, password: ana.password });
  const page = await fetch(`${server}/authorize?${query}`, { method: 'POST', body: form });
  // The page holds the target as a quoted script text. The match keeps the quotes, so that
  // `JSON.parse` can undo any escapes in it.
  const address = /redirectedTo = (".+?");/.exec(await page.text())?.[1] ?? '""';
  const returned = new URL(JSON.parse(address));
  expect(returned.searchParams.get('state')).toBe('a-state');

  // Only the verifier varies between the calls; the code stays the same.
  const exchange = (code_verifier: string) =>
    fetch(`${server}/access_token`, {
      method: 'POST',
      body: new URLSearchParams({
        grant_type: 'authorization_code',
        client_id: O_AUTH_2_CLIENT_ID,
        redirect_uri: O_AUTH_2_REDIRECT_URL,
        code: returned.searchParams.get('code') ?? '',
        code_verifier,
      }),
    });
  // A wrong verifier doesn't use up the code, since the next exchange succeeds. That success does,
  // so repeating the identical request gives 400.
  expect((await exchange('another')).status).toBe(400);
  expect((await exchange('a-verifier')).status).toBe(200);
  expect((await exchange('a-verifier')).status).toBe(400);
});

describe('steering', () => {
  // `version` is open to everybody, so these tests need no sign-in that would add requests to the
  // log.
  const operation = 'version';
  const version = () => business('{ version { version } }');

  // Four answers are lined up, and each serves one request in the order given. The fifth request
  // finds none left and gets the real version.
  test('the next answers of an operation fail, change or get lost, then the service is back', async () => {
    await control('answer', { operation, status: 503 });
    await control('answer', { operation, errors: [{ message: 'Não', statusCode: 404 }] });
    await control('answer', { operation, data: { version: null } });
    await control('answer', { operation, drop: true });
    expect((await version()).status).toBe(503);
    expect((await version()).body.errors[0].statusCode).toBe(404);
    expect((await version()).body.data.version).toBeNull();
    // A lost connection has no status at all: `dropConnection` in server.ts sends contradicting
    // headers, and `fetch` rejects.
    await expect(version()).rejects.toThrow('fetch failed');
    expect((await version()).body.data.version).toBeTruthy();
  });

  test('single fields fail beside the real data', async () => {
    const token = await sessionOf(ana);
    const query = '{ Beneficiary_profilesByIdentity { isHolder company { group { id } } } }';
    // The path runs through the answer, with 0 for the first profile in the list. Only `group`
    // becomes null; `isHolder` keeps its real value, and the error names the same path with 0 as a
    // number.
    const failing = ['Beneficiary_profilesByIdentity.0.company.group'];
    await control('answer', { operation: 'Beneficiary_profilesByIdentity', failing });
    expect((await business(query, {}, token)).body).toMatchObject({
      data: { Beneficiary_profilesByIdentity: [{ isHolder: true, company: { group: null } }] },
      errors: [{ path: ['Beneficiary_profilesByIdentity', 0, 'company', 'group'] }],
    });
  });

  test('a request at which the service itself fails has the status 500 in the log, too', async () => {
    // The server prints such a failure before it answers 500. The spy keeps this expected one out
    // of the test output.
    const complaint = jest.spyOn(console, 'error').mockImplementation();
    await control('answer', { operation, failing: ['color'] });
    expect((await version()).status).toBe(500);
    // The lengths must match too, so this also shows that calls to `/control` are not logged as
    // requests.
    expect(await log('request')).toMatchObject([{ status: 500 }]);
    complaint.mockRestore();
  });

  // Each case has the control endpoint, a body and the text that the message must contain. A
  // misspelt key such as `delai` must be refused, since a steering that was silently ignored would
  // let a test pass for the wrong reason.
  test('what it does not know is refused and named', async () => {
    const cases: [string, unknown, string][] = [
      ['answer', { operation, delai: 5 }, 'delai'],
      ['answer', { operation }, 'delay'],
      ['answer', { path: 'probe', status: 500 }, 'path'],
      ['config', { public_acess: true }, 'public_acess'],
      ['person', { cpf: '00000000000' }, '00000000000'],
      ['person', { cpf: ana.username, company: '9', parameters: { ExigeToken: 'true' } }, '9'],
      ['person', { cpf: ana.username, parameters: { ExigeToken: true } }, 'parameters must be'],
      ['person', { cpf: ana.username, consents: ['terms'] }, 'purpose-terms'],
      ['liveness', { result: 'maybe' }, 'result'],
      ['device', { biometrics: true }, 'biometrics'],
      ['push', { message: { titel: 'Oi' } }, 'titel'],
    ];
    for (const [what, body, named] of cases) {
      const answer = await control(what, body);
      // Status and message are compared together, so that a failing case shows both at once.
      expect([answer.status, answer.body.message]).toEqual([400, expect.stringContaining(named)]);
    }
  });

  test('the log tells the requests without passwords and tokens', async () => {
    const token = await sessionOf(ana);
    await business(profiles, {}, token);
    const requests = await log('request');
    // The sign-in mutation has no name of its own, yet its entry bears the name of its field. The
    // user name stays readable as it was typed.
    expect(requests).toMatchObject([
      { operation: 'SSO_OAUTH_createToken', variables: { input: { username: ana.username } } },
      {
        operation: 'Beneficiary_profilesByIdentity',
        headers: { authorization: 'Bearer [session token]' },
        status: 200,
      },
    ]);
    // JSON Web Tokens start with `eyJ`, so this searches the complete entries for tokens as well
    // as for the password.
    expect(JSON.stringify(requests)).not.toMatch(/Senha123|eyJ/);
  });

  // The other sandbox gives Ana a new password. Her old one still works here, as each sandbox has
  // its own `World`.
  test('sandboxes side by side do not disturb each other', async () => {
    const other = await startSandbox({ port: 0 });
    await send(`${other.origin}/control/person`, { cpf: ana.username, password: 'Outra123' });
    expect(await sessionOf(ana)).toBeTruthy();
    await other.close();
  });

  test('another address of this machine does not lead to them', async () => {
    const address = sandbox.origin.replace('localhost', '127.0.0.2');
    await expect(fetch(`${address}/control/log`)).rejects.toThrow();
  });
});

test('a new prescription never gets the number of another one', () => {
  const world = createWorld('http://localhost:8090');
  const archive = archiveOf(world);
  // Removing the first one makes the list shorter than its highest number. If ids were counted
  // from the length, three entries numbered 1 to 3 would become two, and the next would be 3
  // again.
  archive.prescriptions.shift();
  const file = { type: 'image/png', content: Buffer.from('receita') };
  const details = { cardNumber: '1', identity: '2', uploadedAt: '', name: 'receita.png' };
  const { id } = addPrescription(world, archive, file, details);
  expect(archive.prescriptions.filter((one) => one.id === id)).toHaveLength(1);
});

// The host in the address must not matter, because a phone reaches the same sandbox by another
// address than the computer does.
test('a stored file is found under each address that this machine has', () => {
  const world = createWorld('http://localhost:8090');
  const file = { type: 'image/jpeg', content: Buffer.from('nota') };
  // The key is the decoded path after `/device/storage`, with a real space where the address has
  // `%20`.
  world.files.set('/notas/nota 1.jpg', file);
  const path = '/device/storage/notas/nota%201.jpg';
  expect(storedFile(world, `http://localhost:8090${path}`)).toBe(file);
  expect(storedFile(world, `http://192.168.0.10:8090${path}`)).toBe(file);
  // Without the `/device/storage` prefix the address doesn't count as that of a stored file.
  expect(storedFile(world, 'http://localhost:8090/notas/nota%201.jpg')).toBeUndefined();
});

/*
 * Runs the gateway clients through their whole chain of links, with `answerOperations` supplying
 * the answers and recording what is sent. The checks look at the address and headers that go out,
 * at the data or error that reaches the caller, and at the events collected in
 * `simulatedDevice.reports`. A test sets its answers before it asks, and the last two check what a
 * session reset leaves in a client's cache.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { simulatedDevice } from '@/platform/simulated-device';
import { getClient, graphQLErrorsOf, plainClient } from '@/services/graphql';
import { identityGql } from '@/services/graphql/schemas';
import { resetSession } from '@/services/session-reset';
import { setItem } from '@/services/storage';
import { settings } from '@/settings';
import { answerOperations } from '../../../test/gateway';
import { MUTATION_SET_INVITES, QUERY_INVITES } from './inviteDocuments';

const QUERY_PROFILE = identityGql(`
  query {
    profile {
      id
      email
      name
      mobileNumber
    }
  }
`);
/**
 * `mobileNumber` is the side field: it can fail and be null while `updateProfile` itself has an
 * answer.
 */
const MUTATION_UPDATE_PROFILE = identityGql(`
  mutation {
    updateProfile(newName: "Ana") {
      name
      mobileNumber
    }
  }
`);
const profile = { id: '1', email: 'ana@example.com', name: 'Ana', mobileNumber: null };
/**
 * Without a role this asks the "tavelmira" gateway. The headers travel in the context, where
 * `headerLink` picks them up.
 */
const ask = (role?: string, headers?: Record<string, string>) =>
  getClient(role).query({ query: QUERY_PROFILE, context: { headers }, fetchPolicy: 'no-cache' });

// A token or report left by one case would change the next: "no token" needs empty storage, and
// the report checks compare the whole list.
beforeEach(() => {
  localStorage.clear();
  simulatedDevice.reports.length = 0;
});

// "beneficiario" is not a known role, so it falls back to "tavelmira" just as undefined does.
test.each([
  ['sso', settings.APIS_SSO_API],
  ['pbm', settings.PBM_API],
  ['upload', settings.APIS_SSO_TAVELMIRA_API],
  ['beneficiario', settings.APIS_SSO_TAVELMIRA_API],
  [undefined, settings.APIS_SSO_TAVELMIRA_API],
])('role %s reaches %s', async (role, url) => {
  const sent = answerOperations(() => ({ data: { profile } }));
  await ask(role);
  expect(sent[0]?.url).toBe(url);
});

test('only the identity gateway has one client for all', () => {
  const [first, second] = [getClient('sso'), getClient('sso')];
  expect(first).toBe(second);
  const [one, other] = [getClient('pbm'), getClient('pbm')];
  expect(one.cache).not.toBe(other.cache);
});

// `headerLink` takes the first value that isn't empty: the caller's own in either spelling, then
// the session token. An empty text therefore doesn't switch the token off.
test.each([
  ['no token', undefined, undefined, ''],
  ['the session token', 'session', undefined, 'Bearer session'],
  ["the caller's own", 'session', { authorization: 'Bearer service' }, 'Bearer service'],
  ['an empty own one', 'session', { Authorization: '' }, 'Bearer session'],
])('authorization: %s', async (_case, token, headers, authorization) => {
  if (token) await setItem('token', token);
  const sent = answerOperations(() => ({ data: { profile } }));
  await ask('tavelmira', { ...headers, accept: 'text/html', 'x-own': 'kept' });
  // The names are in lower case because `HttpLink` converts them. The caller's `accept` is
  // replaced, while a header that `headerLink` doesn't know passes through.
  expect(sent[0]?.headers).toMatchObject({
    authorization,
    accept: 'application/json',
    'x-own': 'kept',
  });
});

test('errors reach the caller whole, and analytics once each', async () => {
  // `statusCode` and `state` are not standard GraphQL fields. Callers read them, so `withTexts`
  // must copy whole errors and not just their messages.
  const errors = [
    {
      message: 'PIN 4826 refused',
      path: ['profile', 0],
      statusCode: 404,
      state: { email: ['taken'] },
    },
    { message: 'second', extensions: { response: { headers: { errorcode: '1' } } } },
  ];
  answerOperations(() => ({ data: null, errors }));
  const failure = await ask().catch((error: unknown) => error);
  expect(CombinedGraphQLErrors.is(failure)).toBe(true);
  expect(graphQLErrorsOf(failure)).toEqual(errors);
  // Matching an array also checks its length, so an error reported twice would fail here. The four
  // digits become four dots, and the path `['profile', 0]` becomes "profile.0".
  expect(simulatedDevice.reports).toMatchObject([
    {
      name: 'GraphqlFailed',
      parameters: { risk: 'high', message: 'PIN •••• refused', type: 'graphql', path: 'profile.0' },
    },
    { name: 'GraphqlFailed', parameters: { message: 'second' } },
  ]);
});

// The plain client has no error link. Both clients end in `gatewayLink`, so the rule for side
// errors has to hold there.
test.each([
  ['a signed-in person', getClient()],
  ['others', plainClient(settings.APIS_SSO_API)],
])(
  'for %s, a change that was made stays made if a field beside it fails',
  async (_case, client) => {
    const errors = [{ message: 'Timeout', path: ['updateProfile', 'mobileNumber'] }];
    const change = (updateProfile: object | boolean | null) => {
      answerOperations(() => ({ data: { updateProfile }, errors }));
      return client.mutate({ mutation: MUTATION_UPDATE_PROFILE });
    };
    const updateProfile = { name: 'Ana', mobileNumber: null };
    // The object counts as a change that was made, so the errors are removed and the promise
    // resolves. Otherwise a person might make the same change again.
    expect(await change(updateProfile)).toEqual({ data: { updateProfile } });
    const event = { name: 'GraphqlFailed', parameters: { path: 'updateProfile.mobileNumber' } };
    // The removed error is still reported, exactly once: `withoutSideErrors` logs it, and the
    // error link no longer sees it.
    expect(simulatedDevice.reports).toMatchObject([event]);

    // Null and false mean that the change was refused, so the error has to reach the caller.
    await expect(change(null)).rejects.toThrow('Timeout');
    await expect(change(false)).rejects.toThrow('Timeout');
    // Queries get no such leniency: the error is thrown even though `profile` has data.
    answerOperations(() => ({ data: { profile }, errors }));
    await expect(client.query({ query: QUERY_PROFILE })).rejects.toThrow('Timeout');
  },
);

test.each([
  [undefined, ''],
  [500, '500'],
  [{ detail: 'x' }, '{"detail":"x"}'],
])("a gateway's error with the message %j has the text %j", async (message, text) => {
  // The path is a text here, not a list. Joining it like a list would throw inside the error link
  // and hide the gateway's error.
  answerOperations(() => ({ data: null, errors: [{ message, path: 'profile' }] }));
  const failure = await ask().catch((error: unknown) => error);
  expect(graphQLErrorsOf(failure)).toEqual([{ message: text, path: 'profile' }]);
});

test('failures of the network have the texts that the screens know', async () => {
  answerOperations(() => {
    throw new TypeError('Failed to fetch');
  });
  // The pattern is anchored because screens compare the whole text, and `toThrow` with a plain
  // string would accept a part of it.
  await expect(ask()).rejects.toThrow(/^Network error: Network request failed$/);

  // JSON that breaks off under a successful status counts as a lost connection, not as a bad
  // answer.
  globalThis.fetch = jest.fn(async () => new Response('{"data":{"profile":{"id":'));
  await expect(ask()).rejects.toThrow(/^Network error: Network request failed$/);

  // An answer with a failure status keeps its own error object, so `statusCode` survives and only
  // the message gets the prefix.
  answerOperations(() => ({ status: 502 }));
  await expect(ask()).rejects.toMatchObject({
    message: 'Network error: Response not successful: Received status code 502',
    statusCode: 502,
  });
  // The error link reports only errors that a gateway lists in its answer, so none of these three
  // failures is an event.
  expect(simulatedDevice.reports).toEqual([]);
});

test('gives up after 30 seconds', async () => {
  jest.useFakeTimers();
  answerOperations(() => new Promise(() => undefined));
  const answer = ask().catch((error: Error) => error.message);
  await jest.advanceTimersByTimeAsync(29_999);
  // The race gives "waiting" only while `answer` is unsettled. One more millisecond then completes
  // the 30,000 of `LONGEST_REQUEST`.
  expect(await Promise.race([answer, 'waiting'])).toBe('waiting');
  await jest.advanceTimersByTimeAsync(1);
  expect(await answer).toBe('Network error: Timeout exceeded');
  jest.useRealTimers();
});

test('invitations stay on the device, until the session ends', async () => {
  const sent = answerOperations(() => ({ data: {} }));
  // One client serves the whole test, since another call would give a client with a different,
  // empty cache.
  const client = getClient();
  const readInvites = async () => {
    const { data } = await client.query({ query: QUERY_INVITES, fetchPolicy: 'no-cache' });
    return data?.local__invites;
  };
  const invite = { id: '1', cpf: '52998224725', phone: '11999990000', email: 'bia@example.com' };

  expect(await readInvites()).toEqual([]);
  await client.mutate({ mutation: MUTATION_SET_INVITES, variables: { invites: [invite] } });
  expect(await readInvites()).toEqual([{ ...invite, __typename: 'LocalInvite' }]);
  resetSession();
  // The reset starts `clearStore` without waiting for it, so the cache is empty only a moment
  // later.
  await new Promise((resolve) => setTimeout(resolve, 0));
  expect(await readInvites()).toEqual([]);
  expect(sent).toEqual([]);
});

test("one person's answers are never given to the next", async () => {
  const client = getClient();
  answerOperations(() => ({ data: { profile: { ...profile, __typename: 'Profile' } } }));
  // No fetch policy is given, so the answer is cached. Without the reset, the second query would
  // get "Ana" from the cache.
  await client.query({ query: QUERY_PROFILE });
  resetSession();
  answerOperations(() => ({
    data: { profile: { ...profile, id: '2', name: 'Bruno', __typename: 'Profile' } },
  }));
  await new Promise((resolve) => setTimeout(resolve, 0));
  const { data } = await client.query({ query: QUERY_PROFILE });
  expect(data?.profile?.name).toBe('Bruno');
});

/*
 * Drives the whole facial check through the provider, as a person would, with the socket and the
 * GraphQL answers replaced. Caller exposes verifyLivenessAsync to the tests, and the statuses it
 * resolves with are collected in order. A result can arrive in two ways: a test calls
 * mockChannel.tell, or lets fake time pass until the app asks and poll answers. The variables
 * below are set afresh before each test, so a test changes poll or wait before it opens a check.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getItem, setItem } from '@/services/storage';
import { settings } from '@/settings';
import { answerOperations, type SentOperation } from '../../../test/gateway';
import { LivenessProvider, type LivenessStatus, useLiveness } from '.';
// The app loads this when a check begins. Loaded here, it doesn't slow down the first test.
import './LivenessCheck';
import type { LivenessRequest } from './useLiveness';

type ResultListener = (result: { approved: string }) => void;
/**
 * Holds the session and the listener of the latest socket, so a test can play the service. The
 * name must begin with mock, since Jest moves jest.mock above the declarations and lets its
 * factory use only such variables.
 */
const mockChannel: { sessionId?: string; tell?: ResultListener } = {};

jest.mock('socket.io-client', () => ({
  io: (_address: string, { query }: { query: { sessionId: string } }) => ({
    on: (_event: string, tell: ResultListener) => {
      Object.assign(mockChannel, { sessionId: query.sessionId, tell });
    },
    disconnect: () => undefined,
  }),
}));

/**
 * Has no purpose, so that the default one shows up in what is sent.
 */
const request = { document: '52998224725', callbackUri: '/', flow: 'registration', name: 'Ana' };
const APPROVED = { data: { getLivenessResult: { approved: 'APPROVED' } } };

let verify: (more?: Pick<LivenessRequest, 'navigation'>) => Promise<LivenessStatus>;
let statuses: LivenessStatus[];
let sent: SentOperation[];
let poll: () => object;
/** The next session is created when this promise completes. */
let wait: Promise<void> | undefined;

/**
 * A hook needs a component; this one passes the function out at each render.
 */
const Caller = () => {
  const { verifyLivenessAsync } = useLiveness();
  verify = (more) => verifyLivenessAsync({ ...request, ...more });
  return null;
};

beforeEach(() => {
  // Set before rendering, so that the ten-second wait runs on fake time too.
  jest.useFakeTimers();
  statuses = [];
  poll = () => APPROVED;
  wait = undefined;
  let sessions = 0;
  sent = answerOperations(async ({ url, query = '' }) => {
    // Other services, such as the one for the consent, get an empty answer.
    if (url !== settings.API_LIVENESS) return {};
    if (!query.includes('createLiveness')) return poll();
    sessions += 1;
    // The number is fixed before the wait, so a delayed session keeps its own id.
    const id = `session-${sessions}`;
    await wait;
    return {
      data: { createLiveness: { id, livenessUrl: 'https://face.test/', callbackUri: '/' } },
    };
  });
  render(
    <LivenessProvider>
      <Caller />
    </LivenessProvider>,
  );
});
afterEach(() => jest.useRealTimers());

/**
 * The promise settles only when the check ends, so it isn't awaited here; its status is added to
 * the list later.
 */
const open = (more?: Pick<LivenessRequest, 'navigation'>) =>
  act(async () => void verify(more).then((status) => statuses.push(status)));
const press = async (name: string) => {
  const button = await screen.findByRole('button', { name });
  await act(async () => void fireEvent.press(button));
};
/**
 * The async form also lets promise callbacks run between timers, which the query after the timeout
 * needs.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const operations = (name: string) => sent.filter(({ query = '' }) => query.includes(name));

async function acceptTerms() {
  fireEvent.press(await screen.findByRole('checkbox'));
  await press('Avançar');
  await screen.findByText('Iniciar validação');
}

/**
 * Stops at the open page, when the session exists and the socket is being listened to.
 */
async function openPage(more?: Pick<LivenessRequest, 'navigation'>) {
  await open(more);
  await acceptTerms();
  await press('Iniciar validação');
  await screen.findByRole('button', { name: 'Fechar' });
}

const noAnswer = () => {
  throw new Error('offline');
};

// Data with an empty result counts as FAILED, while an answer without data, or none, counts as
// CANCELLED. Only the former leaves the error screen open.
test.each<[string, () => object, LivenessStatus]>([
  ['approved', () => APPROVED, 'APPROVED'],
  ['refused', () => ({ data: { getLivenessResult: { approved: 'REPROVED' } } }), 'FAILED'],
  ['not decided', () => ({ data: { getLivenessResult: { approved: null } } }), 'FAILED'],
  ['unknown', () => ({ data: { getLivenessResult: null } }), 'FAILED'],
  ['without data', () => ({ errors: [{ message: 'no' }] }), 'CANCELLED'],
  ['not to be had', noAnswer, 'CANCELLED'],
])('a result that is %s when asked for, ten seconds after the page', async (_, answer, status) => {
  poll = answer;
  await openPage();
  await press('Fechar');
  // 9,900 ms is just short of the ten seconds and 200 more cross them. The further 20,000 show
  // that the question isn't repeated.
  await pass(9_900);
  expect(operations('GetLivenessResult')).toHaveLength(0);
  await pass(200);
  await pass(20_000);
  expect(operations('GetLivenessResult').map(({ variables }) => variables)).toEqual([
    { processId: 'session-1' },
  ]);
  expect(statuses).toEqual([status]);
  expect(screen.queryByText('Falha na validação') !== null).toBe(status === 'FAILED');
});

test('the first result counts, and nobody asks for another', async () => {
  await openPage();
  await press('Fechar');
  act(() => mockChannel.tell?.({ approved: 'REPROVED' }));
  // Ignored, because the first result has already ended the check. Its error view also replaced
  // the waiting one, which cleared the timer, so no query follows in the 15 seconds.
  act(() => mockChannel.tell?.({ approved: 'APPROVED' }));
  await pass(15_000);
  expect(statuses).toEqual(['FAILED']);
  expect(operations('GetLivenessResult')).toHaveLength(0);
  await press('Tentar Novamente');
  expect(screen.queryByText('Falha na validação')).toBeNull();
});

test.each([
  ['signs out whoever came from a flow that gives a way out', true],
  ['leaves the sign-out to a flow that sees to it by itself', false],
])('leaving after a failure %s', async (_, hasWayOut) => {
  // The stored token shows afterwards whether a sign-out took place.
  await setItem('token', 'session');
  const reset = jest.fn();
  await openPage(hasWayOut ? { navigation: { reset } } : undefined);
  act(() => mockChannel.tell?.({ approved: 'REPROVED' }));
  await press('Voltar');
  // The sign-out isn't awaited by the button, so it gets time to complete.
  await pass(100);
  expect(screen.queryByText('Falha na validação')).toBeNull();
  expect(reset).toHaveBeenCalledTimes(hasWayOut ? 1 : 0);
  expect(await getItem('token')).toBe(hasWayOut ? null : 'session');
});

test('a result over the channel closes the page', async () => {
  await openPage();
  expect(mockChannel.sessionId).toBe('session-1');
  // The input has the default purpose and no navigation, which stays in the app.
  expect(operations('createLiveness')[0]?.variables).toEqual({
    input: { ...request, purpose: 'creditprocess' },
  });
  await act(async () => mockChannel.tell?.({ approved: 'APPROVED' }));
  expect(statuses).toEqual(['APPROVED']);
  expect(screen.queryByRole('button')).toBeNull();
});

// Holds back the first session until its check is cancelled and a second one shows its terms. The
// late answer must leave those terms in place.
test('what was asked for a check that is over moves no later one', async () => {
  let answer = () => {};
  wait = new Promise((resolve) => {
    answer = resolve;
  });
  await open();
  await acceptTerms();
  await press('Iniciar validação');
  await press('Voltar');
  expect(statuses).toEqual(['CANCELLED']);

  await open();
  await screen.findByText('Avançar');
  answer();
  await pass(100);
  expect(screen.getByText('Avançar')).toBeTruthy();

  // A second caller starts the check again; both get its result.
  await acceptTerms();
  await open();
  await screen.findByText('Avançar');
  await press('Voltar');
  // One status from the first check, then two from a single cancel, since both waiting callers
  // hear the same signal.
  expect(statuses).toEqual(['CANCELLED', 'CANCELLED', 'CANCELLED']);
});

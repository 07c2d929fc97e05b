import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { analytics } from '@/platform/analytics';
import { pushMessaging } from '@/platform/push-messaging';
import { activateConfig, remoteConfig } from '@/platform/remote-config';
import { sqlite } from '@/platform/sqlite';
import { profileLookupClient } from '@/services/service-token';
import { resetSession } from '@/services/session-reset';
import { setItem } from '@/services/storage';
import { password } from '../../sandbox/data/people';
import { type Answer, answerAsSandbox, type Interference } from '../../test/sandbox';
import { App } from './App';

const home = 'home-vorna-benefits/main';
const login = 'onboarding/login';
const welcome = 'onboarding/welcome';
const profileChoice = 'onboarding/choose-account';

const profilesByCpf = 'Beneficiary_profilesByIdentity by identity';

type Road = { email: string; end: string; without?: Record<string, string> };

/** A person for each way that a sign-in can take, and the screen at its end. */
const roads: Road[] = [
  { email: 'ana.moreira@example.com', end: home },
  // Carlos first chooses one of his profiles.
  { email: 'carlos.nunes@example.com', end: home },
  { email: 'denise.prado@example.com', end: 'onboarding/user-deny' },
  { email: 'eduardo.salles@example.com', end: 'terms-vorna/main' },
  {
    email: 'fernanda.rocha@example.com',
    end: 'terms-vorna/facial',
    without: { [profilesByCpf]: home },
  },
  {
    email: 'gustavo.teixeira@example.com',
    end: 'interceptationLiveness',
    without: { [profilesByCpf]: home, '/service-token': home },
  },
  { email: 'igor.batista@example.com', end: login },
  { email: 'julia.campos@example.com', end: welcome },
  { email: 'karina.melo@example.com', end: 'onboarding/email-unconfirmed' },
  { email: 'leandro.pires@example.com', end: 'onboarding/password-blocked' },
];

/** The screen at the end if a request fails. If any other request fails, the way goes on as usual. */
const endsWithout: Record<string, string> = {
  'SSO_OAUTH_createToken by input': login,
  Beneficiary_profilesByIdentity: welcome,
  '/consent/v2/datasubjects/profiles': welcome,
};

/** A button that each of these screens has. */
const waysOn: Record<string, string> = {
  [home]: 'Meus cartões',
  [login]: 'Entrar',
  [welcome]: 'Entrar',
  interceptationLiveness: 'Validar',
  'terms-vorna/facial': 'Voltar',
  'terms-vorna/main': 'Sair',
  'onboarding/user-deny': 'IR PARA O INÍCIO',
  'onboarding/email-unconfirmed': 'OK, VAMOS LÁ',
  'onboarding/password-blocked': 'Voltar',
};

const never = () => new Promise<never>(() => undefined);

const troubles: [trouble: string, spoil: (answer: Answer) => ReturnType<Answer>][] = [
  ['fails', async () => new Response('{}', { status: 500 })],
  ['is never answered', never],
  ['is answered late', (answer) => new Promise((go) => setTimeout(go, 20_000)).then(answer)],
];

/** For the first person each request fails in every way, for the others in one way that varies. */
const troublesOf = (person: number, request: number) =>
  troubles.filter((_, index) => person === 0 || index === (person + request) % troubles.length);

/** The requests that only the home sends, after the sign-in is over. */
const ofTheHome = /^(Statement|VornaWallet_(accountStatements|cardsByAccountHolder))/;

test.each(roads.map((road, person) => ({ ...road, person })))(
  '$email arrives at $end',
  async ({ email, end, without, person }) => {
    const requests = new Set<string>();
    const note: Interference = (name, answer) => {
      if (!ofTheHome.test(name)) requests.add(name);
      return answer();
    };
    expect(await signIn(email, end, note)).toBe(end);

    // Now a push message opens the app. It must not lead past these screens.
    const data = { screen: 'cards/virtual-card' };
    jest.spyOn(pushMessaging, 'getOpeningMessage').mockResolvedValue({ messageId: '1', data });
    for (const [index, request] of [...requests].entries()) {
      for (const [trouble, spoil] of troublesOf(person, index)) {
        const other = { ...endsWithout, ...without }[request] ?? end;
        const expected = trouble === 'is answered late' ? end : other;
        const reached = await signIn(email, expected, (name, answer) =>
          name === request ? spoil(answer) : answer(),
        );
        expect(`${request} ${trouble}: ${reached}`).toBe(`${request} ${trouble}: ${expected}`);
      }
    }
  },
);

test.each<[string, () => unknown]>([
  ['configuration', () => jest.spyOn(remoteConfig, 'fetchAndActivate').mockImplementation(never)],
  ['messaging token', () => jest.spyOn(pushMessaging, 'getToken').mockImplementation(never)],
  ['permission', () => jest.spyOn(pushMessaging, 'getPermission').mockImplementation(never)],
  [
    'opening message',
    () => jest.spyOn(pushMessaging, 'getOpeningMessage').mockImplementation(never),
  ],
  [
    'database',
    async () => {
      const database = await sqlite.open('records.db');
      jest.spyOn(database, 'first').mockImplementation(never);
      jest.spyOn(database, 'transaction').mockImplementation(never);
    },
  ],
])('without an answer about the %s the sign-in still leads home', async (_, silence) => {
  await silence();
  expect(await signIn('ana.moreira@example.com', home)).toBe(home);
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

/** Starts the app, signs in and waits for the expected end. Gives the screen that is reached. */
async function signIn(
  email: string,
  end: string,
  interfere: Interference = (_, answer) => answer(),
): Promise<string> {
  localStorage.clear();
  // Keeps the home from suggesting biometrics, as it does after some sign-ins.
  await setItem('loginWithPassword', '-100');
  await profileLookupClient.clearStore();
  activateConfig(answerAsSandbox(interfere).config);
  const views = jest.spyOn(analytics, 'logScreenView').mockClear();
  const { unmount } = render(<App />);

  const front = () =>
    views.mock.calls
      .map(([name]) => name)
      .findLast((name) => name in waysOn || name === profileChoice) ?? welcome;
  const canGoOn = () =>
    screen.queryAllByRole('button', { name: waysOn[front()], disabled: false }).length > 0;
  const arriveAt = async (expected: string) => {
    for (let turn = 0; turn < 30 && !(front() === expected && canGoOn()); turn += 1) {
      await pass(2000);
      if (front() !== profileChoice) continue;
      const profile = screen.queryByText('Titular');
      if (profile) fireEvent.press(profile);
    }
    return canGoOn() ? front() : `${front()}, where nothing can be pressed`;
  };

  await arriveAt(welcome);
  fireEvent.press(screen.getByText('Entrar'));
  await arriveAt(login);
  fireEvent.changeText(screen.getByLabelText('E-mail ou CPF'), email);
  fireEvent.changeText(screen.getByLabelText('Senha do aplicativo'), password);
  await pass(100);
  fireEvent.press(screen.getByText('Entrar'));
  await pass(100);
  await arriveAt(end);
  // Waits whether a late answer opens another screen.
  await pass(2000);
  const reached = await arriveAt(end);

  unmount();
  resetSession();
  return reached;
}

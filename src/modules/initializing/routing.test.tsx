/*
 * Checks to which screen a sign-in leads, with the module's navigator inside the app's providers.
 * Replaced are fetch, the remote config, the stored person and the addError of the status context.
 * A test prepares these first, because the hook starts loading as soon as start() mounts the
 * screen; then it moves the fake clock with pass() and reads the route from the shared container.
 * The target screens are empty, so a test sees only their names and params.
 */
import { ApolloProvider } from '@apollo/client/react';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { type PropsWithChildren, useState } from 'react';
import { readOpeningMessage } from '@/flows/push-target';
import { pushMessaging } from '@/platform/push-messaging';
import { activateConfig } from '@/platform/remote-config';
import { AppStateProvider } from '@/services/app-state';
import { BeneficiaryContextProvider } from '@/services/beneficiary';
import { CONNECTION_ERROR } from '@/services/connectivity';
import { getClient } from '@/services/graphql';
import { NotificationsStateProvider } from '@/services/notifications';
import { ProfileContextProvider } from '@/services/profile';
import { SnackBarContext, useStatus } from '@/services/status';
import { getItem, setItem } from '@/services/storage';
import { settings } from '@/settings';
import { InitializingNavigator } from './Navigator';

const facial = settings.ONE_TRUST_FACIAL_PURPOSE_ID;
const terms = settings.ONE_TRUST_TERMS_PURPOSE_ID;
const FACE = 'HabilitaReconhecimentoFacialApp';
const INTERCEPT = 'InterceptaLoginColetaBiometriaFacialApp';

const parameters = (values: Record<string, string>) =>
  Object.entries(values).map(([name, value]) => ({ name, value, description: '', type: '' }));
/**
 * By default a profile that reaches the home: it has an id, a card and a group whose id '41'
 * matches the number 41 in config below. The table passes null for the card or the id to break one
 * at a time.
 */
const profile = (
  values: Record<string, string> = {},
  activeCard: object | null = { number: '1' },
  id: string | null = 'ana',
) => ({
  id: 'profile',
  companyProfile: '',
  admin: false,
  isHolder: true,
  beneficiary: {
    id,
    status: 'ACTIVE',
    identityPatched: false,
    person: {
      name: 'Ana',
      shortName: 'Ana',
      identity: '1',
      gender: 'F',
      birth: '',
      emails: [],
      phones: [],
    },
    activeCard,
    profile: null,
    legacy: null,
    dependents: [],
    holder: null,
  },
  company: {
    id: 'company',
    name: 'Company',
    businessName: 'Company',
    group: { id: '41', name: 'Group' },
    parameters: parameters(values),
  },
  companyFirebaseParameters: null,
});

/**
 * A field left out keeps its default, so {} is a sign-in that reaches the home.
 */
type Case = {
  /** The answer to the first request. 'lost' means that the connection breaks. */
  profiles?: (object | null)[] | 'lost';
  /** Errors of the first answer, whose failed fields are null. */
  errors?: object[];
  /** The answer to the second request, by CPF. By default the same profiles. */
  byCpf?: object[];
  consents?: string[] | 'refused';
  /**
   * Laid over the shared config key by key: a case that gives only client_groups keeps
   * public_access switched off.
   */
  config?: Record<string, unknown>;
  /**
   * Replaces ana as a whole, so a person given with only an identity has no e-mail.
   */
  person?: Record<string, string>;
};

const home = 'home-vorna-benefits/main';
const welcome = 'onboarding/welcome';
/**
 * Repeats UNREADABLE of the hook, which isn't exported, so the two texts have to change together.
 */
const unreadable = 'Ooops, não foi possível acessar os dados do seu perfil.';

// The table is built while the file loads, so the constants and helpers it uses must be declared
// above it. The strings after the screen are the expected messages, in order. In the last case
// FACE is 'true' and then 'false'; the last one decides, so the home opens without the facial
// consent.
test.each<[string, Case, string, ...string[]]>([
  ['all consents given', {}, home],
  ['several profiles', { profiles: [profile(), profile()] }, 'onboarding/choose-account'],
  ['no profile', { profiles: [] }, welcome, 'Não foi possivel encontrar sua empresa!'],
  // Told at once, and again when the splash has ended.
  ['connection broken', { profiles: 'lost' }, welcome, CONNECTION_ERROR, CONNECTION_ERROR],
  ['no card', { profiles: [profile({}, null)] }, welcome, unreadable],
  ['no id', { profiles: [profile({}, { number: '1' }, null)] }, welcome, unreadable],
  [
    'company failed',
    { profiles: [{ ...profile(), company: null }], errors: [{ message: 'Timeout' }] },
    welcome,
    unreadable,
  ],
  ['profile failed', { profiles: [null], errors: [{ message: 'Timeout' }] }, welcome, unreadable],
  ['company not listed', { config: { client_groups: [7] } }, 'onboarding/user-deny'],
  ['company listed as text', { config: { client_groups: ['41'] } }, 'onboarding/user-deny'],
  ['list of companies broken', { config: { client_groups: {} } }, welcome, unreadable],
  ['open to every company', { config: { public_access: { active: true } } }, home],
  ['no consent', { consents: [] }, 'terms-vorna/main'],
  ['only the facial consent', { consents: [facial] }, home],
  ['consents refused', { consents: 'refused' }, welcome, unreadable],
  ['no e-mail to look consents up by', { person: { identity: '1' } }, 'terms-vorna/main'],
  [
    'facial consent missing',
    { consents: [terms], profiles: [profile({ [FACE]: 'true', [INTERCEPT]: 'true' })] },
    'terms-vorna/facial',
  ],
  [
    'facial consent missing, and another field failed',
    {
      consents: [terms],
      profiles: [profile({ [FACE]: 'true', [INTERCEPT]: 'true' })],
      errors: [{ message: 'Timeout' }],
    },
    'terms-vorna/facial',
  ],
  [
    'facial consent asked for by an earlier profile only',
    {
      consents: [terms],
      byCpf: [profile({ [FACE]: 'true', [INTERCEPT]: 'true' }), profile({ [FACE]: 'false' })],
    },
    home,
  ],
])('after sign-in, %s: %p leads to %s', async (_, situation, expected, ...says) => {
  answer(situation);
  activateConfig({ ...config, ...situation.config });
  await setItem('sso_profile_data', JSON.stringify(situation.person ?? ana));

  start();
  // The three steps end 100, 4100 and 4200 ms after the start. 4200 is the hook's MINIMUM_DISPLAY,
  // so a screen that waits for the splash opens in the last step, and a longer splash would need
  // longer steps here.
  await pass(100);
  const isImmediate = /choose-account|user-deny/.test(expected);
  expect(currentScreen()).toBe(isImmediate ? expected : 'initializing/index');
  // The splash always plays to its end.
  await pass(4000);
  if (!isImmediate) expect(currentScreen()).toBe('initializing/index');
  await pass(100);
  expect(currentScreen()).toBe(expected);
  // People who don't reach the home are told the reason.
  expect(addError.mock.calls).toEqual(says.map((message) => [{ message }]));
});

test('the splash ends in time although the clock is put back meanwhile', async () => {
  answer({});
  activateConfig(config);
  await setItem('sso_profile_data', JSON.stringify(ana));
  start();
  // Moves Date back an hour but not performance.now(), which the hook measures with. Measured with
  // Date, the time gone by would be about -3,600,000 ms and the wait about 3,604,200 ms, far more
  // than the 4300 passed here.
  jest.setSystemTime(Date.now() - 3_600_000);
  await pass(4300);
  expect(currentScreen()).toBe(home);
});

test('the home gets the screen that a push message names', async () => {
  answer({});
  activateConfig(config);
  await setItem('sso_profile_data', JSON.stringify(ana));
  const data = { screen: 'refund/my-refunds' };
  // The message has to be in place before readOpeningMessage() runs. Its messageId '1' is expected
  // back as the uuid of the notification.
  jest.spyOn(pushMessaging, 'getOpeningMessage').mockResolvedValue({ messageId: '1', data });
  readOpeningMessage();

  start();
  await pass(4300);
  expect(currentParams()).toMatchObject({
    screen: home,
    params: { notification: { uuid: '1' }, custom_navigation: { index: 2 } },
  });
});

test.each([
  ['true', { [FACE]: 'true', [INTERCEPT]: 'true' }],
  ['false', { [FACE]: 'true' }],
])('stores whether the person needs the facial terms: %s', async (expected, values) => {
  // Both consents are given by default, so the stored value follows the company's two switches and
  // not a missing consent.
  answer({ profiles: [profile(values)] });
  activateConfig(config);
  await setItem('sso_profile_data', JSON.stringify(ana));
  start();
  await pass(4300);
  expect(await getItem('facial_terms')).toBe(expected);
});

const config = { public_access: { active: false }, client_groups: [41] };
const ana = { id: 'ana', name: 'Ana', email: 'ana@example.com', identity: '529.982.247-25' };

const addError = jest.fn();

beforeEach(async () => {
  addError.mockClear();
  jest.useFakeTimers();
  localStorage.clear();
  await setItem('token', 'token');
});
afterEach(() => jest.useRealTimers());

/**
 * The async variant lets promises settle between timers; the hook sets its own timer only after
 * awaited requests. act applies the state changes that follow.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

function answer({ profiles = [profile()], errors, byCpf, consents = [terms, facial] }: Case) {
  const json = (body: object, status = 200) =>
    new Response(JSON.stringify(body), { status, headers: { 'Content-Type': 'application/json' } });

  globalThis.fetch = async (url, init) => {
    if (String(url).startsWith(settings.ONE_TRUST_CONSENT_API_URL)) {
      if (consents === 'refused') return json({}, 401);
      return json({ content: [{ Purposes: consents.map((Id) => ({ Id })) }] });
    }
    // A request to any other address gets a 500 and never reaches the network.
    if (String(url) !== settings.APIS_SSO_TAVELMIRA_API) return json({}, 500);
    const { variables } = JSON.parse(String(init?.body));
    // Only a request with an identity among its variables gets byCpf. So the first answer can hold
    // one profile, which avoids the choice of an account, and the second several.
    const answered = (variables?.identity && byCpf) || profiles;
    if (answered === 'lost') throw new TypeError('Failed to fetch');
    // JSON.stringify leaves out errors when it is undefined, so a good answer has no such key.
    return json({ data: { Beneficiary_profilesByIdentity: answered }, errors });
  };
}

const Stack = createNativeStackNavigator();
const Nothing = () => null;

/** All tests use one client, like all sign-ins in the app. It must not give the answer of an earlier one. */
const client = getClient('beneficiario');
const container = createNavigationContainerRef<Record<string, object | undefined>>();

/**
 * Passes on the status it finds, with addError swapped for the mock. The state keeps one object
 * across renders, so the context value stays the same.
 */
const Messages = ({ children }: PropsWithChildren) => {
  const silent = useStatus();
  const [status] = useState({ ...silent, addError });
  return <SnackBarContext value={status}>{children}</SnackBarContext>;
};

function start() {
  render(
    <ApolloProvider client={client}>
      <Messages>
        <NotificationsStateProvider>
          <AppStateProvider>
            <BeneficiaryContextProvider>
              <ProfileContextProvider>
                <NavigationContainer ref={container}>
                  <Stack.Navigator>
                    <Stack.Screen name="initializing" component={InitializingNavigator} />
                    {['onboarding', 'terms-vorna', 'home-vorna-benefits'].map((name) => (
                      <Stack.Screen key={name} name={name} component={Nothing} />
                    ))}
                  </Stack.Navigator>
                </NavigationContainer>
              </ProfileContextProvider>
            </BeneficiaryContextProvider>
          </AppStateProvider>
        </NotificationsStateProvider>
      </Messages>
    </ApolloProvider>,
  );
}

const currentParams = () => container.getCurrentRoute()?.params;

/**
 * The target screens hold no navigator of their own, so the nested name stays in the params as
 * screen. Before that the params have none, and the route's own name counts, such as
 * 'initializing/index'.
 */
function currentScreen() {
  const params = currentParams();
  return params && 'screen' in params ? params.screen : container.getCurrentRoute()?.name;
}

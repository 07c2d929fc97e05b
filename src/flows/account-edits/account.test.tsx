/*
 * Runs the account edits through real providers and a real navigator, with only the gateway's
 * answers and the snack bar replaced. `AccountScreen` and `OtherScreen` draw nothing; they put
 * what their hooks return into `screen`, where the tests call it and read the result. A test first
 * sets `isVorna` and the answers, then opens the account screen, acts, and compares what was sent,
 * said, stored and shown. The last tests need no screen and check the password and PIN rules
 * directly. Shared state is reset before each test.
 */
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { keyValueStore } from '@/platform/key-value-store';
import { AppStateProvider } from '@/services/app-state';
import { BeneficiaryContextProvider, useBeneficiaryService } from '@/services/beneficiary';
import { CONNECTION_ERROR } from '@/services/connectivity';
import { getClient } from '@/services/graphql';
import { useIsFocused, useNavigation, useRoute } from '@/services/navigation';
import { ProfileContextProvider } from '@/services/profile';
import { SnackBarContext, type Status, useStatus } from '@/services/status';
import { getItem, setItem } from '@/services/storage';
import { answerOperations } from '../../../test/gateway';
import { useProfileEffects } from '.';
import {
  getChangePasswordCardValidations,
  getChangePasswordValidations,
  passwordRules,
} from './validations';

/**
 * The messages still showing, errors and successes together in the order they came. An entry is
 * undefined if a message had no text.
 */
const said: (string | undefined)[] = [];
const client = getClient();

const Providers = ({ children }: PropsWithChildren) => {
  const say: Status['addError'] = ({ message }) => said.push(message);
  // `useStatus` is called outside the `SnackBarContext` below, so it gives the surrounding status.
  // Its other members are kept and only these three are replaced.
  const status: Status = {
    ...useStatus(),
    addError: say,
    addSuccess: (options) => say({ ...options }),
    // Empties the same array instead of replacing it, as the tests hold on to it. Because of this,
    // `said` shows what is left after the last removal, not everything that was ever said.
    removeErrors: () => {
      said.length = 0;
    },
  };
  return (
    <SnackBarContext value={status}>
      <ApolloProvider client={client}>
        <AppStateProvider>
          <BeneficiaryContextProvider>
            <ProfileContextProvider>{children}</ProfileContextProvider>
          </BeneficiaryContextProvider>
        </AppStateProvider>
      </ApolloProvider>
    </SnackBarContext>
  );
};

const Stack = createNativeStackNavigator();

/**
 * Holds the values of the latest render. Read them again after each `act`, since an object kept
 * from before has the old state.
 */
const screen: {
  account?: ReturnType<typeof useProfileEffects>;
  beneficiary?: ReturnType<typeof useBeneficiaryService>;
  route?: ReturnType<typeof useRoute>;
  leave?: () => void;
} = {};

/**
 * Read when `AccountScreen` renders, so a test has to set it before `openAccount`.
 */
let isVorna = false;

const AccountScreen = () => {
  screen.account = useProfileEffects({ isVorna });
  screen.leave = useNavigation().goBack;
  return null;
};

const OtherScreen = () => {
  const route = useRoute();
  screen.beneficiary = useBeneficiaryService();
  // The screen below stays mounted and can render again, so only the focused one may report its
  // route. Otherwise a hidden screen could overwrite the route that the user sees.
  if (useIsFocused()) screen.route = route;
  return null;
};

/** Opens the account screen of a signed-in user, with the personal data below it. */
const openAccount = async () => {
  // Without an index the last route is the active one, so `account` is on top and going back leads
  // to `profile/personal-info`. That lower screen also fills `screen.beneficiary`.
  render(
    <Providers>
      <NavigationContainer
        initialState={{ routes: [{ name: 'profile/personal-info' }, { name: 'account' }] }}
      >
        <Stack.Navigator>
          <Stack.Screen name="account" component={AccountScreen} />
          <Stack.Screen name="profile/personal-info" component={OtherScreen} />
          <Stack.Screen name="profile/email-sent" component={OtherScreen} />
          <Stack.Screen name="onboarding" component={OtherScreen} />
          <Stack.Screen name="home" component={OtherScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Providers>,
  );
  // `beforeEach` has cleared `screen.account`, so a value here comes from this render and not from
  // an earlier test.
  await waitFor(() => expect(screen.account).toBeDefined());
};

beforeEach(async () => {
  localStorage.clear();
  said.length = 0;
  isVorna = false;
  screen.account = screen.beneficiary = screen.route = undefined;
  // Stored after the clearing and before a screen opens. Its address is what the PIN tests later
  // expect as the username.
  await setItem('sso_profile_data', JSON.stringify({ id: 'ana', email: 'ana@x.com', name: 'Ana' }));
});

/**
 * An answer as the gateway gives it when it refuses: no data, and the message both on the error
 * and nested in its response body.
 */
const refusal = (message: string) => ({
  data: null,
  errors: [{ message, extensions: { response: { body: { 'user error': message } } } }],
});

test('after a change of the app password the user is signed out and sees the login screen', async () => {
  // Without a stored token, the check for null at the end would prove nothing.
  await setItem('token', 'session');
  const sent = answerOperations(() => ({ data: { changePassword: true } }));
  await openAccount();
  act(() => screen.beneficiary?.[1].saveCompanyData({ id: '1' }));
  const values = { currentPassword: 'old', newPassword: 'Abcdefg1' };
  // Both calls start before React can render again, so they come from the same render. A guard
  // that relied on the rendered `loading` would let the second one through.
  await act(async () => {
    // A second tap sends nothing.
    await Promise.all([
      screen.account?.changePassword(values),
      screen.account?.changePassword(values),
    ]);
  });
  // The list has exactly one entry, which proves that the second tap sent nothing.
  expect(sent.map(({ variables }) => variables)).toEqual([values]);
  expect(screen.route).toMatchObject({
    name: 'onboarding',
    params: { screen: 'onboarding/login' },
  });
  expect(await getItem('token')).toBeNull();
  expect(said).toEqual([
    'Tudo certo, senha atualizada! Por questões de segurança, você será redirecionado ao login',
  ]);
});

test('in the new interface a changed password opens the welcome screen, even if the sign-out fails', async () => {
  isVorna = true;
  const failure = new Error('full');
  // Both ways of removing stored items fail, so the sign-out can't get round the error by using
  // the other one.
  jest.spyOn(keyValueStore, 'removeItems').mockRejectedValue(failure);
  jest.spyOn(keyValueStore, 'removeItem').mockRejectedValue(failure);
  answerOperations(() => ({ data: { changePassword: true } }));
  await openAccount();
  const values = { currentPassword: 'old', newPassword: 'Abcdefg1' };
  await act(async () => screen.account?.changePassword(values));
  // Restored before the checks, so that a failed check doesn't leave the broken storage to the
  // next test.
  jest.restoreAllMocks();
  expect(screen.route).toMatchObject({
    name: 'onboarding',
    params: { screen: 'onboarding/welcome' },
  });
  expect(said).toEqual([expect.stringMatching(/^Tudo certo, senha atualizada!/)]);
});

test('an edit fails if the server confirms nothing', async () => {
  // Null without an error: the request itself succeeds, but nothing is confirmed. The edit must
  // then count as failed and leave the shown person untouched.
  answerOperations(() => ({ data: { updateProfile: null } }));
  await openAccount();
  await act(async () => screen.account?.changeName({ name: 'Ana Maria' }));
  expect(said).toEqual(['Ooops, algo deu errado! Tente novamente mais tarde.']);
  expect(screen.beneficiary?.[0].beneficiary.person).toBeUndefined();

  answerOperations(() => ({ data: { changeEmail: null } }));
  await act(async () => screen.account?.changeEmail({ newEmail: 'new@x.com', password: 'x' }));
  // The second attempt has removed the message of the first attempt.
  expect(said).toHaveLength(1);
  // This edit carried a password too, but a missing confirmation must not be taken for a wrong
  // password.
  expect(screen.account?.isCurrentPasswordError).toBe(false);
});

test('a refused password marks the field and shows a message', async () => {
  answerOperations(() => refusal('Senha atual incorreta'));
  await openAccount();
  await act(async () => screen.account?.changePassword({ currentPassword: 'x', newPassword: 'y' }));
  expect(said).toEqual(['Senha atual incorreta']);
  // Both flags are back to false, so the form can be sent again.
  expect(screen.account).toMatchObject({
    isCurrentPasswordError: true,
    isInChangingPasswordProcess: false,
    loading: false,
  });
});

test.each([
  {
    edit: 'phone',
    // A function, because `screen.account` is still undefined when this table is built. The same
    // holds for the other tables.
    change: () => screen.account?.changePhone({ phone: '+5511' }),
    sends: { newMobileNumber: '+5511' },
    stored: { email: 'ana@x.com', name: 'Ana', mobileNumber: '+5511' },
    shown: { name: 'Ana', phones: [{ phone: '+5511' }, { phone: '1' }] },
    says: 'Tudo certo, telefone atualizado!',
  },
  {
    edit: 'name',
    // The space at the end is deliberate: the name is expected without it in what is sent, stored
    // and shown.
    change: () => screen.account?.changeName({ name: 'Ana Maria ' }),
    sends: { newName: 'Ana Maria' },
    stored: { email: 'ana@x.com', name: 'Ana Maria' },
    shown: { name: 'Ana Maria', phones: [{ phone: '1' }] },
    says: 'Tudo certo, nome atualizado!',
  },
])('a new $edit is shown at once and is stored', async ({ change, sends, stored, shown, says }) => {
  // The name was changed, but it is missing in the answer.
  const sent = answerOperations(() => ({
    data: { updateProfile: { name: null, mobileNumber: '+5511' } },
    errors: [{ message: 'Timeout', path: ['updateProfile', 'name'] }],
  }));
  await openAccount();
  const person = { name: 'Ana', phones: [{ phone: '1' }] };
  // Only possible once the screens are open, since `screen.beneficiary` comes from their render.
  // The old number "1" shows that a new phone is put in front of it and doesn't replace it.
  act(() => screen.beneficiary?.[1].saveBeneficiaryData({ person }));
  await act(async () => change());
  expect(sent.map(({ variables }) => variables)).toEqual([sends]);
  expect(said).toEqual([says]);
  expect(screen.route?.name).toBe('profile/personal-info');
  // If nothing was stored, parsing the empty text throws and the test fails.
  expect(JSON.parse((await getItem('sso_profile_data')) ?? '')).toMatchObject(stored);
  // `toMatchObject` ignores further properties but compares the length of arrays, so a surplus
  // phone would be noticed.
  expect(screen.beneficiary?.[0].beneficiary.person).toMatchObject(shown);
});

test('after a change of the e-mail address a screen asks the user to confirm it', async () => {
  const sent = answerOperations(() => ({
    data: { changeEmail: { email: 'ana@x.com', pendingEmail: 'new@x.com' } },
  }));
  await openAccount();
  const values = { newEmail: 'new@x.com', password: 'Abcdefg1' };
  await act(async () => screen.account?.changeEmail(values));
  expect(sent.map(({ variables }) => variables)).toEqual([values]);
  expect(screen.route).toMatchObject({
    name: 'profile/email-sent',
    params: { email: 'new@x.com' },
  });
  // The screen itself tells the user what to do, so no message appears. The next test expects one
  // when the user has already left.
  expect(said).toEqual([]);
});

test.each([
  {
    edit: 'e-mail address',
    change: () => screen.account?.changeEmail({ newEmail: 'new@x.com', password: 'x' }),
    says: /^Um e-mail foi enviado/,
  },
  {
    edit: 'PIN',
    change: () =>
      screen.account?.changePasswordCard({ currentPassword: 'x', newPassword: '2580' }, 'card-1'),
    says: /^Tudo certo, senha atualizada!/,
  },
])('a person who has gone back during a change of the $edit stays there', async (edit) => {
  // One answer serves both edits, as each operation reads its own field.
  answerOperations(() => ({
    data: {
      changeEmail: { email: 'ana@x.com', pendingEmail: 'new@x.com' },
      SSO_OAUTH_createToken: { access_token: 'token', refresh_token: null },
      VornaWallet_resetPin: true,
    },
  }));
  await openAccount();
  await act(async () => {
    // The order is the point: the edit starts, the user leaves, and only then is the answer
    // awaited. Awaiting at once would finish the edit while its screen was still open.
    const change = edit.change();
    screen.leave?.();
    await change;
  });
  expect(screen.route?.name).toBe('profile/personal-info');
  expect(said).toEqual([expect.stringMatching(edit.says)]);
});

test('the profiles are loaded, and a lost connection shows one message', async () => {
  answerOperations(() => {
    throw new TypeError('Network request failed');
  });
  await openAccount();
  await act(async () => screen.account?.getBeneficiary());
  await waitFor(() => expect(screen.account?.beneficiaryError).toBeDefined());
  act(() => screen.account?.resetBeneficiaryError());
  expect(screen.account?.beneficiaryError).toBeUndefined();

  // Replaces the failing answers, so the second load succeeds. An empty list counts as loaded, and
  // the single message at the end is the one from the lost connection.
  answerOperations(() => ({ data: { Beneficiary_profilesByIdentity: [] } }));
  await act(async () => screen.account?.getBeneficiary());
  await waitFor(() => expect(screen.account?.beneficiaryApi).toEqual([]));
  expect(said).toEqual([CONNECTION_ERROR]);
});

describe('the card PIN', () => {
  const done = 'Por questões de segurança, você será redirecionado para home';
  const internal = 'Houve um erro interno, tente novamente mais tarde!';

  // `fails` names the operation that is refused, `loses` the one whose connection breaks. `sent`
  // lists the operations in order and ends with the failing one, which shows that no later step
  // ran: a failed activation never reaches `resetPin`.
  it.each([
    {
      what: 'is changed',
      type: 'change-password-card',
      sent: ['SSO_OAUTH_createToken', 'resetPin'],
      says: [`Tudo certo, senha atualizada! ${done}`],
    },
    {
      what: 'comes after the activation',
      type: 'activate-card',
      sent: ['SSO_OAUTH_createToken', 'VornaWallet_updateCardStatus', 'resetPin'],
      says: [`Tudo certo, cartão ativado! ${done}`],
    },
    {
      what: 'stays when the activation fails',
      type: 'activate-card',
      fails: 'VornaWallet_updateCardStatus',
      sent: ['SSO_OAUTH_createToken', 'VornaWallet_updateCardStatus'],
      says: [internal],
    },
    {
      what: 'stays when the activation gets lost',
      type: 'activate-card',
      loses: 'VornaWallet_updateCardStatus',
      sent: ['SSO_OAUTH_createToken', 'VornaWallet_updateCardStatus'],
      says: [CONNECTION_ERROR],
    },
    {
      what: 'stays when the app password is wrong',
      type: 'change-password-card',
      fails: 'SSO_OAUTH_createToken',
      sent: ['SSO_OAUTH_createToken'],
      says: ['Recusado'],
    },
    {
      what: 'can be refused itself',
      type: 'change-password-card',
      fails: 'resetPin',
      sent: ['SSO_OAUTH_createToken', 'resetPin'],
      says: [internal, 'Recusado'],
    },
  ])('$what', async ({ type, fails, loses, sent, says }) => {
    const names: (string | undefined)[] = [];
    const operations = answerOperations(({ query }) => {
      // Takes the operation's name, not its field: `mutation resetPin(...)` gives "resetPin",
      // although the answer's field is `VornaWallet_resetPin`.
      const name = /mutation (\w+)/.exec(query)?.[1];
      names.push(name);
      if (name === loses) throw new TypeError('Failed to fetch');
      if (name === fails) return refusal('Recusado');
      return {
        data: {
          SSO_OAUTH_createToken: { access_token: 'token', refresh_token: null },
          VornaWallet_updateCardStatus: { status: 'ACTIVE' },
          VornaWallet_resetPin: true,
        },
      };
    });
    await openAccount();
    const values = { currentPassword: 'app password', newPassword: '2580' };
    await act(async () => screen.account?.changePasswordCard(values, 'card-1', type));

    expect(names).toEqual(sent);
    // The first request checks the app password with the stored address as username. The
    // comparison is exact, so the new PIN must not be in it.
    expect(operations[0]?.variables).toEqual({
      input: { username: 'ana@x.com', password: 'app password' },
    });
    expect(said).toEqual(says);
    // After a failure the user stays and must be able to try again; after a success the flow has
    // moved on to the home screen.
    if (fails || loses) expect(screen.account).toMatchObject({ loading: false });
    else expect(screen.route).toMatchObject({ name: 'home', params: { screen: 'home/main' } });
  });
});

// Undefined stands for a form that isn't judged yet, here because the current password is missing;
// an empty list means that all rules are met. "abc" with "abd" breaks four at once: different, too
// short, no digit, no capital.
it.each([
  [{ newPassword: 'Abcdefg1', confirmNewPassword: 'Abcdefg1' }, undefined],
  [{ currentPassword: 'x', newPassword: 'Abcdefg1', confirmNewPassword: 'Abcdefg1' }, []],
  [
    { currentPassword: 'x', newPassword: 'abc', confirmNewPassword: 'abd' },
    ['equalsPassword', 'lengthValidation', 'numberValidation', 'uppercaseLetter'],
  ],
])('the password form %p breaks %p', (values, broken) => {
  expectBroken(getChangePasswordValidations(values), broken);
});

it('screen readers hear of each password rule whether it is met', () => {
  // Eight equal lower-case letters meet the rules on length and repetition, but not those on
  // capitals and digits, so both endings occur.
  const values = { currentPassword: 'x', newPassword: 'abcdefgh', confirmNewPassword: 'abcdefgh' };
  const found = getChangePasswordValidations(values);
  expect(passwordRules(found).map(({ accessibilityLabel }) => accessibilityLabel)).toEqual([
    '8 caracteres alfanuméricos. Válido',
    'Incluir ao menos uma letra maiúscula. Inválido',
    'Incluir ao menos um número. Inválido',
    'Nova senha deve ser igual a confirmação. Válido',
  ]);
});

// The first two rows differ only in the flag: without a current password there are no results
// unless the PIN is asked for alone. The rising "3456" is refused while the falling "4321" passes,
// and "0703" is the day and month of the birth date 1984-03-07. "25.0" breaks the length rule
// despite its four characters.
it.each<[pin: string, isPinOnly: boolean, broken?: string[], repeated?: string]>([
  ['2580', false, undefined],
  ['2580', true, []],
  ['4321', true, []],
  ['7a91', true, []],
  ['2580', true, ['equalsPassword'], '2581'],
  ['0703', true, ['numberIsBirthDate']],
  ['1123', true, ['numberSequenceValidation']],
  ['3456', true, ['numberSequenceContinuous']],
  ['12', true, ['lengthValidation']],
  ['25.0', true, ['lengthValidation']],
  ['abcd', true, ['numberValidation']],
])('the PIN %s, asked for alone: %p, breaks %p', (pin, isPinOnly, broken, repeated = pin) => {
  const values = { newPassword: pin, confirmNewPassword: repeated };
  expectBroken(getChangePasswordCardValidations(values, isPinOnly, '1984-03-07'), broken);
});

/** Expects these rules to be broken, named by the start of their names. Undefined means no results yet. */
function expectBroken(validations: Record<string, boolean | undefined>, broken?: string[]) {
  if (!broken) return expect(validations).toEqual({});
  const { enableSubmitButton, showValidations, ...errors } = validations;
  // Keeps the order of the validation's own keys, so the expected names have to be listed in that
  // order too.
  const marked = Object.keys(errors).filter((name) => errors[name]);
  // The lists must be equally long, so an unexpected broken rule fails the test as well as a
  // missing one.
  expect(marked).toEqual(broken.map((start) => expect.stringMatching(`^${start}`)));
  // The button may be enabled only if no rule is broken, while the results are shown in both
  // cases.
  expect({ enableSubmitButton, showValidations }).toEqual({
    enableSubmitButton: broken.length === 0,
    showValidations: true,
  });
}

/*
 * Renders the screen in a small stack of its own, with the device simulated and the error reporter
 * replaced by a mock. Each test presses the button and then looks at two results: which onboarding
 * screen was asked for, and whether the stored token is still there. The second tells whether the
 * old session was left.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { simulatedDevice } from '@/platform/simulated-device';
import { encryptUserBiometrics } from '@/services/biometrics';
import { SavedUserBiometricsSchema, SavedUserSchema, save } from '@/services/database';
import { useRoute } from '@/services/navigation';
import { SnackBarContext, type Status, useStatus } from '@/services/status';
import { getItem, setItem } from '@/services/storage';
import { turns } from '../../../test/turns';
import { TokenExpiredScreen } from './TokenExpiredScreen';

const addError = jest.fn();
const Stack = createNativeStackNavigator();
/**
 * Stands in for the real onboarding and prints the nested screen's name, so a test can find the
 * destination as text.
 */
const Onboarding = () => <Text>{String(useRoute<'onboarding'>().params?.screen)}</Text>;

const App = () => {
  // Keeps the rest of the default status and replaces just the function whose calls are checked.
  const status: Status = { ...useStatus(), addError };
  return (
    <SnackBarContext value={status}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="tokenExpired" component={TokenExpiredScreen} />
          <Stack.Screen name="onboarding" component={Onboarding} />
        </Stack.Navigator>
      </NavigationContainer>
    </SnackBarContext>
  );
};

/** Opens the screen, and waits until it knows the connection and the saved accounts. */
async function open() {
  render(<App />);
  await turns();
}
const signInAgain = () => act(async () => fireEvent.press(screen.getByText('Acessar novamente')));

const account = { login: 'ana@example.com', password: 'x', name: 'Ana' };
/**
 * Stores the account in both places, under the same id: as a saved user, and as an encrypted
 * record with biometrics switched on.
 */
const saveAccount = async () => {
  await save(SavedUserSchema, { uuid: '7', ...account });
  const flags = { isBiometricActive: true, showBiometricModal: false };
  const record = { id: '7', ...account, ...flags, lastModalAppearanceDate: new Date() };
  await save(SavedUserBiometricsSchema, encryptUserBiometrics(record));
};

beforeEach(async () => {
  localStorage.clear();
  // The device is shared by the tests, so what an earlier one changed has to be set back.
  simulatedDevice.change({ online: true, biometrics: 'pass' });
  await setItem('token', 'expired');
});

test('without a connection it shows an error and changes nothing', async () => {
  simulatedDevice.change({ online: false });
  await open();
  await signInAgain();
  expect(addError).toHaveBeenCalledWith({
    message: 'Ooops, erro de conexão! Verifique sua conexão com a internet.',
  });
  // The connection is checked before the session is left, so the token survives.
  expect(await getItem('token')).toBe('expired');
});

// Saved accounts open only if there is one and the prompt is passed. The other three cases end at
// the password.
test.each([
  ['no saved account', false, 'pass', 'onboarding/login'],
  ['a saved account and the finger', true, 'pass', 'onboarding/switch-saved-users'],
  ['a cancelled prompt', true, 'refuse', 'onboarding/login'],
  ['no sensor', true, 'none', 'onboarding/login'],
] as const)('%s', async (_case, isSaved, biometrics, route) => {
  // The sensor and the account are prepared before the screen opens, as in real use.
  simulatedDevice.change({ biometrics });
  if (isSaved) await saveAccount();
  await open();
  await signInAgain();
  expect(await screen.findByText(route)).toBeTruthy();
  // The old token is gone on both paths, also when the biometrics were refused.
  expect(await getItem('token')).toBeNull();
});

/*
 * These tests run the biometric hooks against a simulated device and the app's own storage and
 * database services, under a signed-in profile "ana". They cover the encrypted records, the rule
 * for suggesting biometrics, and the difference between asking the device directly and asking only
 * while the app's switch is on. State changes are wrapped in act, so each expectation reads the
 * hook after its updates.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { simulatedDevice } from '@/platform/simulated-device';
import { SavedUserBiometricsSchema, selectByPrimaryKey } from '@/services/database';
import { ProfileContext, useProfileService } from '@/services/profile';
import { setItem } from '@/services/storage';
import { useBiometry, useSavedUserBiometrics } from '.';

/**
 * The profile service keeps its real actions, and only its data is replaced. The id "ana" must
 * match the account below, because the hooks look up the current record by the profile's id.
 */
const renderSignedIn = <Result,>(hook: () => Result) =>
  renderHook(hook, {
    wrapper: ({ children }) => {
      const [state, actions] = useProfileService();
      const signedIn = { ...state, data: { profile: { id: 'ana' } } };
      return <ProfileContext value={[signedIn, actions]}>{children}</ProfileContext>;
    },
  }).result;

const account = {
  id: 'ana',
  name: 'Ana',
  login: '52998224725',
  password: '',
  isBiometricActive: true,
  showBiometricModal: true,
  lastModalAppearanceDate: new Date(0),
};

// The cases reuse the same storage keys, such as the sign-in counter and the switch, so a value
// left behind could decide the next result.
beforeEach(() => localStorage.clear());

it('keeps the record of a profile, its secrets unreadable', async () => {
  const records = renderSignedIn(useSavedUserBiometrics);
  await act(async () => {
    await records.current.saveUserBiometrics(account);
    // "bia" is saved later but has biometrics off, so the last active record must still be that of
    // "ana".
    await records.current.saveUserBiometrics({ ...account, id: 'bia', isBiometricActive: false });
    await records.current.getLastUserSavedBiometrics();
  });
  expect(records.current.usersBiometrics).toMatchObject({ uuid: 'ana', accessToken: '' });
  expect(records.current.savedUsersBiometrics).toHaveLength(2);
  // This reads the row straight from the database, past the hook that decrypts it, to show that
  // the login isn't stored as plain text.
  const stored = await selectByPrimaryKey(SavedUserBiometricsSchema, 'ana');
  expect(JSON.stringify(stored)).not.toContain(account.login);

  await act(() => records.current.removeUser('bia'));
  expect(await records.current.getSavedUserBiometricsById('bia')).toBeUndefined();
});

// Counts 1, 3, 6, 9 and so on are due; 0, 2 and a missing count are not. With the switch on, even
// a due count of 3 opens nothing.
it.each([
  { count: '1', opens: true },
  { count: '3', opens: true },
  { count: '9', opens: true },
  { count: '0', opens: false },
  { count: '2', opens: false },
  { count: undefined, opens: false },
  { count: '3', isOn: 'true', opens: false },
])('suggests biometrics after $count sign-ins, switched on $isOn: $opens', async (given) => {
  if (given.count) await setItem('loginWithPassword', given.count);
  if (given.isOn) await setItem('biometryActive', given.isOn);
  const records = renderSignedIn(useSavedUserBiometrics);
  // The wait ends only when a record for "ana" has been read from the database, and this test
  // doesn't write that row itself.
  await waitFor(() => expect(records.current.currentUserBiometrics).toBeDefined());
  await act(() => records.current.handleLoadCurrentUser());
  expect(records.current.showBiometricModal).toBe(given.opens);

  await act(() => records.current.handleCloseBiometricsModal());
  expect(records.current.showBiometricModal).toBe(false);
});

// In the last row the device would accept, but authAsync stops at the switch without asking it.
// verifyBiometrics ignores the switch and therefore succeeds.
it.each([
  { device: 'pass', isOn: 'true', confirmed: true, verified: true, error: '' },
  {
    device: 'refuse',
    isOn: 'true',
    confirmed: false,
    verified: false,
    error: 'Autenticação falhou.',
  },
  {
    device: 'pass',
    isOn: 'false',
    confirmed: false,
    verified: true,
    error: 'Você precisa habilitar a biometria no App',
  },
] as const)('asks a device that says $device, switched on $isOn', async (given) => {
  simulatedDevice.change({ biometrics: given.device });
  await setItem('biometryActive', given.isOn);
  const biometry = renderSignedIn(() => useBiometry({ onMount: false }));
  await waitFor(() => expect(biometry.current.hasPermission).toBe(true));
  await act(async () => expect(await biometry.current.authAsync()).toBe(given.confirmed));
  // The state must be checked before verifyBiometrics runs, because that call overwrites both
  // success and error.
  expect(biometry.current).toMatchObject({ success: given.confirmed, error: given.error });
  await act(async () => expect(await biometry.current.verifyBiometrics()).toBe(given.verified));
});

it('fails on a device without a sensor', async () => {
  simulatedDevice.change({ biometrics: 'none' });
  const biometry = renderSignedIn(() => useBiometry());
  const text = 'Biometria Nao suportada nesse dispositivo';
  // The failure reaches the caller as a rejection and also stays in the hook's error state, so
  // both are checked.
  await act(() => expect(biometry.current.verifyBiometrics()).rejects.toThrow(text));
  expect(biometry.current.error).toBe(text);
});

/*
 * Runs the app's entry with Firebase and the root component replaced, and checks that the app is
 * still registered when the crash service throws.
 */
import { getCrashlytics } from '@react-native-firebase/crashlytics';
import { AppRegistry } from 'react-native';
import { rootComponentName } from '@/settings';

jest.mock('@react-native-firebase/crashlytics', () => ({ getCrashlytics: jest.fn() }));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: jest.fn(),
  setBackgroundMessageHandler: jest.fn(),
}));
jest.mock('./Root', () => ({ Root: () => null }));

test('uncaught errors are reported from the start, which goes on without the crash service', () => {
  jest.mocked(getCrashlytics).mockImplementation(() => {
    throw new Error('The service is missing');
  });
  // Required here, not imported above, so that the entry runs after the mock is set to throw.
  require('../../index');
  expect(getCrashlytics).toHaveBeenCalled();
  expect(AppRegistry.getAppKeys()).toContain(rootComponentName);
});

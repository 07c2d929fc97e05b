/*
 * Starts the app from top to bottom: crash reports and the splash screen come first, then the
 * handler for background messages, and last `Root`, registered under the app's own name and
 * through Expo.
 */
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { crashLog } from './src/platform/crash-log';
import { pushMessaging } from './src/platform/push-messaging';
import { splashScreen } from './src/platform/splash-screen';
import { enqueueBackgroundNotification } from './src/root/backgroundQueue';
import { Root } from './src/root/Root';
import { rootComponentName } from './src/settings';

crashLog.reportUncaught();
splashScreen.keep();

// The process may have been started for nothing but such a message.
pushMessaging.setBackgroundHandler(enqueueBackgroundNotification);

AppRegistry.registerComponent(rootComponentName, () => Root);
registerRootComponent(Root);

import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { enqueueBackgroundNotification } from '@/app/backgroundQueue';
import { Root } from '@/app/Root';
import { pushMessaging } from '@/platform/push-messaging';
import { splashScreen } from '@/platform/splash-screen';
import { rootComponentName } from '@/settings';

splashScreen.keep();

// The process may have been started for nothing but such a message.
pushMessaging.setBackgroundHandler(enqueueBackgroundNotification);

AppRegistry.registerComponent(rootComponentName, () => Root);
registerRootComponent(Root);

import { type ConfigPlugin, withAppDelegate, withMainActivity } from 'expo/config-plugins';
import { rootComponentName } from '../src/settings/names';

/** Lets the native projects start the app by the name under which index.ts registers it. */
export const withRootComponentName: ConfigPlugin = (config) =>
  withAppDelegate(
    withMainActivity(config, (activity) => {
      const start = 'getMainComponentName(): String = ';
      replace(activity.modResults, `${start}"main"`, `${start}"${rootComponentName}"`);
      return activity;
    }),
    (delegate) => {
      // On iOS Expo's scene delegate starts the app and reads the name from this property.
      const factory = '  var reactNativeFactory: RCTReactNativeFactory?\n';
      const name = `  var reactNativeFactoryModuleName: String { "${rootComponentName}" }\n`;
      replace(delegate.modResults, factory, factory + name);
      return delegate;
    },
  );

/**
 * Lets the activity keep the newest intent. If Android has ended the app but still lists it among the
 * recent apps, it starts the app with the old intent and then hands over the intent of the pressed
 * message. Firebase reads the message from the intent that the activity has kept.
 */
export const withNewestIntent: ConfigPlugin = (config) =>
  withMainActivity(config, (activity) => {
    const creation = '  override fun onCreate(savedInstanceState: Bundle?) {\n';
    const handover = `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`;
    replace(activity.modResults, creation, handover + creation);
    return activity;
  });

/**
 * Runs the app's code when a push message starts the iPhone app in the background. Expo starts the code
 * only with the first scene, which may come much later, and Firebase drops the message after 25 seconds.
 * If the code runs already, the call does nothing. In release builds `default()` gives nil, with which the
 * call would crash.
 */
export const withStartForMessages: ConfigPlugin = (config) =>
  withAppDelegate(config, (delegate) => {
    const next = '  // Linking API\n';
    const start = `  public override func application(
    _ application: UIApplication,
    didReceiveRemoteNotification userInfo: [AnyHashable: Any],
    fetchCompletionHandler completionHandler: @escaping (UIBackgroundFetchResult) -> Void
  ) {
    if let factory = reactNativeFactory {
      factory.rootViewFactory.initializeReactHost(
        withLaunchOptions: nil,
        bundleConfiguration: factory.bundleConfiguration,
        devMenuConfiguration: RCTDevMenuConfiguration.default() ?? RCTDevMenuConfiguration())
    }
    super.application(application, didReceiveRemoteNotification: userInfo, fetchCompletionHandler: completionHandler)
  }

`;
    replace(delegate.modResults, next, start + next);
    return delegate;
  });

/**
 * Tells the iPhone app which pressed message has started it. iOS tells this only to code that listens
 * before the launch ends, but Firebase's library begins to listen after it. So the library is asked
 * earlier. Swift doesn't know its class, and finds it by its name.
 */
export const withPressedMessages: ConfigPlugin = (config) =>
  withAppDelegate(config, (delegate) => {
    const end =
      '    return super.application(application, didFinishLaunchingWithOptions: launchOptions)\n';
    const listen = `    let center = NSClassFromString("RNFBMessagingUNUserNotificationCenter") as? NSObject.Type
    let shared = center?.perform(NSSelectorFromString("sharedInstance"))?.takeUnretainedValue() as? NSObject
    shared?.perform(NSSelectorFromString("observe"))

`;
    replace(delegate.modResults, end, listen + end);
    return delegate;
  });

function replace(file: { contents: string }, code: string, changed: string) {
  if (file.contents.includes(changed)) return;
  if (!file.contents.includes(code)) throw new Error(`The native project has no ${code}`);
  file.contents = file.contents.replace(code, changed);
}

import { type ConfigPlugin, withAppDelegate, withMainActivity } from 'expo/config-plugins';
import { rootComponentName } from '../src/settings/names';

/** The native projects start the app by the name under which index.ts registers it. */
export const withRootComponentName: ConfigPlugin = (config) =>
  withAppDelegate(
    withMainActivity(config, (activity) => {
      const start = 'getMainComponentName(): String = ';
      replace(activity.modResults, `${start}"main"`, `${start}"${rootComponentName}"`);
      return activity;
    }),
    (delegate) => {
      // The scene delegate, which starts the app, asks for the name.
      const factory = '  var reactNativeFactory: RCTReactNativeFactory?\n';
      const name = `  var reactNativeFactoryModuleName: String { "${rootComponentName}" }\n`;
      replace(delegate.modResults, factory, factory + name);
      return delegate;
    },
  );

function replace(file: { contents: string }, code: string, changed: string) {
  if (file.contents.includes(changed)) return;
  if (!file.contents.includes(code)) throw new Error(`The native project has no ${code}`);
  file.contents = file.contents.replace(code, changed);
}

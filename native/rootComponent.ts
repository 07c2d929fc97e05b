import { type ConfigPlugin, withAppDelegate, withMainActivity } from 'expo/config-plugins';
import { rootComponentName } from '../src/settings/names';

/** The native projects start the app by the name under which index.ts registers it. */
export const withRootComponentName: ConfigPlugin = (config) =>
  withAppDelegate(
    withMainActivity(config, (activity) => {
      rename(activity.modResults, 'getMainComponentName(): String = "main"');
      return activity;
    }),
    (delegate) => {
      rename(delegate.modResults, 'withModuleName: "main"');
      return delegate;
    },
  );

function rename(file: { contents: string }, line: string) {
  const renamed = line.replace('"main"', `"${rootComponentName}"`);
  if (file.contents.includes(renamed)) return;
  if (!file.contents.includes(line)) throw new Error(`The native project has no ${line}`);
  file.contents = file.contents.replace(line, renamed);
}

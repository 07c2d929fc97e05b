import Constants from 'expo-constants';
import type { BuildSettings } from './names';

export { type BuildSettings, rootComponentName } from './names';

/** The build settings by name; one that the build left out is an empty text. */
export const settings = (Constants.expoConfig?.extra?.settings ?? {}) as BuildSettings;

/** Address of the simulated device that stands in for a phone in the browser; empty on phones. */
export const deviceSimulatorUrl: string = Constants.expoConfig?.extra?.deviceSimulatorUrl ?? '';

/** The app's version: three numbers joined by dots. */
export const version: string = Constants.expoConfig?.version ?? '';

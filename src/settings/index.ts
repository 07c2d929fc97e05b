import Constants from 'expo-constants';
import type { BuildSettings } from './names';

export { rootComponentName } from './names';

/** The build settings by name; one that the build left out is an empty text. */
export const settings = (Constants.expoConfig?.extra?.settings ?? {}) as BuildSettings;

/** Address of the simulated device that stands in for a phone in the browser; empty on phones. */
export const deviceSimulatorUrl: string = Constants.expoConfig?.extra?.deviceSimulatorUrl ?? '';

/** The app's version: three numbers joined by dots. */
export const version: string = Constants.expoConfig?.version ?? '';

/** A client company whose people have contact channels of their own; `groupId` is its group. */
export const quelba = {
  groupId: '180',
  siteUrl: settings.QUELBA_SITE_URL,
  email: settings.QUELBA_EMAIL,
  tel1: settings.QUELBA_TOLL_FREE_PHONE,
  tel2: settings.QUELBA_PHONE,
  attendanceHour: '8h às 18h',
  attendanceDays: 'Segunda a sexta',
};

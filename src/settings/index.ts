import Constants from 'expo-constants';
import type { BuildSettings } from './names';

export { rootComponentName } from './names';

/** The build settings by name. A setting that was not given is an empty text. */
export const settings = (Constants.expoConfig?.extra?.settings ?? {}) as BuildSettings;

/** Where the sandbox controls the simulated phone and answers for Firebase; empty in production. */
export const deviceSimulatorUrl: string = Constants.expoConfig?.extra?.deviceSimulatorUrl ?? '';

/** The app's version: three numbers joined by dots. */
export const version: string = Constants.expoConfig?.version ?? '';

/** A client company whose employees have their own contact channels. */
export const quelba = {
  groupId: '180',
  siteUrl: settings.QUELBA_SITE_URL,
  email: settings.QUELBA_EMAIL,
  tel1: settings.QUELBA_TOLL_FREE_PHONE,
  tel2: settings.QUELBA_PHONE,
  attendanceHour: '8h às 18h',
  attendanceDays: 'Segunda a sexta',
};

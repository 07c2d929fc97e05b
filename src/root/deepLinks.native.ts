import type { LinkingOptions } from '@react-navigation/native';
import { HOME_SCREEN } from '@/routes';
import { settings } from '@/settings';

/** The only known link has no screen, so it just opens the app. */
export const deepLinks: LinkingOptions<object> = {
  prefixes: [`${settings.APP_IDENTIFIER}://Main`],
  config: { screens: { Home: HOME_SCREEN.HOME_MAIN } },
};

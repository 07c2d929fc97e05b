import type { LinkingOptions } from '@react-navigation/native';
import { HOME_SCREEN } from '@/routes';
import { settings } from '@/settings';

/** The one known path has no screen of its own: such a link opens the app as usual. */
export const deepLinks: LinkingOptions<object> = {
  prefixes: [`${settings.APP_IDENTIFIER}://Main`],
  config: { screens: { Home: HOME_SCREEN.HOME_MAIN } },
};

import type { LinkingOptions } from '@react-navigation/native';
import { settings } from '@/settings';

/** The only known link has no screen, so it just opens the app. */
export const deepLinks: LinkingOptions<object> = {
  prefixes: [`${settings.APP_IDENTIFIER}://Main`],
  config: { screens: { Home: 'home/main' } },
};

import type { LinkingOptions } from '@react-navigation/native';

/** Off in browsers, because the address would show the data that screens pass to each other. */
export const deepLinks: LinkingOptions<ReactNavigation.RootParamList> | undefined = undefined;

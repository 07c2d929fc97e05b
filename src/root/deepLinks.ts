import type { LinkingOptions } from '@react-navigation/native';

/** In a browser the address stays out of it: it would show what screens hand to one another. */
export const deepLinks: LinkingOptions<ReactNavigation.RootParamList> | undefined = undefined;

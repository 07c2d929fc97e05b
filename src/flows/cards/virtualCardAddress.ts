import { settings } from '@/settings';

/** The address of the issuer's page that shows the number of the token's card. */
export const virtualCardAddress = (token: string) =>
  `${settings.URL_VIRTUAL_CARD}?token=${token}&env=prod`;

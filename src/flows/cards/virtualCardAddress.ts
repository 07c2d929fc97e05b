import { settings } from '@/settings';

/** The card issuer's page with the number of the card that the token opens. */
export const virtualCardAddress = (token: string) =>
  `${settings.URL_VIRTUAL_CARD}?token=${token}&env=prod`;

import { AUTHORIZED_NETWORK_FROM_PUSH } from './authorized-network';
import { HOME_FROM_PUSH } from './home';
import { HOME_VORNA_BENEFITS_FROM_PUSH } from './home-vorna-benefits';
import { INCENTIVE_FROM_PUSH } from './incentive';
import { MEDICATIONS_FROM_PUSH } from './medications';
import { MORE_FROM_PUSH } from './more';
import { NOTIFICATION_FROM_PUSH } from './notification';
import { PARTNERS_FROM_PUSH } from './partners';
import { PRESCRIPTION_FROM_PUSH } from './prescription';
import { PROFILE_FROM_PUSH } from './profile';
import { PROGRAMS_FROM_PUSH } from './programs';
import { REFUND_FROM_PUSH } from './refund';
import type { PlainPlace, RootRoute } from './root';
import { TERMS_VORNA_FROM_PUSH } from './terms-vorna';
import { TOKEN_FROM_PUSH } from './token';
import { VORNA_BENEFITS_FROM_PUSH } from './vorna-benefits';
import { VORNA_BENEFITS_V2_FROM_PUSH } from './vorna-benefits-v2';

/**
 * The screens that a push message may open, by its stack. Each stands at
 * its route's table: screens of signed-in users that need no further data.
 */
export const FROM_PUSH: { readonly [Stack in RootRoute]?: readonly PlainPlace[] } = {
  'home-vorna-benefits': HOME_VORNA_BENEFITS_FROM_PUSH,
  'vorna-benefits-v2': VORNA_BENEFITS_V2_FROM_PUSH,
  home: HOME_FROM_PUSH,
  notification: NOTIFICATION_FROM_PUSH,
  more: MORE_FROM_PUSH,
  'authorized-network': AUTHORIZED_NETWORK_FROM_PUSH,
  medications: MEDICATIONS_FROM_PUSH,
  prescription: PRESCRIPTION_FROM_PUSH,
  refund: REFUND_FROM_PUSH,
  incentive: INCENTIVE_FROM_PUSH,
  partners: PARTNERS_FROM_PUSH,
  programs: PROGRAMS_FROM_PUSH,
  profile: PROFILE_FROM_PUSH,
  token: TOKEN_FROM_PUSH,
  'vorna-benefits': VORNA_BENEFITS_FROM_PUSH,
  'terms-vorna': TERMS_VORNA_FROM_PUSH,
};

import { keyValueStore } from '@/platform/key-value-store';
import { SECURE_KEYS, TERMS_STORAGE_KEYS } from './keys';
import { getItem, removeItem } from './plain';

/** The keys that a sign-out keeps. */
const KEPT: readonly string[] = [
  'refreshToken',
  'incentive_terms_accepted',
  TERMS_STORAGE_KEYS.LOGIN_TERMS,
  // The queue of push messages is kept even if it is empty, because a message may come meanwhile.
  '@notifications_queue_v1',
];

/** Also kept, but not if the text is empty. */
const KEPT_WITH_TEXT: readonly string[] = [
  'biometryActive',
  'biometryOwner',
  'viewBiometricLogin',
  'countLoginModal',
  'showLoginModal',
  'loginWithPassword',
  'messaging_token_outdated',
  'messaging_token_owner',
  'incentive_open_request',
  'opening_messages_used',
];

/** Also kept with `keepsSession`: the session and the person's data that all profiles share. */
const SESSION_KEYS: readonly string[] = [
  'token',
  'sso_profile_data',
  'beneficiary_profiles',
  'fcm_token',
  'alredyDoInterceptorLiveness',
  TERMS_STORAGE_KEYS.USER_TERMS,
];

type ClearOptions = { keepsSession?: boolean };

/**
 * Empties the store, except for the data that a sign-out keeps: the settings for the sign-in, the accepted
 * terms, the person whose push messages the phone gets, and a request for money that has no answer yet.
 */
export async function clear({ keepsSession = false }: ClearOptions = {}): Promise<void> {
  const kept = new Set([...KEPT, ...(keepsSession ? SESSION_KEYS : [])]);
  for (const key of KEPT_WITH_TEXT) if (await getItem(key)) kept.add(key);
  const isLost = (key: string) => !kept.has(key);

  for (const key of SECURE_KEYS.filter(isLost)) await removeItem(key);
  await keyValueStore.removeItems((await keyValueStore.keys()).filter(isLost));
}

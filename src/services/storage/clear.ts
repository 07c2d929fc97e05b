import { keyValueStore } from '@/platform/key-value-store';
import { SECURE_KEYS, TERMS_STORAGE_KEYS } from './keys';
import { getItem, removeItem, setItem } from './plain';

const READ_ORDER = [
  'incentive_terms_accepted',
  'incentive_open_request',
  TERMS_STORAGE_KEYS.LOGIN_TERMS,
  'biometryActive',
  'biometryOwner',
  'refreshToken',
  'viewBiometricLogin',
  'countLoginModal',
  'showLoginModal',
  'loginWithPassword',
  'messaging_token_outdated',
  'messaging_token_owner',
  '@notifications_queue_v1',
  'opening_messages_used',
] as const;

type KeptKey = (typeof READ_ORDER)[number];

const WRITE_ORDER: readonly { key: KeptKey; evenEmpty?: true }[] = [
  { key: 'viewBiometricLogin' },
  { key: 'loginWithPassword' },
  { key: 'biometryActive' },
  { key: 'biometryOwner' },
  { key: 'refreshToken', evenEmpty: true },
  { key: 'incentive_terms_accepted', evenEmpty: true },
  { key: TERMS_STORAGE_KEYS.LOGIN_TERMS, evenEmpty: true },
  { key: 'incentive_open_request' },
  { key: 'countLoginModal' },
  { key: 'showLoginModal' },
  { key: 'messaging_token_outdated' },
  { key: 'messaging_token_owner' },
  { key: '@notifications_queue_v1' },
  { key: 'opening_messages_used' },
];

/** Also kept with `keepsSession`: the session and the person's data that all profiles share. */
const SESSION_KEYS = [
  'token',
  'sso_profile_data',
  'beneficiary_profiles',
  'fcm_token',
  'alredyDoInterceptorLiveness',
  TERMS_STORAGE_KEYS.USER_TERMS,
];

type ClearOptions = { keepsSession?: boolean };

let lastClear: Promise<void> = Promise.resolve();

/**
 * Empties the store, except for the data that a sign-out keeps: the settings for the sign-in, the accepted
 * terms, the person whose push messages the phone gets, and a request for money that has no answer yet.
 */
export function clear(options: ClearOptions = {}): Promise<void> {
  // Two clears never run at once: the second would read the kept values from an empty store.
  const next = lastClear.then(() => clearNow(options));
  lastClear = next.catch(() => undefined);
  return next;
}

async function clearNow({ keepsSession = false }: ClearOptions): Promise<void> {
  const kept = new Map<KeptKey, string | null>();
  for (const key of READ_ORDER) kept.set(key, await getItem(key));
  const session = new Map<string, string | null>();
  if (keepsSession) for (const key of SESSION_KEYS) session.set(key, await getItem(key));

  await keyValueStore.clear();
  for (const key of SECURE_KEYS) if (!session.has(key)) await removeItem(key);

  for (const { key, evenEmpty } of WRITE_ORDER) {
    const value = kept.get(key);
    if (value || (evenEmpty && value === '')) await setItem(key, value);
  }
  for (const [key, value] of session) if (value !== null) await setItem(key, value);
}

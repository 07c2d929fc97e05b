import { keyValueStore } from '@/platform/key-value-store';
import { SECURE_KEYS, TERMS_STORAGE_KEYS } from './keys';
import { getItem, removeItem, setItem } from './plain';

const READ_ORDER = [
  'incentive_terms_accepted',
  TERMS_STORAGE_KEYS.LOGIN_TERMS,
  'biometryActive',
  'biometryOwner',
  'refreshToken',
  'viewBiometricLogin',
  'countLoginModal',
  'showLoginModal',
  'loginWithPassword',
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
  { key: 'countLoginModal' },
  { key: 'showLoginModal' },
];

let lastClear: Promise<void> = Promise.resolve();

/** Empties the store but for what outlives a sign-out: sign-in preferences and accepted terms. */
export function clear(): Promise<void> {
  // One after another: a clear that read its kept keys from an emptied store would lose them.
  const next = lastClear.then(clearNow);
  lastClear = next.catch(() => undefined);
  return next;
}

async function clearNow(): Promise<void> {
  const kept = new Map<KeptKey, string | null>();
  for (const key of READ_ORDER) kept.set(key, await getItem(key));

  await keyValueStore.clear();
  for (const key of SECURE_KEYS) await removeItem(key);

  for (const { key, evenEmpty } of WRITE_ORDER) {
    const value = kept.get(key);
    if (value || (evenEmpty && value === '')) await setItem(key, value);
  }
}

import { useMemo } from 'react';
import { remoteConfig } from '@/platform/remote-config';
import { settings } from '@/settings';

/** A value of the remote configuration. A build setting can override it. */
export const getRemoteConfig = (key: string) => forced[key] || remoteConfig.getText(key) || null;

/** Gives the value. With `invalidate`, the next fetch loads new values if half a minute has passed. */
export const getRemoteConfigInvalidateCache = async (key: string, invalidate = false) => {
  if (forced[key]) return forced[key];
  try {
    if (invalidate) await remoteConfig.setMinimumFetchInterval(30_000);
    return remoteConfig.getText(key) || null;
  } catch {
    return null;
  }
};

/** Reads a value that is written as JSON. Gives the default if it is missing or unreadable. */
export const getJsonRC = <Value>(key: string, defaultValue: Value): Value => {
  const text = getRemoteConfig(key);
  // A build setting that is not a text needs no reading.
  if (typeof text !== 'string') return defaultValue;
  try {
    return JSON.parse(text) ?? defaultValue;
  } catch {
    return defaultValue;
  }
};

/** A hook for `getJsonRC` that reads the value again when one of the dependencies changes. */
export const useJsonRC = <Value>(
  key: string,
  defaultValue: Value,
  dependencies: readonly unknown[] = [],
): Value =>
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says when to read again
  useMemo(() => getJsonRC(key, defaultValue), dependencies);

const readForced = (): Record<string, string> => {
  try {
    return JSON.parse(settings.FORCE_REMOTE_CONFIG) ?? {};
  } catch {
    return {};
  }
};

const forced = readForced();

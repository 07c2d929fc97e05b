import { useMemo } from 'react';
import { remoteConfig } from '@/platform/remote-config';
import { settings } from '@/settings';

/** A value of the remote configuration, or of the build setting that wins over it. */
export const getRemoteConfig = (key: string) => forced[key] || remoteConfig.getText(key) || null;

/** The same; with the flag, the next fetch asks the server when the last one is half a minute old. */
export const getRemoteConfigInvalidateCache = async (key: string, invalidate = false) => {
  if (forced[key]) return forced[key];
  try {
    if (invalidate) await remoteConfig.setMinimumFetchInterval(30_000);
    return remoteConfig.getText(key) || null;
  } catch {
    return null;
  }
};

/** A value that is written as JSON; the default when there is none or it can't be read. */
export const getJsonRC = <Value>(key: string, defaultValue: Value): Value => {
  const text = getRemoteConfig(key);
  // A build setting may hold other kinds of values; they are not JSON texts.
  if (typeof text !== 'string') return defaultValue;
  try {
    return JSON.parse(text) ?? defaultValue;
  } catch {
    return defaultValue;
  }
};

/** The same, read when the component mounts and when one of the dependencies changes. */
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

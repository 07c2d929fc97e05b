import { useEffect, useState } from 'react';
import { type Permission, permissions } from '@/platform/permissions';

/**
 * Asks once for the permissions that are not granted yet. Gives true or false for each permission, in
 * the same order, or an empty list until the answers are known.
 */
export function usePermissions(asked: readonly Permission[]): readonly boolean[] {
  const [granted, setGranted] = useState<readonly boolean[]>([]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked when the screen opens, and not again
  useEffect(() => {
    let isGone = false;
    ensure([...new Set(asked)])
      .catch(() => [false])
      .then((flags) => isGone || setGranted(flags));
    return () => {
      isGone = true;
    };
  }, []);

  return granted;
}

async function ensure(asked: readonly Permission[]): Promise<boolean[]> {
  if (asked.length === 0) return [false];
  const known = await permissions.check(asked);
  const missing = asked.filter((_, position) => known[position] !== 'granted');
  const answers = missing.length > 0 ? await permissions.request(missing) : [];
  return asked.map((name) => {
    const position = missing.indexOf(name);
    return position < 0 || answers[position] === 'granted';
  });
}

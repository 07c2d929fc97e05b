import { useEffect, useState } from 'react';
import { type Permission, permissions } from '@/platform/permissions';
import { useReturnToApp } from '@/services/timing';

/**
 * Asks once for the permissions that are not granted yet. Gives true or false for each permission, in
 * the same order, or an empty list until the answers are known. The user may have changed them in the
 * phone's settings, so they are read again when the user returns to the app.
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

  useReturnToApp(async () => {
    const statuses = await permissions.check(asked).catch(() => []);
    // Until the first answer, the dialog that asks for it may be open.
    if (statuses.length > 0 && granted.length > 0) {
      setGranted(statuses.map((status) => status === 'granted'));
    }
  });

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

import { useCallback, useEffect, useRef, useState } from 'react';
import { probes } from './probes';

export type ServerStatus = 'checking' | 'ok' | 'error';

/** The app's services. Each is tested when the screen opens, and again by its `check`. */
export function useServersStatus() {
  const [statuses, setStatuses] = useState<readonly ServerStatus[]>(() =>
    probes.map(() => 'checking'),
  );
  const isGone = useRef(false);

  const check = useCallback(async (position: number) => {
    const report = (status: ServerStatus) =>
      !isGone.current &&
      setStatuses((last) => last.map((old, index) => (index === position ? status : old)));
    report('checking');
    const isReached = await probes[position]?.reach().catch(() => false);
    report(isReached ? 'ok' : 'error');
  }, []);

  useEffect(() => {
    isGone.current = false;
    for (const position of probes.keys()) void check(position);
    return () => {
      isGone.current = true;
    };
  }, [check]);

  const servers = probes.map(({ name }, position) => ({
    name,
    status: statuses[position] ?? 'checking',
    check: () => void check(position),
  }));
  return { servers };
}

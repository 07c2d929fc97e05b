import { useInsertionEffect, useRef } from 'react';

/** A reference that always has the newest value, for functions that are created only once. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
}

import { useInsertionEffect, useRef } from 'react';

/** The newest value, for functions that are made once. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
}

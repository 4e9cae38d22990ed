import { useEffect, useRef } from 'react';

/** What the last render gave, for a callback that outlives its own. An effect calls an effect event instead. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  });
  return latest;
}

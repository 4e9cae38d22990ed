import { isEqual } from 'es-toolkit';
import { useAtom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import type { persistedAtom } from './persistedAtom';

/** The latest answer and, until this start has one, that of the last: so the answer moves nothing on the screen. */
export function useLastHeard<Value>(
  atom: ReturnType<typeof persistedAtom<Value>>,
  latest: Value | undefined,
): Value {
  const [stored, setStored] = useAtom(atom);
  const store = useEffectEvent((value: Value) => {
    if (!isEqual(value, stored)) setStored(() => value);
  });
  // Not when the stored value changes: a logout clears it while the answer is still there.
  useEffect(() => {
    if (latest !== undefined) store(latest);
  }, [latest]);
  return latest ?? stored;
}

import { useEffect, useRef } from 'react';

const DELAY_MS = 200;

/** A backspace in the empty input removes the last chip, unless it is the one that emptied the input. */
export function useBackspaceRemoval() {
  const removal = useRef<ReturnType<typeof setTimeout>>(undefined);
  const emptiedAt = useRef(Number.NEGATIVE_INFINITY);

  useEffect(() => () => clearTimeout(removal.current), []);

  function cancel() {
    clearTimeout(removal.current);
  }

  return {
    cancel,
    noteEmptied() {
      emptiedAt.current = performance.now();
      cancel();
    },
    schedule(remove: () => void) {
      if (performance.now() - emptiedAt.current < DELAY_MS) return;
      cancel();
      removal.current = setTimeout(remove, DELAY_MS);
    },
  };
}

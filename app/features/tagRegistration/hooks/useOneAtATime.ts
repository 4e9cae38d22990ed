import { useRef } from 'react';

/** Two presses can come before the button is drawn as busy. The second one does nothing then. */
export function useOneAtATime<Inputs extends unknown[]>(work: (...inputs: Inputs) => Promise<unknown>) {
  const isUnderWay = useRef(false);
  return async (...inputs: Inputs) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    await work(...inputs).finally(() => {
      isUnderWay.current = false;
    });
  };
}

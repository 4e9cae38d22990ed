import { useEffect, useState } from 'react';

/** Follows the flag up at once, and down only after a delay. */
export function useLingeringFlag(flag: boolean, delayMs: number) {
  const [isLingering, setIsLingering] = useState(flag);
  if (flag && !isLingering) setIsLingering(true);

  useEffect(() => {
    if (flag || !isLingering) return;
    const timer = setTimeout(() => setIsLingering(false), delayMs);
    return () => clearTimeout(timer);
  }, [flag, isLingering, delayMs]);

  return flag || isLingering;
}

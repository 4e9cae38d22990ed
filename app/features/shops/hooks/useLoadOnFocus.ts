import { useFocusEffect } from '@react-navigation/native';
import { preserveNearbySelectionAtom } from '@tarvo/core/domains/shops/nearby/nearbyAtoms';
import { useStore } from 'jotai';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

/** Loads once for each visit, as soon as `isReady`, unless the screen was left with its selection preserved. */
export function useLoadOnFocus(isReady: boolean, load: () => void) {
  const store = useStore();
  const [isDue, setIsDue] = useState(false);
  const hasLoaded = useRef(false);

  useFocusEffect(
    useCallback(() => {
      // A section that has never loaded has only its skeleton to preserve.
      setIsDue(!store.get(preserveNearbySelectionAtom) || !hasLoaded.current);
      store.set(preserveNearbySelectionAtom, false);
      return () => setIsDue(false);
    }, [store]),
  );

  const run = useEffectEvent(load);
  useEffect(() => {
    if (!isDue || !isReady) return;
    hasLoaded.current = true;
    setIsDue(false);
    run();
  }, [isDue, isReady]);
}

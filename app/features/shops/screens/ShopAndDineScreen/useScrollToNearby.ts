import { useFocusEffect } from '@react-navigation/native';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { ScrollView, View } from 'react-native';

/** The sections above take a while to reach their height. */
const SETTLING_MS = 1500;

/** Scrolls to the anchor once for each request, which it then takes out of the route. */
export function useScrollToNearby(isRequested: boolean) {
  const navigation = useTypedNavigation();
  const scroller = useRef<ScrollView>(null);
  const anchor = useRef<View>(null);
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), SETTLING_MS);
    return () => clearTimeout(timer);
  }, []);

  useFocusEffect(
    useCallback(() => {
      if (!isRequested || !isReady) return;
      // Relative to the anchor's parent, which is the scrolling content.
      anchor.current?.measure((_x, y) => scroller.current?.scrollTo({ y, animated: true }));
      navigation.setParams({ scrollToNearby: undefined });
    }, [isRequested, isReady, navigation]),
  );

  return [scroller, anchor] as const;
}

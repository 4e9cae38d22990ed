/*
 * Scrolls a view to its top when the screen has focus and the route asks for it, then clears the
 * request.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useCallback, useRef } from 'react';
import type { ScrollView } from 'react-native';

/** Gives the ref of the view that the route's `scrollToTop` parameter scrolls. */
export function useScrollToTopRequest(isRequested = false) {
  const navigation = useTypedNavigation();
  const scrollView = useRef<ScrollView>(null);

  useFocusEffect(
    useCallback(() => {
      if (!isRequested) return;
      scrollView.current?.scrollTo({ y: 0, animated: true });
      // Left in place, the parameter would scroll again at each return, and a second request with
      // the same value would change nothing.
      navigation.setParams({ scrollToTop: undefined });
    }, [isRequested, navigation]),
  );
  return scrollView;
}

import { useOnFocusChange } from '@tarvo/core/navigation/useOnFocusChange';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useInterval } from '@tarvo/ui/hooks/useInterval';
import type { SnapListHandle } from '@tarvo/ui/molecules/SnapList';
import { useCallback, useRef } from 'react';

/**
 * Gives the properties of a pager that turns its own pages while the screen has focus, and a way to stop it.
 * A touch stops it too, until the next focus or another number of pages.
 */
export function useSelfScrolling(pageCount: number, periodMs = 5000) {
  const navigation = useTypedNavigation();
  const pager = useRef<SnapListHandle>(null);
  const page = useRef(0);

  // A new function restarts the timer.
  const turnPage = useCallback(() => {
    if (pageCount > 1 && navigation.isFocused()) pager.current?.scrollToPage((page.current + 1) % pageCount);
  }, [pageCount, navigation]);
  const [restart, stop] = useInterval(turnPage, periodMs);
  useOnFocusChange({ onFocus: restart, onBlur: stop });

  const pagerProps = {
    ref: pager,
    isOnePagePerSwipe: true,
    initialNumToRender: pageCount,
    removeClippedSubviews: false,
    onTouchStart: stop,
    onDragStart: stop,
    onPageChange(next: number) {
      page.current = next;
    },
  };
  return [pagerProps, stop] as const;
}

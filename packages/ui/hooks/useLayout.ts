import { useCallback, useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

/** The box that a view was last laid out in, and the `onLayout` handler that keeps it. */
export function useLayout() {
  const [layout, setLayout] = useState<LayoutRectangle | null>(null);
  const onLayout = useCallback(({ nativeEvent: { layout: box } }: LayoutChangeEvent) => {
    // A browser measures a covered screen as empty, which would move its content meanwhile.
    if (box.width > 0 || box.height > 0) setLayout(box);
  }, []);
  return [layout, onLayout] as const;
}

import { type Ref, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

/**
 * The `CellRendererComponent` of a recycling list that can shrink. A browser reports a layout a moment late,
 * and the list throws when it hears of a row that it no longer has.
 */
export function RecyclingCell({ onLayout, ...props }: ViewProps & { ref?: Ref<View> }) {
  const latestOnLayout = useRef(onLayout);

  useLayoutEffect(() => {
    latestOnLayout.current = onLayout;
    return () => {
      latestOnLayout.current = undefined;
    };
  }, [onLayout]);

  return <View {...props} onLayout={(event) => latestOnLayout.current?.(event)} />;
}

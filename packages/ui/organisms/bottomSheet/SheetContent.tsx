import { BottomSheetView, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import type { ComponentProps } from 'react';
import { useCoveredPage } from '../../providers/bottomSheet/PageBeneath';

/** Any field in it lifts the sheet above the keyboard. By itself the library does so only for its own. */
export function SheetContent(props: ComponentProps<typeof BottomSheetView>) {
  const { animatedKeyboardState } = useBottomSheetInternal();
  useCoveredPage();
  return (
    <BottomSheetView
      onFocus={({ nativeEvent }) =>
        animatedKeyboardState.set((state) => ({ ...state, target: nativeEvent.target }))
      }
      {...props}
    />
  );
}

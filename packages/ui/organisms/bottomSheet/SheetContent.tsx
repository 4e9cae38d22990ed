import { BottomSheetView, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import type { ComponentProps } from 'react';

/** Any field in it lifts the sheet above the keyboard. By itself the library does so only for its own. */
export function SheetContent(props: ComponentProps<typeof BottomSheetView>) {
  const { animatedKeyboardState } = useBottomSheetInternal();
  return (
    <BottomSheetView
      onFocus={({ nativeEvent }) =>
        animatedKeyboardState.set((state) => ({ ...state, target: nativeEvent.target }))
      }
      {...props}
    />
  );
}

/*
 * The backdrop of a bottom sheet: gone at index -1, where the sheet is closed, and closing it when
 * pressed.
 */
import { BottomSheetBackdrop } from '@gorhom/bottom-sheet';
import type { ComponentProps } from 'react';

export type BackdropProps = ComponentProps<typeof BottomSheetBackdrop>;

export function Backdrop({ style, ...props }: BackdropProps) {
  return <BottomSheetBackdrop style={[style]} disappearsOnIndex={-1} pressBehavior="close" {...props} />;
}

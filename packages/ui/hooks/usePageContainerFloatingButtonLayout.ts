import { SPACINGS } from '../tokens/spacings';
import {
  type FloatingButtonOptions,
  useCTAButtonStyle,
  useFloatingButtonClearance,
} from './useCTAButtonStyle';
import { useKeyboardHeight } from './useKeyboardHeight';
import { useLayout } from './useLayout';

/**
 * Lets a page's last content scroll out from under its floating button.
 * Gives the page's content style, the button's style, its measured box and its `onLayout`.
 */
export function usePageContainerFloatingButtonLayout(options: FloatingButtonOptions = {}) {
  const buttonStyle = useCTAButtonStyle(options);
  const [buttonLayout, onButtonLayout] = useLayout();
  const clearance = useFloatingButtonClearance();
  const [, keyboardHeight] = useKeyboardHeight();

  const lift =
    options.isAdjustButtonPositionByKeyboard && keyboardHeight > 0 ? keyboardHeight + SPACINGS.c16 : 0;
  const contentStyle = { paddingBottom: (buttonLayout?.height ?? 0) + SPACINGS.c20 + clearance + lift };

  return [contentStyle, buttonStyle, buttonLayout, onButtonLayout] as const;
}

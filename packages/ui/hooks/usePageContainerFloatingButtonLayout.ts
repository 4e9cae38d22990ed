import { device } from '@tarvo/platform/device';
import { SPACINGS } from '../tokens/spacings';
import {
  type FloatingButtonOptions,
  useCTAButtonStyle,
  useFloatingButtonClearance,
} from './useCTAButtonStyle';
import { useIsIosHomeButton } from './useIsIosHomeButton';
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
  const isIosHomeButton = useIsIosHomeButton();

  const extra = device.os() === 'android' || isIosHomeButton ? SPACINGS.c20 : 0;
  const lift =
    options.isAdjustButtonPositionByKeyboard && keyboardHeight > 0 ? keyboardHeight + SPACINGS.c16 : 0;
  const contentStyle = { paddingBottom: (buttonLayout?.height ?? 0) + extra + clearance + lift };

  return [contentStyle, buttonStyle, buttonLayout, onButtonLayout] as const;
}

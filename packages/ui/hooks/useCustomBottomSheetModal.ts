import { useCallback, useState } from 'react';
import type { SheetButton } from '../organisms/bottomSheet/SheetButtons';

/** The visibility of one sheet. Give it `hide` as `onDismiss`, or it cannot be shown a second time. */
export function useCustomBottomSheetModal({ buttons }: { buttons?: SheetButton[] } = {}) {
  const [visible, setVisible] = useState(false);
  const show = useCallback(() => setVisible(true), []);
  const hide = useCallback(() => setVisible(false), []);
  return [visible, show, hide, { buttons }] as const;
}

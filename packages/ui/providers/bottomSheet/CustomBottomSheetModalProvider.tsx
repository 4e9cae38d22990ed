/*
 * Gives the whole app one shared bottom sheet that any component below can open with a set of
 * props. Opening stores the props and then shows the sheet; dismissing only hides it, so its
 * content is still there while it leaves.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { noop } from 'es-toolkit';
import { createContext, type PropsWithChildren, use, useMemo, useState } from 'react';
import { useCustomBottomSheetModal } from '../../hooks/useCustomBottomSheetModal';
import {
  CustomBottomSheetModal,
  type CustomBottomSheetModalProps,
} from '../../organisms/CustomBottomSheetModal';
import { PageBeneath } from './PageBeneath';

type SheetControls = readonly [open: (props: CustomBottomSheetModalProps) => void, dismiss: () => void];

/**
 * Outside the provider both controls do nothing instead of throwing.
 */
const CustomBottomSheetModalContext = createContext<SheetControls>([noop, noop]);

/** The root's own sheet, which outlives the screen that opens it. An `onDismiss` given to it must call `dismiss`. */
export function useCustomBottomSheetModalContext() {
  return use(CustomBottomSheetModalContext);
}

export function CustomBottomSheetModalProvider({ children }: PropsWithChildren) {
  const [visible, show, hide] = useCustomBottomSheetModal();
  const [sheetProps, setSheetProps] = useState<CustomBottomSheetModalProps>({});

  // The pair keeps its identity while `show` and `hide` do, so new sheet props do not redraw every
  // consumer.
  const controls = useMemo<SheetControls>(() => {
    function open(props: CustomBottomSheetModalProps) {
      // Replaces the whole set, so nothing of an earlier sheet lingers. The copy makes even the
      // same object count as a change.
      setSheetProps({ ...props });
      show();
    }
    return [open, hide];
  }, [show, hide]);

  return (
    <BottomSheetModalProvider>
      <CustomBottomSheetModalContext value={controls}>
        <PageBeneath>{children}</PageBeneath>
        <CustomBottomSheetModal visible={visible} onDismiss={hide} {...sheetProps} />
      </CustomBottomSheetModalContext>
    </BottomSheetModalProvider>
  );
}

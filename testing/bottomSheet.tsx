/*
 * Imitates a modal bottom sheet for tests with three phases. A sheet starts hidden, present shows
 * it and dismiss removes it, while effects that follow the phase call the owner's callbacks. Shown
 * content goes through a portal inside SheetContext, from which the backdrop gets its close
 * function. The portal provider therefore has to be mounted above the sheets.
 */
import type { BottomSheetBackdropProps, BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { Portal, PortalProvider } from '@gorhom/portal';
import {
  createContext,
  type ReactNode,
  type Ref,
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useState,
} from 'react';
import { Pressable, View } from 'react-native';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';

/*
 * The sheet library waits for measurements, which come only to the phone scenes. This one shows and goes at once, and
 * like the real one draws its content at the provider, and reports a sheet that goes with its owner.
 */

interface Sheet {
  close(): void;
  animatedKeyboardState: SharedValue<object>;
}

const SheetContext = createContext<Sheet | null>(null);

export function useBottomSheetInternal() {
  const sheet = use(SheetContext);
  if (!sheet) throw "'useBottomSheetInternal' cannot be used out of the BottomSheet!";
  return sheet;
}

interface SheetProps extends Omit<BottomSheetModalProps, 'children'> {
  ref?: Ref<{ present(): void; dismiss(): void }>;
  children?: ReactNode;
}

export function BottomSheetModal({
  ref,
  children,
  backdropComponent: Backdrop,
  onAnimate,
  onDismiss,
}: SheetProps) {
  // 'hidden' is kept apart from 'dismissed' so that mounting a sheet does not call onDismiss.
  const [phase, setPhase] = useState<'hidden' | 'shown' | 'dismissed'>('hidden');
  const zero = useSharedValue(0);
  const animatedKeyboardState = useSharedValue({});
  const dismiss = () => setPhase('dismissed');
  useImperativeHandle(ref, () => ({ present: () => setPhase('shown'), dismiss }));

  const report = useEffectEvent((reached: typeof phase) => {
    // Index -1 is closed and 0 the first snap point, so this reports an opening; the positions are
    // not measured.
    if (reached === 'shown') onAnimate?.(-1, 0, 0, 0);
    if (reached === 'dismissed') onDismiss?.();
  });
  useEffect(() => report(phase), [phase]);
  // Unmounting a sheet that is still shown counts as a dismissal. One dismissed earlier has
  // already reported, so the check on the phase prevents a second onDismiss.
  const reportGone = useEffectEvent(() => {
    if (phase === 'shown') onDismiss?.();
  });
  useEffect(() => () => reportGone(), []);

  if (phase !== 'shown') return null;
  return (
    <Portal>
      <SheetContext value={{ close: dismiss, animatedKeyboardState }}>
        {Backdrop && <Backdrop animatedIndex={zero} animatedPosition={zero} />}
        {children}
      </SheetContext>
    </Portal>
  );
}

export function BottomSheetBackdrop({
  pressBehavior = 'close',
}: BottomSheetBackdropProps & { pressBehavior?: string }) {
  const { close } = useBottomSheetInternal();
  return <Pressable testID="sheet-backdrop" onPress={() => pressBehavior === 'close' && close()} />;
}

export { PortalProvider as BottomSheetModalProvider, View as BottomSheetView };

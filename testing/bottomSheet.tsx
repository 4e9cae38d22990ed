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
import { FlatList, Pressable, ScrollView, TextInput, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

const CloseContext = createContext(() => {});

interface SheetProps extends Omit<BottomSheetModalProps, 'children'> {
  ref?: Ref<{ present(): void; dismiss(): void }>;
  children?: ReactNode;
}

function BottomSheetModal({ ref, children, backdropComponent: Backdrop, onAnimate, onDismiss }: SheetProps) {
  const [phase, setPhase] = useState<'hidden' | 'shown' | 'dismissed'>('hidden');
  const zero = useSharedValue(0);
  const dismiss = () => setPhase('dismissed');
  useImperativeHandle(ref, () => ({ present: () => setPhase('shown'), dismiss }));

  const report = useEffectEvent((reached: typeof phase) => {
    if (reached === 'shown') onAnimate?.(-1, 0, 0, 0);
    if (reached === 'dismissed') onDismiss?.();
  });
  useEffect(() => report(phase), [phase]);

  if (phase !== 'shown') return null;
  return (
    <Portal>
      <CloseContext value={dismiss}>
        {Backdrop && <Backdrop animatedIndex={zero} animatedPosition={zero} />}
        {children}
      </CloseContext>
    </Portal>
  );
}

function BottomSheetBackdrop({
  pressBehavior = 'close',
}: BottomSheetBackdropProps & { pressBehavior?: string }) {
  const close = use(CloseContext);
  return <Pressable testID="sheet-backdrop" onPress={() => pressBehavior === 'close' && close()} />;
}

/**
 * The sheet library waits for measurements that never come under Jest. This one shows and goes at once,
 * and like the real one draws its content at the provider.
 */
export const instantBottomSheet = {
  BottomSheetModal,
  BottomSheetBackdrop,
  BottomSheetModalProvider: PortalProvider,
  BottomSheetView: View,
  BottomSheetScrollView: ScrollView,
  BottomSheetFlatList: FlatList,
  BottomSheetTextInput: TextInput,
};

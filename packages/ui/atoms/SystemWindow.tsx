import { isIOS } from '@tarvo/core/device/platform';
import { atom, type PrimitiveAtom, useAtomValue, useStore } from 'jotai';
import { createContext, use, useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { Modal, type ModalProps } from 'react-native';

/** iOS has moved a window in or out by then. It does not report one that was unmounted, or was never drawn. */
const MOVING_MS = 1000;

interface Turn {
  id: symbol;
  phase: 'coming' | 'shown' | 'leaving';
}

/** What windows open over: the app, or another window. */
interface Ground {
  isReady: boolean;
  turn: PrimitiveAtom<Turn | undefined>;
}

const createTurn = () => atom<Turn | undefined>(undefined);
const GroundContext = createContext<Ground>({ isReady: true, turn: createTurn() });

/**
 * iOS holds one window over each ground. Told to show or close another while the first is still moving, it leaves an
 * empty window that takes every touch. So a window waits for the last one to have gone and for the one beneath to have
 * come. It goes after those over it, and never before it has come itself.
 */
function useTurn(isWanted: boolean, onGone?: () => void) {
  const { isReady: isGroundReady, turn: groundTurn } = use(GroundContext);
  const store = useStore();
  const [id] = useState(Symbol);
  const [innerTurn] = useState(createTurn);
  const turn = useAtomValue(groundTurn);
  const isCovered = useAtomValue(innerTurn) !== undefined;

  const isOpen = isWanted && isGroundReady;
  const phase = turn?.id === id ? turn.phase : undefined;
  const isComing = phase === 'coming';
  const isVisible = isComing || (phase === 'shown' && (isOpen || isCovered));
  const isLeaving = phase !== undefined && !isVisible;

  /** Whether the turn was still this window's. */
  const release = useCallback(() => {
    const isHeld = store.get(groundTurn)?.id === id;
    if (isHeld) store.set(groundTurn, undefined);
    return isHeld;
  }, [store, groundTurn, id]);
  const settle = () => {
    if (isComing) store.set(groundTurn, { id, phase: 'shown' });
  };
  const stop = useEffectEvent(() => {
    if (isComing) settle();
    else if (release()) onGone?.();
  });

  useEffect(() => {
    if (isOpen && !turn) store.set(groundTurn, { id, phase: 'coming' });
  }, [isOpen, turn, store, groundTurn, id]);

  useEffect(() => {
    if (isLeaving) store.set(groundTurn, { id, phase: 'leaving' });
    else if (!isComing) return;
    const timer = setTimeout(stop, MOVING_MS);
    return () => clearTimeout(timer);
  }, [isComing, isLeaving, store, groundTurn, id]);

  useEffect(
    () => () => {
      if (store.get(groundTurn)?.id === id) setTimeout(release, MOVING_MS);
    },
    [store, groundTurn, id, release],
  );

  const isReady = isOpen && phase === 'shown';
  const ground = useMemo(() => ({ isReady, turn: innerTurn }), [isReady, innerTurn]);
  return { isVisible, settle, release, ground };
}

/**
 * React Native's `Modal`, which may be opened and closed at any moment. It fades in over everything, system bars
 * included, and the backdrop is the caller's to draw.
 */
export function SystemWindow({ visible = true, onShow, onDismiss, children, ...props }: ModalProps) {
  const { isVisible, settle, release, ground } = useTurn(visible && isIOS(), onDismiss);
  return (
    <Modal
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      visible={isIOS() ? isVisible : visible}
      onShow={(event) => {
        settle();
        onShow?.(event);
      }}
      onDismiss={() => {
        if (release() || !isIOS()) onDismiss?.();
      }}
      {...props}
    >
      <GroundContext value={ground}>{children}</GroundContext>
    </Modal>
  );
}

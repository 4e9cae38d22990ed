import { isIOS } from '@tarvo/core/device/platform';
import { atom, type PrimitiveAtom, useAtomValue, useStore } from 'jotai';
import { createContext, use, useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { Modal, type ModalProps } from 'react-native';

/** iOS has moved a window out by then. It does not report one that was unmounted, or was never drawn. */
const LEAVING_MS = 1000;

interface Turn {
  id: symbol;
  isLeaving: boolean;
}

/** What windows open over: the app, or another window. */
interface Ground {
  isOpen: boolean;
  turn: PrimitiveAtom<Turn | undefined>;
}

const createTurn = () => atom<Turn | undefined>(undefined);
const GroundContext = createContext<Ground>({ isOpen: true, turn: createTurn() });

/**
 * iOS holds one window over each ground. Told to show or close another while the first is still moving, it leaves an
 * empty window that takes every touch. So a window waits for the last one to have gone, and goes after those over it.
 */
function useTurn(isWanted: boolean, onGone?: () => void) {
  const { isOpen: isGroundOpen, turn: groundTurn } = use(GroundContext);
  const store = useStore();
  const [id] = useState(Symbol);
  const [innerTurn] = useState(createTurn);
  const turn = useAtomValue(groundTurn);
  const isCovered = useAtomValue(innerTurn) !== undefined;

  const isOpen = isWanted && isGroundOpen;
  const isOurs = turn?.id === id;
  const isShown = isOurs && !turn.isLeaving && (isOpen || isCovered);
  const isLeaving = isOurs && !isShown;

  /** Whether the turn was still this window's. */
  const release = useCallback(() => {
    const isHeld = store.get(groundTurn)?.id === id;
    if (isHeld) store.set(groundTurn, undefined);
    return isHeld;
  }, [store, groundTurn, id]);
  const finish = useEffectEvent(() => release() && onGone?.());

  useEffect(() => {
    if (isOpen && !turn) store.set(groundTurn, { id, isLeaving: false });
  }, [isOpen, turn, store, groundTurn, id]);

  useEffect(() => {
    if (!isLeaving) return;
    store.set(groundTurn, { id, isLeaving: true });
    const timer = setTimeout(finish, LEAVING_MS);
    return () => clearTimeout(timer);
  }, [isLeaving, store, groundTurn, id]);

  useEffect(
    () => () => {
      if (store.get(groundTurn)?.id === id) setTimeout(release, LEAVING_MS);
    },
    [store, groundTurn, id, release],
  );

  const ground = useMemo(() => ({ isOpen, turn: innerTurn }), [isOpen, innerTurn]);
  return { isShown, release, ground };
}

/**
 * React Native's `Modal`, which may be opened and closed at any moment. It fades in over everything, system bars
 * included, and the backdrop is the caller's to draw.
 */
export function SystemWindow({ visible = true, onDismiss, children, ...props }: ModalProps) {
  const { isShown, release, ground } = useTurn(visible && isIOS(), onDismiss);
  return (
    <Modal
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      visible={isIOS() ? isShown : visible}
      onDismiss={() => {
        if (release() || !isIOS()) onDismiss?.();
      }}
      {...props}
    >
      <GroundContext value={ground}>{children}</GroundContext>
    </Modal>
  );
}

import { useFrontCheck } from '@tarvo/core/navigation/front';
import { noop } from 'es-toolkit';
import { createContext, type ReactElement, use, useEffect, useEffectEvent, useMemo } from 'react';
import type { ModalOpenContext } from './modalEvents';

export interface ModalOptions {
  title?: string;
  /** What a screen reader calls a window that shows no title. */
  label?: string;
  /** Without the header there is no close button: the content must close itself. */
  showHeader?: boolean;
  transparent?: boolean;
  showDivider?: boolean;
  /** Follows the close button in the header's row, which puts it at the far end. */
  headerLeftElement?: ReactElement;
  animationType?: 'slide' | 'fade' | 'none';
  /** Announced with the opening and with the closing. */
  context?: ModalOpenContext;
}

/** Asks the traveller whether to give the content up, and if so calls `leave`. */
export type LeaveQuestion = (leave: () => void) => void;

interface ModalControls {
  isModalOpen: boolean;
  /** Outlasts the closing, for as long as the window takes to leave. */
  modalContent: ReactElement | null;
  /** Gives the function that closes this modal, and none that has taken its place. */
  openModal: (content: ReactElement, options?: ModalOptions) => () => void;
  closeModal: () => void;
  /** Gives the function that takes the question back. */
  askBeforeLeaving: (question: LeaveQuestion) => () => void;
}

export const ModalContext = createContext<ModalControls>({
  isModalOpen: false,
  modalContent: null,
  openModal: () => noop,
  closeModal: noop,
  askBeforeLeaving: () => noop,
});

/** A screen opens modals only while it is in front. They close when another one comes there. */
export function useModal() {
  const controls = use(ModalContext);
  const isInFront = useFrontCheck();
  const { openModal } = controls;
  const openOverScreen = useMemo<typeof openModal>(
    () =>
      (...modal) =>
        isInFront() ? openModal(...modal) : noop,
    [openModal, isInFront],
  );
  return { ...controls, openModal: openOverScreen };
}

/** For content with something to lose: only its own `closeModal` closes it unasked. */
export function useLeaveQuestion(isNeeded: boolean, question: LeaveQuestion) {
  const { askBeforeLeaving } = use(ModalContext);
  const ask = useEffectEvent(question);
  useEffect(
    () => (isNeeded ? askBeforeLeaving((leave) => ask(leave)) : undefined),
    [isNeeded, askBeforeLeaving],
  );
}

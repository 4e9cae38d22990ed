import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { onPageChange } from '@tarvo/core/navigation/front';
import { noop } from 'es-toolkit';
import { type PropsWithChildren, type ReactElement, useCallback, useEffect, useRef, useState } from 'react';
import { ModalWindow } from './ModalWindow';
import { type LeaveQuestion, ModalContext, type ModalOptions } from './modalContext';
import { event, type ModalOpenContext } from './modalEvents';

const debug = debugLogger('tarvo:ui:providers:ModalProvider');

/** The content stays this long after a close, so that the window does not leave empty. */
const CLEAR_DELAY_MS = 500;

interface ModalState {
  isOpen: boolean;
  content: ReactElement | null;
  options: ModalOptions;
}

interface OpenedModal {
  context: ModalOpenContext;
  /** Ends the watch for another screen in front. */
  stopFollowing(): void;
}

const call = (action: () => void) => action();

const CLEARED: ModalState = { isOpen: false, content: null, options: {} };

export function ModalProvider({ children }: PropsWithChildren) {
  const [modal, setModal] = useState(CLEARED);
  const opened = useRef<OpenedModal>({ context: {}, stopFollowing: noop });
  const question = useRef<LeaveQuestion>(undefined);

  // All keep their identity: effects depend on them, and content holds on to them.
  const closeModal = useCallback(() => {
    const { context, stopFollowing } = opened.current;
    debug('closeModal %O', Object.keys(context));
    stopFollowing();
    question.current = undefined;
    // The listeners come last, so that one of them may open the next modal.
    opened.current = { context: {}, stopFollowing: noop };
    setModal((current) => ({ ...current, isOpen: false }));
    event.emit('close', context);
  }, []);

  const leaveFor = useCallback((next: () => void) => (question.current ?? call)(next), []);

  const openModal = useCallback(
    (content: ReactElement, options: ModalOptions = {}) => {
      const context = options.context ?? {};
      const thisModal = { context, stopFollowing: noop };

      leaveFor(() => {
        debug('openModal %O', Object.keys(context));
        opened.current.stopFollowing();
        opened.current = thisModal;
        thisModal.stopFollowing = onPageChange(() => leaveFor(closeModal));
        event.emit('open', context);
        setModal({ isOpen: true, content, options });
      });
      return () => {
        if (opened.current === thisModal) closeModal();
      };
    },
    [closeModal, leaveFor],
  );

  const askBeforeLeaving = useCallback((newQuestion: LeaveQuestion) => {
    question.current = newQuestion;
    return () => {
      if (question.current === newQuestion) question.current = undefined;
    };
  }, []);

  useEffect(() => {
    if (modal.isOpen || !modal.content) return;
    // The next modal may have been opened by then, and not be drawn yet.
    const clear = () => setModal((current) => (current.isOpen ? current : CLEARED));
    const timer = setTimeout(clear, CLEAR_DELAY_MS);
    return () => clearTimeout(timer);
  }, [modal]);

  return (
    <ModalContext
      value={{
        isModalOpen: modal.isOpen,
        modalContent: modal.content,
        openModal,
        closeModal,
        askBeforeLeaving,
      }}
    >
      {children}
      <ModalWindow {...modal} onClose={closeModal} onBack={() => leaveFor(closeModal)} />
    </ModalContext>
  );
}

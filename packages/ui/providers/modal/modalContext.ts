import { noop } from 'es-toolkit';
import { createContext, type ReactElement, use } from 'react';
import type { ModalOpenContext } from './modalEvents';

export interface ModalOptions {
  title?: string;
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

interface ModalControls {
  isModalOpen: boolean;
  /** Outlasts the closing, for as long as the window takes to leave. */
  modalContent: ReactElement | null;
  /** Gives the function that closes this modal, and none that has taken its place. */
  openModal: (content: ReactElement, options?: ModalOptions) => () => void;
  closeModal: () => void;
}

export const ModalContext = createContext<ModalControls>({
  isModalOpen: false,
  modalContent: null,
  openModal: () => noop,
  closeModal: noop,
});

export function useModal() {
  return use(ModalContext);
}

import { createContext, use } from 'react';
import type { SnackbarOptions } from '../../molecules/Snackbar';

/** The places where a bar is drawn: over the general stack, above the tab bar, over a modal screen. */
export type SnackbarChannel = 'general' | 'tabBar' | 'modal';

export interface SnackbarMessage extends SnackbarOptions {
  /** Tells a message from its successor, even one with the same text. */
  id: number;
}

/** What each channel is showing. Apart from the controls, so that a message redraws only the hosts. */
export const SnackbarMessagesContext = createContext<Partial<Record<SnackbarChannel, SnackbarMessage>>>({});

interface SnackbarControls {
  showSnackbar: (options: SnackbarOptions) => void;
  hideSnackbar: () => void;
  hideTabBarSnackbar: () => void;
  hideModalSnackbar: () => void;
}

export const SnackbarContext = createContext<SnackbarControls | undefined>(undefined);

export function useSnackbar() {
  const controls = use(SnackbarContext);
  if (!controls) throw new Error('useSnackbarContext must be used within a SnackbarProvider');
  return controls;
}

import type { ReactNode } from 'react';
import { simulatedValue } from './simulatedValue';

export interface SystemDialog {
  title: string;
  message?: string;
  /** An input, between the message and the buttons. */
  content?: ReactNode;
  buttons: { text: string; style?: 'default' | 'cancel' | 'destructive'; onPress?: () => void }[];
  /** Given when a press beside the dialog, or the back key, closes it. */
  onDismiss?: () => void;
}

/** Alerts, permission prompts and share sheets that are open. The first is the one on screen. */
export const openDialogs = simulatedValue<SystemDialog[]>([]);

const closeFront = () => openDialogs.set(openDialogs.get().slice(1));

export const simulatedDialogs = {
  show: (dialog: SystemDialog) => openDialogs.set([...openDialogs.get(), dialog]),
  front: (): SystemDialog | undefined => openDialogs.get()[0],
  press(text: string) {
    const button = simulatedDialogs.front()?.buttons.find((candidate) => candidate.text === text);
    if (!button) throw new Error(`No dialog with a button "${text}" is showing`);
    closeFront();
    button.onPress?.();
  },
  dismiss() {
    const onDismiss = simulatedDialogs.front()?.onDismiss;
    if (!onDismiss) return;
    closeFront();
    onDismiss();
  },
};

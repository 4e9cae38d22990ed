/*
 * Holds the current message of each channel and hands out the functions that show and hide them.
 * `showSnackbar` numbers the message, waits for a microtask and only then reads the navigation
 * state to choose the channel. Controls and messages travel in separate contexts.
 */
import { getRootState } from '@tarvo/core/navigation/navigationRef';
import { MAIN_SCREEN_NAMES } from '@tarvo/core/navigation/screenNames';
import { type PropsWithChildren, useMemo, useRef, useState } from 'react';
import type { SnackbarOptions } from '../../molecules/Snackbar';
import {
  type SnackbarChannel,
  SnackbarContext,
  type SnackbarMessage,
  SnackbarMessagesContext,
} from './snackbarContext';

interface SnackbarProviderProps extends PropsWithChildren {
  /** Its values are the routes that count as modal screens. */
  modelScreenNames: Record<string, string>;
}

/**
 * Without a root state or a top route the answer is `general`, as it is for a route that is
 * neither the tab bar's nor listed as modal.
 */
function channelInFront(modalScreenNames: string[]): SnackbarChannel {
  const topRoute = getRootState()?.routes.at(-1)?.name;
  if (topRoute === MAIN_SCREEN_NAMES.BottomTab) return 'tabBar';
  return topRoute && modalScreenNames.includes(topRoute) ? 'modal' : 'general';
}

/**
 * `modelScreenNames` should be the same object on each render, since a new one rebuilds the
 * controls.
 */
export function SnackbarProvider({ children, modelScreenNames }: SnackbarProviderProps) {
  const [messages, setMessages] = useState<Partial<Record<SnackbarChannel, SnackbarMessage>>>({});
  const lastId = useRef(0);

  // The controls keep their identity: screens call them from effects.
  const controls = useMemo(() => {
    // Hiding an empty channel returns the current object, so React has no new state to render.
    const put = (channel: SnackbarChannel, message?: SnackbarMessage) =>
      setMessages((current) => (current[channel] === message ? current : { ...current, [channel]: message }));
    return {
      showSnackbar(options: SnackbarOptions) {
        lastId.current += 1;
        // A fresh object with a new id, so showing the same options twice still counts as two
        // messages.
        const message = { ...options, id: lastId.current };
        // Whoever reports a success often leaves the screen with the next line.
        void Promise.resolve().then(() => put(channelInFront(Object.values(modelScreenNames)), message));
      },
      hideSnackbar: () => put('general'),
      hideTabBarSnackbar: () => put('tabBar'),
      hideModalSnackbar: () => put('modal'),
    };
  }, [modelScreenNames]);

  return (
    <SnackbarContext value={controls}>
      <SnackbarMessagesContext value={messages}>{children}</SnackbarMessagesContext>
    </SnackbarContext>
  );
}

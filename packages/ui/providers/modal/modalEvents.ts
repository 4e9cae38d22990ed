import { useEffect, useEffectEvent } from 'react';

/** Tells listeners what a modal shows. Each key names a kind of content. */
export interface ModalOpenContext {
  InAppBrowserModal?: { url: string; originalIsLoggedIn: boolean };
}

type ModalEventName = 'open' | 'close';
type ModalListener = (context: ModalOpenContext) => void;

const listeners: Record<ModalEventName, Set<ModalListener>> = { open: new Set(), close: new Set() };

/** For whoever has to know of a modal that something else has opened. */
export const event = {
  on: (name: ModalEventName, listener: ModalListener) => void listeners[name].add(listener),
  off: (name: ModalEventName, listener: ModalListener) => void listeners[name].delete(listener),
  emit(name: ModalEventName, context: ModalOpenContext) {
    for (const listener of [...listeners[name]]) listener(context);
  },
};

function useModalEvent(name: ModalEventName, callback: ModalListener | undefined) {
  const onEvent = useEffectEvent((context: ModalOpenContext) => callback?.(context));
  useEffect(() => {
    const listener: ModalListener = (context) => onEvent(context);
    event.on(name, listener);
    return () => event.off(name, listener);
  }, [name]);
}

/** Follows every modal, whoever opened it. */
export function useModalEffect({ onOpen, onClose }: { onOpen?: ModalListener; onClose?: ModalListener }) {
  useModalEvent('open', onOpen);
  useModalEvent('close', onClose);
}

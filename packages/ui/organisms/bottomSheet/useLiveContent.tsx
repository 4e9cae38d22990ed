import { type ReactNode, useLayoutEffect, useState, useSyncExternalStore } from 'react';

function createContentStore() {
  const listeners = new Set<() => void>();
  let content: ReactNode;
  return {
    get: () => content,
    set(newContent: ReactNode) {
      content = newContent;
      for (const listener of listeners) listener();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

function Outlet({ store }: { store: ReturnType<typeof createContentStore> }) {
  return useSyncExternalStore(store.subscribe, store.get);
}

/**
 * The library's portal hands new content on a moment late. A text input whose value the sheet's owner holds
 * would lose keystrokes and its caret in that moment, so the content goes past the portal, at once.
 * A sheet that is leaving keeps what it last showed.
 */
export function useLiveContent(content: ReactNode, visible: boolean) {
  const [store] = useState(createContentStore);
  useLayoutEffect(() => {
    if (visible) store.set(content);
  }, [store, content, visible]);
  return <Outlet store={store} />;
}

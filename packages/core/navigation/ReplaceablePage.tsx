import { createContext, type PropsWithChildren, type RefObject, useEffect, useRef } from 'react';

export const ReplacedContext = createContext<RefObject<boolean> | undefined>(undefined);

/**
 * For a screen in which a link can open something else: give this the `key` of what it shows. A late answer to the last
 * page, or an alert that the phone has left open, then neither moves the traveller nor shows anything over the new one.
 */
export function ReplaceablePage({ children }: PropsWithChildren) {
  const isReplaced = useRef(false);
  useEffect(
    () => () => {
      isReplaced.current = true;
    },
    [],
  );
  return <ReplacedContext value={isReplaced}>{children}</ReplacedContext>;
}

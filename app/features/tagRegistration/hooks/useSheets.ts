import { useState } from 'react';

/** The sheets of a screen, of which one shows at a time. */
export function useSheets<Name extends string>() {
  const [shown, setShown] = useState<Name>();
  // A sheet reports its dismissal only once it has left, by when the next one may be up.
  const close = (name: Name) => setShown((current) => (current === name ? undefined : current));

  return {
    open: (name: Name) => setShown(name),
    close,
    propsOf: (name: Name) => ({ visible: shown === name, onDismiss: () => close(name) }),
  };
}

export type Sheets<Name extends string> = ReturnType<typeof useSheets<Name>>;

export interface SheetProps {
  visible: boolean;
  onDismiss(): void;
}

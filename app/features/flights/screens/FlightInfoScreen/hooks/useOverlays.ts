import { useState } from 'react';

export type SheetName =
  'untrack' | 'options' | 'linkPopup' | 'pushPermission' | 'bagTracked' | 'unlink' | 'linkNotSupported';

/** A sheet that is open waits out of sight while one of these is open too. */
const YIELDS_TO: Partial<Record<SheetName, SheetName[]>> = {
  options: ['bagTracked', 'pushPermission', 'linkPopup'],
  linkPopup: ['pushPermission'],
};

export type Overlays = ReturnType<typeof useOverlays>;

/** The sheets and banners over the flight. */
export function useOverlays() {
  const [opened, setOpened] = useState<Partial<Record<SheetName, boolean>>>({});
  const [success, setSuccess] = useState<string>();
  const [error, setError] = useState<string>();
  const isWaiting = (sheet: SheetName) =>
    Boolean(opened[sheet] && YIELDS_TO[sheet]?.some((other) => opened[other]));

  return {
    open: (sheet: SheetName) => setOpened((current) => ({ ...current, [sheet]: true })),
    close: (sheet: SheetName) => setOpened((current) => ({ ...current, [sheet]: false })),
    isWaiting,
    isShown: (sheet: SheetName) => Boolean(opened[sheet]) && !isWaiting(sheet),
    success,
    setSuccess,
    error,
    setError,
  };
}

/*
 * Keeps the notification permission in state, read on mount and again at each return to the
 * foreground, since the user may have changed it in the system's settings meanwhile.
 */
import { useEffect, useState } from 'react';
import { useOnForeground } from '../../device/useAppState';
import { checkNotificationPermissionStatus } from './fcmService';

/**
 * The void makes this return undefined, as React would take anything else returned from the effect
 * for a cleanup.
 */
const readInto = (store: (isGranted: boolean) => void) =>
  void checkNotificationPermissionStatus().then(({ isGranted }) => store(isGranted));

/** Undefined until it is known. */
export function useIsNotificationPermissionGranted() {
  const [isGranted, setIsGranted] = useState<boolean>();
  useEffect(() => readInto(setIsGranted), []);
  useOnForeground(() => readInto(setIsGranted));
  return isGranted;
}

import { useEffect, useRef } from 'react';
import { useIsNotificationPermissionGranted } from './useIsNotificationPermissionGranted';

/** For a user who allows notifications in the system's settings. The app's own prompts set up by themselves. */
export function useSetupOnceAllowed(setUp: () => Promise<unknown>) {
  const isAllowed = useIsNotificationPermissionGranted();
  const wasRefused = useRef(false);

  useEffect(() => {
    if (isAllowed && wasRefused.current) void setUp();
    wasRefused.current = isAllowed === false;
  }, [isAllowed, setUp]);
}

import { checkCameraPermission, requestCameraPermission } from '@tarvo/core/device/permissionChecks';
import { appState } from '@tarvo/platform/appState';
import { useEffect, useEffectEvent, useState } from 'react';

/** Lets the screen slide in before the system's prompt covers it. */
const PROMPT_DELAY_MS = 300;

/** A permission that cannot be read or asked for counts as refused, so that the host can tell the user. */
async function isGrantedBy(ask: () => Promise<boolean>) {
  try {
    return await ask();
  } catch (error) {
    console.error(error);
    return false;
  }
}

/** Whether the camera may be used. Asks once if it may not, and reports that answer. */
export function useCameraPermission(onResult?: (isGranted: boolean) => void) {
  const [isGranted, setIsGranted] = useState(false);
  const report = useEffectEvent((answer: boolean) => onResult?.(answer));

  useEffect(() => {
    let isShown = true;

    async function refresh() {
      const answer = await isGrantedBy(checkCameraPermission);
      if (isShown) setIsGranted(answer);
      return answer;
    }

    async function askIfMissing() {
      if ((await refresh()) || !isShown) return;
      const answer = await isGrantedBy(requestCameraPermission);
      if (!isShown) return;
      setIsGranted(answer);
      report(answer);
    }

    refresh();
    const timer = setTimeout(askIfMissing, PROMPT_DELAY_MS);
    // Hosts send the user to the system settings, where the permission may be given.
    const unsubscribe = appState.subscribe((state) => state === 'active' && refresh());
    return () => {
      isShown = false;
      clearTimeout(timer);
      unsubscribe();
    };
  }, []);

  return isGranted;
}

import { permissions } from '@tarvo/platform/permissions';
import { useEffect, useState } from 'react';
import { useOnForeground } from '../device/useAppState';
import { logError } from '../logging/crashLog';

async function isGranted() {
  const status = await permissions.check('notifications').catch(logError);
  return status === 'granted' || status === 'limited';
}

/** Undefined until known. Checked again on return to the app, since the system's settings can change it. */
export function useIsNotificationPermissionGranted() {
  const [granted, setGranted] = useState<boolean>();
  useEffect(() => void isGranted().then(setGranted), []);
  useOnForeground(() => void isGranted().then(setGranted));
  return granted;
}

/*
 * Fetches a maintenance record and derives from it whether the app is closed and whether the
 * installed version lies below the suggested or the required one. Checks run when the caller asks
 * and at each return to the foreground, and both ways pass the same gate. The check times and
 * flags live in a ref, so changing them renders nothing, while the record lives in state and does.
 */
import type { AppMaintenance } from '@tarvo/api/records';
import { getDeviceAppVersion } from '@tarvo/core/device/deviceInfo';
import { useOnAppStateChange } from '@tarvo/core/device/useAppState';
import { useMetaContentfulAppMaintenanceLazyQuery } from '@tarvo/core/domains/content/queries/maintenance';
import { isVersionUpToDate } from '@tarvo/core/text/isVersionUpToDate';
import { useRef, useState } from 'react';

export interface MaintenanceOptions {
  isAppMaintenanceCheckEnabled: boolean;
  appMaintenanceCheckInterval: number;
}

/**
 * An absent or empty minimum never counts as below, so until a record is loaded both update flags
 * are false.
 */
const isInstalledBelow = (minimal: string | null | undefined) =>
  Boolean(minimal && !isVersionUpToDate(getDeviceAppVersion()[0], minimal));

export function useAppMaintenance({
  isAppMaintenanceCheckEnabled,
  appMaintenanceCheckInterval,
}: MaintenanceOptions) {
  const [, { refetch }] = useMetaContentfulAppMaintenanceLazyQuery();
  // Held apart from the query, whose data would vanish with a change of language.
  const [record, setRecord] = useState<AppMaintenance>();
  const schedule = useRef({ lastCheckAt: Number.NEGATIVE_INFINITY, isForced: false, isInForeground: true });

  async function checkMaintenance() {
    const { lastCheckAt, isForced, isInForeground } = schedule.current;
    const startedAt = performance.now();
    // The first check is due at once, since the time passed since negative infinity is infinite.
    // With an interval of 60000, a check 45000 after the last one goes ahead only when forced.
    const isDue = isForced || startedAt - lastCheckAt >= appMaintenanceCheckInterval;
    if (!isAppMaintenanceCheckEnabled || !isInForeground || !isDue) return;

    // A failed fetch resolves too, with the last record that was loaded.
    const fetched = (await refetch()).data?.data;
    // Without a record the schedule stays untouched, so a forced check is still forced at the next
    // call.
    if (!fetched) return;
    setRecord(fetched);
    // Spread from the ref again, as the app may have gone to the background during the fetch and
    // the values read above would bring the old state back.
    schedule.current = { ...schedule.current, lastCheckAt: startedAt, isForced: false };
  }

  useOnAppStateChange((state) => {
    schedule.current.isInForeground = state === 'active';
    if (state !== 'active') return;
    schedule.current.isForced = true;
    void checkMaintenance();
  });

  return {
    /** Present while the app is closed for maintenance. */
    closure: record?.maintenanceEnabled ? record : undefined,
    isUpdateSuggested: isInstalledBelow(record?.softUpdateMinimalVersion),
    isUpdateForced: isInstalledBelow(record?.minimalVersion),
    checkMaintenance,
  };
}

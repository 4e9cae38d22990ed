/*
 * Keeps the shared airport flag up to date by asking the map module for the position every ten
 * seconds. The hook holds one poll, starts it once the permission check is done and whenever the
 * app becomes active, and stops it in other states and on unmount. Starting and stopping share the
 * variables in the closure of createPoll, so that overlapping calls lead to a single timer.
 */
import { checkLocationPermission, requestLocationPermission } from '@tarvo/core/device/permissionChecks';
import { isIOS } from '@tarvo/core/device/platform';
import { useOnAppStateChange } from '@tarvo/core/device/useAppState';
import {
  permissionCheckAtom,
  usePermissionCheck,
} from '@tarvo/core/domains/home/onboarding/permissionCheckAtom';
import { isAtAirportAtom } from '@tarvo/core/domains/map/mapAtoms';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { appState } from '@tarvo/platform/appState';
import { IndoorMapModule } from '@tarvo/platform/indoorMap';
import { useEffect, useState } from 'react';

const debug = debugLogger('tarvo:app:hooks:useAirportGpsPolling');

const POLL_MS = 10_000;

async function checkPosition() {
  if (!IndoorMapModule.isAtAirportByGps) return debug('isAtAirportByGps not bridged — skipping');
  try {
    const isInside = await IndoorMapModule.isAtAirportByGps();
    debug('poll result inside=%s', isInside);
    globalStore.set(isAtAirportAtom, Boolean(isInside));
  } catch (error) {
    // The flag keeps its last known value when a check fails.
    debug('isAtAirportByGps threw: %o', error);
  }
}

function createPoll() {
  let timer: ReturnType<typeof setInterval> | undefined;
  let isStarting = false;
  let isWanted = false;
  // Outlives a stop, so one poll asks the user at most once.
  let hasPrompted = false;

  async function obtainPermission(mayPrompt: boolean) {
    if (await checkLocationPermission()) return true;
    if (!mayPrompt || hasPrompted) {
      debug('no location permission — skipping GPS poll (no prompt)');
      return false;
    }
    hasPrompted = true;
    const isGranted = await requestLocationPermission();
    if (!isGranted) debug('location permission not granted — skipping GPS poll');
    return isGranted;
  }

  async function start(mayPrompt = false) {
    // Set before the early return on purpose. If the app leaves and comes back while a first start
    // awaits the permission, the second call ends below, but the first one finds the poll wanted
    // again and creates the timer.
    isWanted = true;
    if (timer || isStarting || !globalStore.get(permissionCheckAtom) || isIOS()) return;
    isStarting = true;
    // A failing permission call counts as a refusal, so isStarting is reset and a later start can
    // try again.
    const isGranted = await obtainPermission(mayPrompt).catch(() => false);
    isStarting = false;
    // The app may have left the foreground while the permission was being asked for.
    if (!isGranted || !isWanted || appState.current() !== 'active') return;

    debug('Starting %dms foreground GPS poll', POLL_MS);
    timer = setInterval(checkPosition, POLL_MS);
    // The interval first fires after a full period, so the first check is made at once.
    void checkPosition();
  }

  function stop() {
    isWanted = false;
    if (!timer) return;
    debug('Stopping foreground GPS poll');
    clearInterval(timer);
    timer = undefined;
  }

  return { start, stop };
}

/** On Android, asks the map whether the phone is at the airport for as long as the app is in the foreground. */
export function useAirportGpsPolling() {
  const [poll] = useState(createPoll);
  const hasCheckedPermissions = usePermissionCheck();

  useEffect(() => {
    // Only this start may prompt; those on a return to the foreground just look whether the
    // permission is there.
    if (hasCheckedPermissions) void poll.start(true);
  }, [hasCheckedPermissions, poll]);
  useOnAppStateChange((state) => (state === 'active' ? void poll.start() : poll.stop()));
  useEffect(() => poll.stop, [poll]);
}

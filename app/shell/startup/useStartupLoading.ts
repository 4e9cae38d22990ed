/*
 * Starts the first data load, repeats the maintenance check on a timer and hands the caller the
 * outcome. The load waits for the API client and a known network state, then runs once from an
 * effect. Results come back through `useAppInitialization`, whose flags decide between ready and
 * failed.
 */
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { offlineDataInfoAtom } from '@tarvo/core/startup/startupAtoms';
import { globalStore } from '@tarvo/core/storage/globalStore';
import type { Connectivity } from '@tarvo/platform/network/types';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useUpdateAlerts } from '../maintenance/useUpdateAlerts';
import { useAppInitialization } from './useAppInitialization';

const debug = debugLogger('tarvo:EntryPoint');

const MAINTENANCE_CHECK_INTERVAL_MS = 600_000;

/** Starts the loading once the client and the network state are known, and keeps the maintenance check going. */
export function useStartupLoading(isOpenApiClientReady: boolean, isConnected: Connectivity) {
  const { isInitializationDone, isMainTncReady, isPreferredDataLoaded, initializeAllData, maintenance } =
    useAppInitialization({
      isAppMaintenanceCheckEnabled: isOpenApiClientReady,
      appMaintenanceCheckInterval: MAINTENANCE_CHECK_INTERVAL_MS,
    });
  useUpdateAlerts(maintenance);

  // A ref, since setting it must not cause a render.
  const isTriggered = useRef(false);
  const startLoading = useEffectEvent(initializeAllData);
  useEffect(() => {
    debug(
      'initializeAllData: isConnected=%s, isOpenApiClientReady=%s, isInitializationTriggered=%s',
      isConnected,
      isOpenApiClientReady,
      isTriggered.current,
    );
    // Null means the network state is still unknown. False passes, so an offline start loads too.
    if (isTriggered.current || !isOpenApiClientReady || isConnected === null) return;
    isTriggered.current = true;
    void startLoading(isConnected);
  }, [isOpenApiClientReady, isConnected]);

  // Lets the timer call the latest check while the effect, with no dependencies, keeps a single
  // interval until unmount.
  const checkMaintenance = useEffectEvent(maintenance.checkMaintenance);
  useEffect(() => {
    const timer = setInterval(() => checkMaintenance(), MAINTENANCE_CHECK_INTERVAL_MS);
    return () => clearInterval(timer);
  }, []);

  useEffect(() => {
    if (isPreferredDataLoaded) globalStore.set(offlineDataInfoAtom, { lastUpdatedTime: Date.now() });
  }, [isPreferredDataLoaded]);

  return {
    isMainTncReady,
    hasFailed: isInitializationDone && !isMainTncReady,
    closure: maintenance.closure,
    // Skips the `isTriggered` guard, so a retry can run after the first load.
    loadAgain: () => initializeAllData(isConnected),
  };
}

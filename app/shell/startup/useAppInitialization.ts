/*
 * Runs the start-up loads side by side and reduces their progress to a few flags. The caller
 * starts everything through initializeAllData; the terms and the maintenance check form the gate
 * that ends the initializing state, while the reference data may still be loading. Performance
 * traces measure the loading without holding it up.
 */
import { logAnalyticsFailure } from '@tarvo/core/analytics/logAnalyticsFailure';
import { PERFORMANCE_TRACES } from '@tarvo/core/analytics/traces';
import { useFirebasePerformanceTrace } from '@tarvo/core/analytics/useFirebasePerformanceTrace';
import { useAppInitializeConfig } from '@tarvo/core/domains/content/config/useAppInitializeConfig';
import { useMetaContentfulFlightCountConfigLazyQuery } from '@tarvo/core/domains/content/queries/configs';
import { flightCountConfigAtom } from '@tarvo/core/domains/flights/flightConfigAtoms';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { unlessStalled } from '@tarvo/core/startup/unlessStalled';
import { globalStore } from '@tarvo/core/storage/globalStore';
import type { Connectivity } from '@tarvo/platform/network/types';
import { useEffect, useState } from 'react';
import { type MaintenanceOptions, useAppMaintenance } from '../maintenance/useAppMaintenance';
import { useMainTncState } from './useMainTncState';
import { useReferenceLoaders } from './useReferenceLoaders';

const debug = debugLogger('tarvo:core:hooks:useAppInitialization');

/**
 * Stores a value after a reported error too: the count is hidden only if the config holds a
 * literal true, so an error, a missing field or the string 'true' all give false.
 */
function useFlightCountConfigLoader() {
  const [, { refetch }] = useMetaContentfulFlightCountConfigLazyQuery();
  return async () => {
    const { data, error } = await refetch();
    if (error) debug('Failed to load flight count config:', error);
    const isFlightCountHidden = !error && data?.data?.json?.isFlightCountHidden === true;
    globalStore.set(flightCountConfigAtom, { isFlightCountHidden });
  };
}

/** Drives the start-up loading, and tells how far it has come. */
export function useAppInitialization(maintenanceOptions: MaintenanceOptions) {
  const loaders = useReferenceLoaders();
  const [isConfigLoaded, initializeConfig] = useAppInitializeConfig();
  const loadFlightCountConfig = useFlightCountConfigLoader();
  const [isMainTncAvailable, initializeTncData] = useMainTncState();
  const maintenance = useAppMaintenance(maintenanceOptions);
  const [isInitializing, setIsInitializing] = useState(true);
  const [startPreferredTrace, stopPreferredTrace] = useFirebasePerformanceTrace(
    PERFORMANCE_TRACES.APP_LOAD_PREFERRED_DATA,
  );
  const [startAllTrace, stopAllTrace] = useFirebasePerformanceTrace(PERFORMANCE_TRACES.APP_LOAD_ALL_DATA);

  async function passGates(isConnected: Connectivity) {
    // With allSettled, a rejected terms load or maintenance check still lets the next line run;
    // otherwise isInitializing would stay true.
    await Promise.allSettled([initializeTncData(isConnected), unlessStalled(maintenance.checkMaintenance())]);
    setIsInitializing(false);
  }

  async function initializeAllData(isConnected: Connectivity) {
    startPreferredTrace().catch(logAnalyticsFailure);
    startAllTrace().catch(logAnalyticsFailure);
    // Must come before passGates is called below, which sets it to false again. On a second
    // attempt this also brings the flag back from false to true.
    setIsInitializing(true);
    // A rejected load is logged instead of reaching the caller, and does not cancel the others.
    await Promise.all([
      ...loaders.map(([, , initialize]) => initialize(isConnected)),
      initializeConfig(),
      loadFlightCountConfig(),
      passGates(isConnected),
    ]).catch((error) => debug('initializeAllData error:', error));
    stopAllTrace();
  }

  const isMainTncReady = isMainTncAvailable && isConfigLoaded;
  const isPreferredDataLoaded = isMainTncReady && loaders.every(([isLoaded]) => isLoaded);

  // The loaded flags are render state, so the trace ends in the render where the last of them
  // turns true, not when initializeAllData returns.
  useEffect(() => {
    if (isPreferredDataLoaded) stopPreferredTrace();
  }, [isPreferredDataLoaded, stopPreferredTrace]);

  // Passing the gate is not enough for isInitializationDone: with isInitializing false and the
  // config still missing, it stays false.
  return {
    isInitializationDone: !isInitializing && isConfigLoaded,
    isMainTncReady,
    isPreferredDataLoaded,
    initializeAllData,
    maintenance,
  };
}

import { contentfulControllerFindAppInitConfig } from '@tarvo/api/operations';
import type { Connectivity } from '@tarvo/platform/network/types';
import { useState } from 'react';
import { debugLogger } from '../../../logging/debugLogger';
import { unlessStalled } from '../../../startup/unlessStalled';
import { globalStore } from '../../../storage/globalStore';
import { initConfigAtom } from './initConfigAtom';

const debug = debugLogger('tarvo:core:hooks:useAppInitializeConfig');

async function loadConfig(isConnected: Connectivity) {
  if (isConnected === false) return debug('Using cached data (offline)');
  try {
    const config = (await contentfulControllerFindAppInitConfig()).data?.data;
    if (!config) return debug('App config data missing or empty');
    globalStore.set(initConfigAtom, config);
    debug('App config data loaded');
  } catch (error) {
    debug('Failed to initialize data:', error);
  }
}

/** A configuration is always held, the built-in one at least, so a run ends loaded whatever the answer. */
export function useAppInitializeConfig() {
  const [isLoaded, setIsLoaded] = useState(false);

  async function initialize(isConnected: Connectivity) {
    await unlessStalled(loadConfig(isConnected));
    setIsLoaded(true);
  }

  return [isLoaded, initialize] as const;
}

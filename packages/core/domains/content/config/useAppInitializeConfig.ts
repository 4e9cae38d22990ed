/*
 * Asks for the remote configuration and puts it in the global store, where any component can read
 * it. The hook returns a flag and the function that starts a run; the flag turns true once the
 * wait ends.
 */
import { contentfulControllerFindAppInitConfig } from '@tarvo/api/operations';
import { useState } from 'react';
import { debugLogger } from '../../../logging/debugLogger';
import { unlessStalled } from '../../../startup/unlessStalled';
import { useUntilAnswered } from '../../../startup/useUntilAnswered';
import { globalStore } from '../../../storage/globalStore';
import { initConfigAtom } from './initConfigAtom';

const debug = debugLogger('tarvo:core:hooks:useAppInitializeConfig');

async function loadConfig() {
  const config = (await contentfulControllerFindAppInitConfig()).data.data;
  // An answer without a configuration stores nothing, so the held one stays, and false reports
  // that none came.
  if (!config) return false;
  globalStore.set(initConfigAtom, config);
  debug('App config data loaded');
  return true;
}

/** A configuration is always held, the built-in one at least, so a run ends loaded whatever the answer. */
export function useAppInitializeConfig() {
  const [isLoaded, setIsLoaded] = useState(false);
  const askUntilAnswered = useUntilAnswered(loadConfig);

  async function initialize() {
    await unlessStalled(askUntilAnswered());
    setIsLoaded(true);
  }

  return [isLoaded, initialize] as const;
}

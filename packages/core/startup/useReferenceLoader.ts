import type { Connectivity } from '@tarvo/platform/network/types';
import { Semaphore } from 'es-toolkit';
import { useState } from 'react';
import { getResolvedLanguage } from '../language/engine';
import { LANGUAGES_CODES, type LanguageCode } from '../language/languages';
import { debugLogger } from '../logging/debugLogger';
import { appInitializationTaskManager } from './DelayTaskManager';
import { otherLanguageRequestPromiseMap } from './otherLanguageRequests';
import type { PerLanguage, ReferenceSource } from './referenceSource';

export type ReferenceLoader = readonly [
  isPreferredDataLoaded: boolean,
  isAllDataLoaded: boolean,
  initialize: (isConnected?: Connectivity) => Promise<void>,
];

const debugOf = ({ name }: { name: string }) => debugLogger(`tarvo:core:hooks:${name}`);

/**
 * A phone or browser opens only five or six connections to a host. If slow reference data took them all, the
 * configuration that the splash waits for, and the flights after it, would queue behind it.
 */
const connections = new Semaphore(4);

async function requestInTurn<Data>(source: ReferenceSource<Data>, language: LanguageCode) {
  await connections.acquire();
  try {
    return await source.request(language);
  } finally {
    connections.release();
  }
}

async function loadOtherLanguages<Data>(source: ReferenceSource<Data>, current: LanguageCode) {
  const debug = debugOf(source);
  const requests = otherLanguageRequestPromiseMap(async (language) => {
    debug('Fetching data, lang=%s', language);
    try {
      const data = await requestInTurn(source, language);
      debug('Fetched data, lang=%s', language);
      return data;
    } catch (error) {
      debug(`Failed to load ${language}:`, error);
      return undefined;
    }
  }, current);

  const answers: PerLanguage<Data> = {};
  for (const language of LANGUAGES_CODES) {
    const data = await requests[language];
    if (data) answers[language] = data;
  }
  source.store(answers);
  debug('All data loaded');
}

interface Progress {
  onPreferredLoaded(): void;
  onAllLoaded(): void;
}

async function load<Data>(source: ReferenceSource<Data>, isConnected: Connectivity, progress: Progress) {
  const debug = debugOf(source);
  const language = getResolvedLanguage();
  if (isConnected === false && source.holds(language)) {
    debug('Using cached data (offline)');
    return progress.onPreferredLoaded();
  }

  try {
    debug('Fetching preferred data, lang=%s', language);
    const data = await requestInTurn(source, language);
    if (data) {
      debug('Fetched preferred data, lang=%s', language);
      source.store({ [language]: data });
      progress.onPreferredLoaded();
    }
    await appInitializationTaskManager.runTask(() => loadOtherLanguages(source, language));
    progress.onAllLoaded();
  } catch (error) {
    debug('Failed to initialize data:', error);
    if (source.holds(language)) progress.onPreferredLoaded();
  }
}

/** Loads the current language at once and the other four in the background. A run never rejects. */
export function useReferenceLoader<Data>(source: ReferenceSource<Data>): ReferenceLoader {
  const [isPreferredDataLoaded, setIsPreferredDataLoaded] = useState(false);
  const [isAllDataLoaded, setIsAllDataLoaded] = useState(false);

  const initialize = (isConnected: Connectivity = null) =>
    load(source, isConnected, {
      onPreferredLoaded: () => setIsPreferredDataLoaded(true),
      onAllLoaded: () => setIsAllDataLoaded(true),
    });

  return [isPreferredDataLoaded, isAllDataLoaded, initialize];
}

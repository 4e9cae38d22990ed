/*
 * Loads one kind of reference data in all backend languages and reports progress in two flags.
 * initialize marks every language as missing and hands over to useUntilAnswered, which repeats
 * load until it returns true. load asks for the current language first, then lets the shared task
 * manager run loadOtherLanguages, whose result becomes the new list of missing languages. A later
 * try therefore asks only for what was not answered.
 */
import type { Connectivity } from '@tarvo/platform/network/types';
import { Semaphore } from 'es-toolkit';
import { atom } from 'jotai';
import { useRef, useState } from 'react';
import { getBackendLanguage } from '../language/engine';
import { BACKEND_LANGUAGES, type BackendLanguage } from '../language/languages';
import { debugLogger } from '../logging/debugLogger';
import { globalStore } from '../storage/globalStore';
import { appInitializationTaskManager } from './DelayTaskManager';
import { otherLanguageRequestPromiseMap } from './otherLanguageRequests';
import type { PerLanguage, ReferenceSource } from './referenceSource';
import { markLost } from './useReferenceQuestion';
import { useUntilAnswered } from './useUntilAnswered';

export type ReferenceLoader = readonly [
  isPreferredDataLoaded: boolean,
  isAllDataLoaded: boolean,
  initialize: (isConnected?: Connectivity) => Promise<void>,
];

const debugOf = ({ name }: { name: string }) => debugLogger(`tarvo:core:hooks:${name}`);

/** Content takes turns. If slow reference data took them all, the configuration would wait behind it. */
const connectionsAtom = atom(() => new Semaphore(3));

async function requestInTurn<Data>(source: ReferenceSource<Data>, language: BackendLanguage) {
  // The store builds the semaphore once, so all loaders share the same three turns.
  const connections = globalStore.get(connectionsAtom);
  await connections.acquire();
  // Without the release in finally, three failed requests would block every later one.
  try {
    return await source.request(language);
  } finally {
    connections.release();
  }
}

async function loadOtherLanguages<Data>(
  source: ReferenceSource<Data>,
  current: BackendLanguage,
  wanted: readonly BackendLanguage[],
) {
  const debug = debugOf(source);
  const requests = otherLanguageRequestPromiseMap(async (language) => {
    // A language answered earlier takes no turn and sends no request.
    if (!wanted.includes(language)) return undefined;
    debug('Fetching data, lang=%s', language);
    // Caught for each language, so that one failure does not throw away the answers of the others.
    return requestInTurn(source, language).catch((error) => void debug(`Failed to load ${language}:`, error));
  }, current);

  const answers: PerLanguage<Data> = {};
  // The requests are already under way together; this loop only collects them. The current
  // language has no request and yields undefined.
  for (const language of BACKEND_LANGUAGES) {
    const data = await requests[language];
    if (data) answers[language] = data;
  }
  source.store(answers);
  debug('Answered: %s', Object.keys(answers));
  return wanted.filter((language) => language !== current && !answers[language]);
}

/** Loads the current language at once and the other four in the background, until each was answered. */
export function useReferenceLoader<Data>(source: ReferenceSource<Data>): ReferenceLoader {
  const debug = debugOf(source);
  const [isPreferredDataLoaded, setIsPreferredDataLoaded] = useState(false);
  const [isAllDataLoaded, setIsAllDataLoaded] = useState(false);
  const missing = useRef<readonly BackendLanguage[]>(BACKEND_LANGUAGES);

  /** Says whether everything was answered. */
  async function load() {
    const language = getBackendLanguage();
    if (missing.current.includes(language)) {
      debug('Fetching preferred data, lang=%s', language);
      const data = await requestInTurn(source, language).catch((error) => void debug('Failed:', error));
      if (data) source.store({ [language]: data });
      markLost(source.kept, !data);
      // Asks the source, not the answer, so data held from an earlier run count even when this
      // request failed.
      if (source.holds(language)) setIsPreferredDataLoaded(true);
      // The other languages would only wait for the same silent backend.
      if (!data) return false;
    }
    missing.current = await appInitializationTaskManager.runTask(() =>
      loadOtherLanguages(source, language, missing.current),
    );
    // Set after the first background step whatever it brought. The return value is what decides on
    // another try.
    setIsAllDataLoaded(true);
    return missing.current.length === 0;
  }
  const askUntilAnswered = useUntilAnswered(load);

  async function initialize(isConnected: Connectivity = null) {
    // Each call asks for every language again, including those already held.
    missing.current = BACKEND_LANGUAGES;
    if (isConnected === false) {
      const isHeld = source.holds(getBackendLanguage());
      debug(isHeld ? 'Using cached data (offline)' : 'Nothing cached (offline)');
      markLost(source.kept, true);
      if (isHeld) setIsPreferredDataLoaded(true);
    }
    // While the network reports offline this sends nothing but counts as a failure, and only after
    // a failure does the line's return trigger another try.
    await askUntilAnswered();
  }

  return [isPreferredDataLoaded, isAllDataLoaded, initialize];
}

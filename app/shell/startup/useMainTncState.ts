import { parseStringToDate } from '@tarvo/core/dates/parsing';
import { useAnotherTry } from '@tarvo/core/device/useAnotherTry';
import { TNC_IDS } from '@tarvo/core/domains/content/ids/terms';
import { consentAtom, saveAcceptedTncDate } from '@tarvo/core/domains/content/terms/acceptedTncDates';
import { ANY_VERSION } from '@tarvo/core/domains/content/terms/didAcceptMostRecentTnc';
import { useDidAcceptMostRecentTnc } from '@tarvo/core/domains/content/terms/useDidAcceptMostRecentTnc';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { unlessStalled } from '@tarvo/core/startup/unlessStalled';
import { globalStore } from '@tarvo/core/storage/globalStore';
import type { Connectivity } from '@tarvo/platform/network/types';
import { useState } from 'react';

const debug = debugLogger('tarvo:core:hooks:useAppInitialization');

/** Nobody gets in without having seen some version. */
const NEW_USER_PATIENCE_MS = 10_000;

/** Whether the app can go on as far as the main terms go: it can show them, or cannot reach them and is past them. */
export function useMainTncState() {
  const [, heldTerms, { refetch }, didAccept] = useDidAcceptMostRecentTnc(TNC_IDS.MAIN);
  const [isAvailable, setIsAvailable] = useState<boolean>();

  async function loadTerms() {
    const terms = heldTerms?.body ? heldTerms : (await refetch({ cancelRefetch: false })).data?.data;
    if (!terms?.body) return false;
    const activeDay = parseStringToDate(terms.activeSince);
    if (activeDay && globalStore.get(consentAtom) && !didAccept(terms.activeSince)) {
      saveAcceptedTncDate(TNC_IDS.MAIN, activeDay);
    }
    // Also when the start has stopped waiting for them.
    setIsAvailable(true);
    return true;
  }

  async function initializeTncData(isConnected: Connectivity) {
    const didAcceptMainTnc = didAccept(ANY_VERSION);
    const patienceMs = didAcceptMainTnc ? undefined : NEW_USER_PATIENCE_MS;
    if (isConnected !== false && (await unlessStalled(loadTerms(), patienceMs))) return;
    debug('initializeTncData didAcceptMainTnc=%s', didAcceptMainTnc);
    setIsAvailable(didAcceptMainTnc);
  }

  // A first start that failed goes on by itself as soon as it can.
  useAnotherTry(isAvailable === false, () => void loadTerms());

  return [isAvailable ?? false, initializeTncData] as const;
}

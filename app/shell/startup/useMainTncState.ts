import { TNC_IDS } from '@tarvo/core/content/ids/terms';
import { parseStringToDate } from '@tarvo/core/dates/parsing';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { consentAtom, saveAcceptedTncDate } from '@tarvo/core/terms/acceptedTncDates';
import { ANY_VERSION } from '@tarvo/core/terms/didAcceptMostRecentTnc';
import { useDidAcceptMostRecentTnc } from '@tarvo/core/terms/useDidAcceptMostRecentTnc';
import type { Connectivity } from '@tarvo/platform/network/types';
import { useState } from 'react';
import { unlessOffline } from './unlessOffline';

const debug = debugLogger('tarvo:core:hooks:useAppInitialization');

/** Whether the app can go on as far as the main terms go: it can show them, or is offline and past them. */
export function useMainTncState() {
  const [, heldTerms, { refetch }, didAccept] = useDidAcceptMostRecentTnc(TNC_IDS.MAIN);
  const [isAvailable, setIsAvailable] = useState(false);

  async function loadTerms() {
    const terms = heldTerms?.body ? heldTerms : (await refetch({ cancelRefetch: false })).data?.data;
    if (!terms?.body) return false;
    const activeDay = parseStringToDate(terms.activeSince);
    if (activeDay && globalStore.get(consentAtom) && !didAccept(terms.activeSince)) {
      saveAcceptedTncDate(TNC_IDS.MAIN, activeDay);
    }
    return true;
  }

  async function initializeTncData(isConnected: Connectivity) {
    const hasTerms = isConnected === false ? undefined : await unlessOffline(loadTerms());
    if (hasTerms !== undefined) return setIsAvailable(hasTerms);
    const didAcceptMainTnc = didAccept(ANY_VERSION);
    debug('initializeTncData didAcceptMainTnc=%s', didAcceptMainTnc);
    setIsAvailable(didAcceptMainTnc);
  }

  return [isAvailable, initializeTncData] as const;
}

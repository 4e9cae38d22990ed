/*
 * Decides what happens when the traveller accepts, declines or leaves the confirmation screen some
 * other way. The three share isLeavingHandled, which is set before each navigation of their own so
 * that the beforeRemove listener lets it through.
 */
import { parseStringToDate } from '@tarvo/core/dates/parsing';
import { TNC_IDS } from '@tarvo/core/domains/content/ids/terms';
import { useMetaContentfulTncQuery } from '@tarvo/core/domains/content/queries/terms';
import { saveAcceptedTncDate } from '@tarvo/core/domains/content/terms/acceptedTncDates';
import {
  shouldAlwaysConfirmExit,
  showDigitalWalletExitFlowConfirmation,
} from '@tarvo/core/domains/wallet/exitConfirmation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useEffect, useRef } from 'react';
import { popToTabs } from '../../hooks/flowNavigation';
import { useDigitalWalletSaveTravelDocumentFlow } from '../../hooks/useDigitalWalletSaveTravelDocumentFlow';

export function useSaveConfirmation({
  route,
}: ScreenProps<'DigitalWalletSaveTravelDocumentConfirmationScreen'>) {
  const navigation = useTypedNavigation();
  const { start, cancel } = useDigitalWalletSaveTravelDocumentFlow();
  const [mainTerms, termsQuery] = useMetaContentfulTncQuery(TNC_IDS.MAIN);
  // A ref and not state, since the listener has to see the new value at once, before another
  // render.
  const isLeavingHandled = useRef(false);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (isLeavingHandled.current || !shouldAlwaysConfirmExit()) return;
        // The removal is stopped first and done over by cancel if the traveller confirms;
        // otherwise the screen stays.
        event.preventDefault();
        showDigitalWalletExitFlowConfirmation(() => {
          isLeavingHandled.current = true;
          cancel(true, true);
        });
      }),
    [navigation, cancel],
  );

  function accept() {
    const { idvOfferURL, airline } = route.params;
    isLeavingHandled.current = true;
    saveAcceptedTncDate(TNC_IDS.MAIN, parseStringToDate(mainTerms?.activeSince));
    // The terms screens have to be gone before start opens the wallet flow over the tabs.
    popToTabs();
    void start(idvOfferURL, { airline, didAcceptMostRecentMainTnc: true });
  }

  function decline() {
    isLeavingHandled.current = true;
    cancel(false, false);
  }

  return { mainTerms, termsQuery, accept, decline };
}

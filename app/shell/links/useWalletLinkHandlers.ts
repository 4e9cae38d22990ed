/*
 * Follows the three wallet links, which open the landing, import or save flow. Import and save
 * first note the flow, hand over the search for the airline's return scheme and check the main
 * terms. They then queue the flow if it is still awaited. A failure on the way drops the link with
 * a debug line.
 */
import { PATIENCE_MS } from '@tarvo/core/device/patiently';
import { TNC_IDS } from '@tarvo/core/domains/content/ids/terms';
import { useMetaContentfulDigitalWalletAirlineRedirectionConfigQuery } from '@tarvo/core/domains/content/queries/configs';
import { useDidAcceptMostRecentTnc } from '@tarvo/core/domains/content/terms/useDidAcceptMostRecentTnc';
import { setAirlineReturnScheme } from '@tarvo/core/domains/wallet/airlineReturn';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { navigationQueue } from '@tarvo/core/navigation/navigationQueue';
import { withTimeout } from 'es-toolkit';
import { rememberFlow } from '../../features/wallet/hooks/flowNavigation';
import { useDigitalWalletImportTravelDocumentFlow } from '../../features/wallet/hooks/useDigitalWalletImportTravelDocumentFlow';
import { useDigitalWalletLandingFlow } from '../../features/wallet/hooks/useDigitalWalletLandingFlow';
import { useDigitalWalletSaveTravelDocumentFlow } from '../../features/wallet/hooks/useDigitalWalletSaveTravelDocumentFlow';
import { useHasTravelDocument } from '../../features/wallet/hooks/useHasTravelDocument';

const debug = debugLogger('tarvo:app:hooks:useLinkingHandler');

type Query = Partial<Record<string, string>>;

const giveUp = (error: unknown) => debug('The wallet link is dropped: %s', error);

export function useWalletLinkHandlers() {
  const landing = useDigitalWalletLandingFlow();
  const importFlow = useDigitalWalletImportTravelDocumentFlow();
  const saveFlow = useDigitalWalletSaveTravelDocumentFlow();
  const { refreshHasTravelDocumentResult } = useHasTravelDocument();
  const [, , , , checkMainTerms] = useDidAcceptMostRecentTnc(TNC_IDS.MAIN);
  const [loadedSchemes, { refetch }] = useMetaContentfulDigitalWalletAirlineRedirectionConfigQuery();

  // Finds the scheme that leads back to the airline's app. The code is put in upper case before
  // the comparison, so "zz" finds an entry "ZZ". An unknown airline gives undefined.
  async function findScheme(iata: string | undefined) {
    if (!iata) return undefined;
    // A link can arrive before the query has loaded, hence the refetch. With throwOnError a failed
    // request rejects instead of passing for an empty list.
    const schemes = loadedSchemes ?? (await refetch({ throwOnError: true })).data?.data?.json;
    const [, scheme] = Object.entries(schemes ?? {}).find(([code]) => code === iata.toUpperCase()) ?? [];
    // The configuration is loose JSON, so a value that is not text counts as no scheme.
    return typeof scheme === 'string' ? scheme : undefined;
  }

  // Airlines encode the address in both links twice.
  async function handleImport({ verifierRequestURL, iata }: Query) {
    if (!verifierRequestURL) return;
    // Reading the query has removed one layer of encoding and this removes the second: "%253A"
    // became "%3A" and now ":". A malformed escape throws, which ends in giveUp.
    const url = decodeURIComponent(verifierRequestURL);
    // Must come before the first await, so that isAwaited can tell whether a later link or another
    // page has taken over meanwhile.
    const { isAwaited } = rememberFlow();
    // Passed on as a promise, so a slow configuration does not delay the flow.
    setAirlineReturnScheme(findScheme(iata));
    // Both flows read the documents themselves, so neither has to wait for a slow wallet.
    const result = await withTimeout(refreshHasTravelDocumentResult, PATIENCE_MS).catch(() => null);
    // Last, since the terms may be accepted meanwhile.
    const didAcceptMostRecentMainTnc = await checkMainTerms();
    // Asked after the last wait, since an earlier answer could be out of date by now.
    if (!isAwaited()) return;
    // After a timeout or a failed read the result is null and hasTravelDocument is undefined,
    // which is not the same as false.
    const options = { didAcceptMostRecentMainTnc, hasTravelDocument: result?.hasTravelDocument };
    navigationQueue.enqueue(() => void importFlow.start(url, options), { asksForTerms: true });
  }

  async function handleSave({ idvOfferURL, iata, icao }: Query) {
    if (!idvOfferURL) return;
    const url = decodeURIComponent(idvOfferURL);
    const { isAwaited } = rememberFlow();
    // Schemes are found by the IATA code, so a link that has just an ICAO code gets none.
    setAirlineReturnScheme(findScheme(iata));
    const didAcceptMostRecentMainTnc = await checkMainTerms();
    // The IATA code wins if both are given. With neither, the link is dropped on the next line.
    const airline = iata ? { iata } : icao && { icao };
    if (!airline || !isAwaited()) return;
    const options = { airline, didAcceptMostRecentMainTnc };
    navigationQueue.enqueue(() => void saveFlow.start(url, options), { asksForTerms: true });
  }

  return {
    '/digitalWallet': () => navigationQueue.enqueue(() => void landing.start()),
    '/digitalWallet/import': (query: Query) => void handleImport(query).catch(giveUp),
    '/digitalWallet/save': (query: Query) => void handleSave(query).catch(giveUp),
  };
}

/*
 * Turns a scanned boarding pass into a flight and moves on to its screen. A code becomes a lookup,
 * the lookup drives the flight query, and the answer is matched to a flight id; effects then
 * either replace the screen or report an error. The scan state is the gate: the first code sets
 * it, and gaining focus clears it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { isIOS } from '@tarvo/core/device/platform';
import { findFlightOfPass, toBoardingPassLookup } from '@tarvo/core/domains/flights/boardingPassLookup';
import { useFlightOperatingFlightSegmentControllerGetListQuery } from '@tarvo/core/domains/flights/flightQueries';
import { useFlightMetaUtil } from '@tarvo/core/domains/flights/useFlightMetaUtil';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useAlerts } from '@tarvo/core/navigation/useAlerts';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { network } from '@tarvo/platform/network';
import type { ScannedCode } from '@tarvo/ui/organisms/ScannerView/ScannerView';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';

interface Scan {
  /** Missing when the code cannot be looked up. */
  lookup: ReturnType<typeof toBoardingPassLookup>;
}

/** Acts on the first code of each visit: opens its flight in this screen's place, or says that it cannot. */
export function useBoardingPassScan() {
  const { t } = useSprintfTranslation();
  const alerts = useAlerts();
  const navigation = useTypedNavigation();
  const [scan, setScan] = useState<Scan>();
  const { getAirport } = useFlightMetaUtil();
  const query = useFlightOperatingFlightSegmentControllerGetListQuery(scan?.lookup);
  // useCallback keeps the effect stable; a new function on each render would rerun it and wipe the
  // scan.
  useFocusEffect(useCallback(() => setScan(undefined), []));

  const flightId =
    scan?.lookup &&
    query.data &&
    findFlightOfPass(query.data, scan.lookup, (iata) => getAirport(iata)?.timezone)?.id;
  // A failure left in the cache by an earlier scan is being asked again.
  const isAnswered = !query.isPending && !query.isFetching;
  // An unusable code fails at once, since no answer will come; otherwise failure waits until the
  // query has settled without a match.
  const hasFailed = scan !== undefined && (!scan.lookup || (isAnswered && !flightId));

  const showError = useEffectEvent(() => {
    const title = t('scanning_generic_error');
    if (isIOS()) {
      alerts.show({ title, buttons: [{ text: t('generic_ok'), onPress: () => navigation.goBack() }] });
      return;
    }
    alerts.toast(title);
    navigation.goBack();
  });

  const [isErrorShown, setIsErrorShown] = useState(false);
  // Set during render and kept until the scan is cleared, so a flight that arrives later cannot
  // navigate away under the error.
  if (hasFailed && !isErrorShown) setIsErrorShown(true);
  if (!scan && isErrorShown) setIsErrorShown(false);

  useEffect(() => {
    if (isErrorShown) showError();
  }, [isErrorShown]);

  useEffect(() => {
    if (flightId && !isErrorShown)
      navigation.replace('GeneralStack', { screen: 'FlightInfoScreen', params: { flightId } });
  }, [flightId, isErrorShown, navigation]);

  function onScan([code]: ScannedCode[]) {
    // Being offline is judged at the moment of scanning and stored as a missing lookup, which
    // leads to the error without a request.
    const lookup = network.isConnected() ? toBoardingPassLookup(code?.value ?? '') : undefined;
    // Even a scan without a lookup is an object, so ?? keeps it and later codes are dropped.
    setScan((taken) => taken ?? { lookup });
  }

  return { onScan, isErrorShown };
}

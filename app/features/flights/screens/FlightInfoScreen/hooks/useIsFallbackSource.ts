import { getQvxToday } from '@tarvo/core/dates/homeTexts';
import { refreshFlightsOfDay } from '@tarvo/core/domains/flights/applyFlightAnswers';
import { flightSourceAtom } from '@tarvo/core/domains/flights/flightAtoms';
import { FLIGHT_DATA_SOURCE } from '@tarvo/core/domains/flights/flightStore';
import { noop } from 'es-toolkit';
import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';

/** The source of the last list may be long out of date, so it is asked for before anyone is sent away for it. */
export function useIsFallbackSource() {
  const isRecorded = useAtomValue(flightSourceAtom) === FLIGHT_DATA_SOURCE.VOTA;
  const [isConfirmed, setIsConfirmed] = useState(false);

  useEffect(() => {
    if (isRecorded) refreshFlightsOfDay(getQvxToday()).then(() => setIsConfirmed(true), noop);
  }, [isRecorded]);

  return isRecorded && isConfirmed;
}

/*
 * Logs the page event for a flight screen and returns the functions that log its taps. Flight
 * number and date are taken from the flight once and added to the page event and to ordinary taps.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import type { ButtonName } from '@tarvo/core/analytics/buttons/buttonTable';
import { TAP_TAGGING_PARAMS_MAPPING as LABELS } from '@tarvo/core/analytics/labels/taps';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';

export type FlightEvents = ReturnType<typeof useFlightEvents>;

/** Reports the visit, and gives the ways to report its taps. */
export function useFlightEvents(flight: OperatingFlightSegment | undefined, pageTrackingName?: string) {
  const log = useLogTap();
  // An empty number or date becomes undefined for the page event. logTap turns undefined back into
  // an empty string, so its two fields are present even before the flight is known.
  const number = flight?.iataOperatingAirlineFlightNumber || undefined;
  const date = flight?.displayDate || undefined;
  useLogPageEvent({
    pageName: pageTrackingName,
    firebase: { eventType: 'screen', eventParams: { flight: number, date } },
  });

  const logTap = (buttonName: ButtonName) => log(buttonName, { flight: number ?? '', date: date ?? '' });

  return {
    logTap,
    /** Only a visit that has a page name reports these. */
    logPageTap(buttonName: ButtonName) {
      if (pageTrackingName) logTap(buttonName);
    },
    // Sent with or without a page name, and without flight number or date.
    logLinkPopupTap: (button: 'flightLuggoModalProceed' | 'flightLuggoModalCancel') =>
      log('flightLuggoModalClick', {
        screen_name: LABELS.flightLuggoModalScreen,
        button_name: LABELS[button],
      }),
  };
}

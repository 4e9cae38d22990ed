import type { OperatingFlightSegment } from '@tarvo/api/records';
import { TAP_TAGGING_PARAMS_MAPPING as LABELS } from '@tarvo/core/analytics/labels/taps';
import type { ButtonClickRequest, EventParams } from '@tarvo/core/analytics/requests';
import { useLogPageEvent, useTrackingHelper } from '@tarvo/core/analytics/useTrackingHelper';

type ButtonName = ButtonClickRequest['buttonName'];

export type FlightEvents = ReturnType<typeof useFlightEvents>;

/** Reports the visit, and gives the ways to report its taps. */
export function useFlightEvents(flight: OperatingFlightSegment | undefined, pageTrackingName?: string) {
  const { logButtonClick } = useTrackingHelper();
  const number = flight?.iataOperatingAirlineFlightNumber || undefined;
  const date = flight?.displayDate || undefined;
  useLogPageEvent({
    pageName: pageTrackingName,
    firebase: { eventType: 'screen', eventParams: { flight: number, date } },
  });

  const log = (buttonName: ButtonName, eventParams: EventParams) =>
    logButtonClick({ buttonName, firebase: { eventType: 'tap', eventParams } });
  const logTap = (buttonName: ButtonName) => log(buttonName, { flight: number ?? '', date: date ?? '' });

  return {
    logTap,
    /** Only a visit that has a page name reports these. */
    logPageTap(buttonName: ButtonName) {
      if (pageTrackingName) logTap(buttonName);
    },
    logLinkPopupTap: (button: 'flightLuggoModalProceed' | 'flightLuggoModalCancel') =>
      log('flightLuggoModalClick', {
        screen_name: LABELS.flightLuggoModalScreen,
        button_name: LABELS[button],
      }),
  };
}

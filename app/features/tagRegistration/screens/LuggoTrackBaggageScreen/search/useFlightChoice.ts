/*
 * Holds what the user has picked in the flight search: a day, a text, a flight and, once it is
 * settled, the airport at which the bags are followed. Typing replaces the whole choice, and
 * pressing a row either yields a target at once, asks for a stop, or explains why the flight
 * cannot be linked. A flight without a target is thus a normal state, and linking has to wait for
 * the target. Sheets are opened from here but rendered elsewhere, and chooseStop only works after
 * choose has kept a transit flight.
 */
import {
  FIREBASE_SCREEN_NAME_MAPPING,
  LUGGO_DETAIL_LINK_NAME_MAPPING,
  LUGGO_PRO_BUTTON_NAME_MAPPING,
} from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { formatFlightDisplayInfo, isSearchable } from '@tarvo/core/domains/tags/flightSearch';
import type { AirportDetails, LuggoFlightSearchRow } from '@tarvo/core/domains/tags/flightSearchRows';
import { getSupportedTags } from '@tarvo/core/domains/tags/flightSupport';
import { isFlightStatusLuggoLinkCompatible } from '@tarvo/core/domains/tags/linkStatus';
import { isLuggoLinkSupported } from '@tarvo/core/domains/tags/tagModel';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { keyboard } from '@tarvo/platform/keyboard';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Sheets } from '../../../hooks/useSheets';
import type { LinkingData } from '../useLinkingData';

export type SearchSheet = 'transit' | 'notSupported' | 'flightStatus' | 'linkPending' | 'notifications';

export interface LuggoLinkTarget {
  flightId: string;
  /** The airport at which the bags are followed. */
  iata: string;
}

/**
 * Replaced as a whole by each setChoice, never merged. A field that is left out is thereby reset,
 * so a target cannot outlive the flight it belonged to.
 */
interface Choice {
  text: string;
  /** The text was typed, and is not the description of a flight that was pressed. */
  isTyped?: boolean;
  /**
   * Also set for a flight that no tag supports, and for a transit flight whose stop is still open.
   */
  flight?: LuggoFlightSearchRow;
  target?: LuggoLinkTarget;
  /** It was pressed, but can no longer be linked. */
  refusedFlight?: LuggoFlightSearchRow;
}

const { selectFlightScreen, linkTagScreen, luggoProTransitFlightScreen } = FIREBASE_SCREEN_NAME_MAPPING;

export function useFlightChoice({ tags, airports }: LinkingData, sheets: Sheets<SearchSheet>) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  // Kept apart from the choice, so clearing the flight leaves the day in place.
  const [day, setDay] = useState<string>();
  const [{ text, isTyped, flight, target, refusedFlight }, setChoice] = useState<Choice>({ text: '' });

  // One fitting tag is enough. With no tags at all, each flight counts as unsupported.
  const isSupported = (row: LuggoFlightSearchRow) =>
    getSupportedTags(tags, row.operatingFlightSegment, airports).length > 0;
  // Derived from the current tags on each render, so a flight can become unsupported after it was
  // pressed, when the tags change. The same row object is given back while the choice stands,
  // which keeps the effect below from running again.
  const unsupportedFlight = flight && !isSupported(flight) ? flight : undefined;
  // An effect event, so that the effect sees the latest sheets without running again whenever they
  // change.
  const explain = useEffectEvent(() => sheets.open('notSupported'));
  useEffect(() => {
    if (unsupportedFlight) explain();
  }, [unsupportedFlight]);

  function choose(row: LuggoFlightSearchRow) {
    logTap('luggoProLinkFlightSearchFlightTap', {
      screen_name: selectFlightScreen,
      button_name: LUGGO_PRO_BUTTON_NAME_MAPPING.SEARCH_FLIGHT_BUTTON_NAME,
      flight: row.operatingFlightSegment.iataOperatingAirlineFlightNumber ?? '',
    });
    keyboard.dismiss();
    const described = { text: formatFlightDisplayInfo(row, t) };

    // The status is checked before the stops, so a flight that cannot be linked never asks for
    // one. It is kept as refusedFlight and not as flight, which also keeps the destination check
    // from opening a second sheet.
    if (!isFlightStatusLuggoLinkCompatible(row.flightStatus)) {
      setChoice({ ...described, refusedFlight: row });
      sheets.open('flightStatus');
    } else if (row.hasTransitFlight) {
      // No target yet: chooseStop adds it. If no tag supports the flight, the effect above opens
      // its own sheet instead.
      setChoice({ ...described, flight: row });
      if (isSupported(row)) sheets.open('transit');
    } else
      setChoice({
        ...described,
        flight: row,
        target: { flightId: row.flightId, iata: row.foreignAirportIATA },
      });
  }

  // Looks at the flags of the stop itself, not at the flight's destination. For a null stop both
  // flags are undefined.
  const canGetOffAt = (stop: AirportDetails | null) =>
    tags.some((tag) => isLuggoLinkSupported(tag, stop?.luggoLinkSupported, stop?.luggoProLinkSupported));

  function chooseStop(stop: AirportDetails | null) {
    // Repeats the check behind the disabled buttons, so a late press cannot set a target that no
    // tag can follow.
    if (!flight || !stop || !canGetOffAt(stop)) return;
    logTap('luggoProTransitFlightTransitCityButtonTap', {
      screen_name: luggoProTransitFlightScreen,
      button_name: stop.iata,
    });
    setChoice({
      text: formatFlightDisplayInfo(flight, t, stop.city),
      flight,
      target: { flightId: flight.flightId, iata: stop.iata },
    });
    sheets.close('transit');
  }

  return {
    day,
    text,
    flight,
    target,
    refusedStatus: refusedFlight?.flightStatus,
    choose,
    canGetOffAt,
    chooseStop,
    hasError: Boolean(unsupportedFlight),
    isListShown: Boolean(day && isTyped) && isSearchable(text),
    // Drops a flight that was pressed along with its target, since the text no longer describes
    // it.
    edit: (typed: string) => setChoice({ text: typed, isTyped: true }),
    /** Another day has other flights: the one that was pressed is looked for again, by its number. */
    pickDay(picked: string) {
      // Picking the same day again must not throw away the chosen flight.
      if (picked === day) return;
      setDay(picked);
      setChoice((choice) => {
        // A pressed flight described by a long text with the number XY12 leaves XY12 as the search
        // text. If nothing was pressed, the typed text stays. Marking it as typed brings the list
        // back.
        const pressed = choice.flight ?? choice.refusedFlight;
        return { text: pressed?.flightNumber ?? choice.text, isTyped: true };
      });
    },
    clear() {
      // Counts as changing the flight only if one was held, not when mere text or a refused flight
      // is wiped.
      if (flight)
        logTap('linkTAGChangedFlightLinkTap', {
          screen_name: linkTagScreen,
          link_name: LUGGO_DETAIL_LINK_NAME_MAPPING.CHANGE_FLIGHT,
        });
      setChoice({ text: '' });
    },
  };
}

import type { Airport } from '@tarvo/api/records';
import { inHomeZone } from '../../dates/zones';
import type { Translate } from '../../language/useSprintfTranslation';
import type { LuggoFlightSearchRow } from './flightSearchRows';
import { getLuggoSupportForFlight, LuggoSupportForFlight } from './flightSupport';

const SHORTEST_SEARCH = 2;

const normalize = (text = '') => text.trim().toLowerCase();

export const isSearchable = (text: string) => normalize(text).length >= SHORTEST_SEARCH;

/** The rows of one day at the airport ("YYYY-MM-DD") to which some tag can be linked. */
export const linkableRowsOf = (rows: LuggoFlightSearchRow[], day: string, airports: Airport[]) =>
  rows.filter(
    (row) =>
      getLuggoSupportForFlight(row.operatingFlightSegment, airports) !== LuggoSupportForFlight.None &&
      inHomeZone(row.scheduledTimestamp).format('YYYY-MM-DD') === day,
  );

export function searchRows(rows: LuggoFlightSearchRow[], text: string) {
  const wanted = normalize(text);
  return rows.filter(
    ({ flightNumber, codeShareFlights, foreignAirportIATA, foreignAirportDetails: airport }) =>
      [flightNumber, ...codeShareFlights, foreignAirportIATA, airport?.name, airport?.city].some((field) =>
        normalize(field).includes(wanted),
      ),
  );
}

export function findNearestFlightIndex(rows: Pick<LuggoFlightSearchRow, 'scheduledTimestamp'>[]) {
  const now = Date.now();
  let nearest = { index: 0, distance: Infinity };
  for (const [index, { scheduledTimestamp }] of rows.entries()) {
    const distance = Math.abs(scheduledTimestamp - now);
    if (distance < nearest.distance) nearest = { index, distance };
  }
  return nearest.index;
}

/** "from Hoshimi", or "to Hoshimi". */
export const formatFlightDirection = (row: LuggoFlightSearchRow, t: Translate, city?: string | null) =>
  row.arrival
    ? t('luggo_flight_search_suggestion_arrival', city ?? row.departureAirportCity ?? '')
    : t('luggo_flight_search_suggestion_departure', city ?? row.arrivalAirportCity ?? '');

export const formatFlightDisplayInfo = (row: LuggoFlightSearchRow, t: Translate, city?: string | null) =>
  `${row.flightNumber} ${row.scheduledDisplayTime} ${formatFlightDirection(row, t, city)}`;

export const formatDisplayDate = (date: Date, language: string) =>
  date.toLocaleDateString(language, { day: 'numeric', month: 'short', year: 'numeric' });

import type { Airport } from '@tarvo/api/records';
import { formatDate } from '../../dates/namedFormats';
import { inHomeZone } from '../../dates/zones';
import type { LanguageCode } from '../../language/languages';
import type { Translate } from '../../language/useSprintfTranslation';
import { numberKeyOf, placeInNumber } from '../../text/codes';
import { normalizeString, wordStartTest } from '../../text/wordSearch';
import type { LuggoFlightSearchRow } from './flightSearchRows';
import { getLuggoSupportForFlight, LuggoSupportForFlight } from './flightSupport';

const SHORTEST_SEARCH = 2;

export const isSearchable = (text: string) => text.trim().length >= SHORTEST_SEARCH;

const ticketDayOf = ({ scheduledTimestamp }: LuggoFlightSearchRow) =>
  inHomeZone(scheduledTimestamp).format('YYYY-MM-DD');

/**
 * The rows of one day at the airport ("YYYY-MM-DD") to which some tag can be linked. A flight that is delayed past midnight
 * belongs to two days: the one on its ticket, and the one on which it flies. On that one it may share its number with
 * another, so both show the day on their tickets.
 */
export function linkableRowsOf(
  rows: LuggoFlightSearchRow[],
  day: string,
  airports: Airport[],
  language: LanguageCode,
) {
  const linkable = rows.filter(
    (row) =>
      [ticketDayOf(row), row.operatingFlightSegment.displayDate].includes(day) &&
      getLuggoSupportForFlight(row.operatingFlightSegment, airports) !== LuggoSupportForFlight.None,
  );
  const ambiguous = linkable.filter((row) => ticketDayOf(row) !== day).map((row) => row.flightNumber);
  return linkable.map((row) => {
    if (!ambiguous.includes(row.flightNumber)) return row;
    const ticketDay = formatDate(row.scheduledTimestamp, 'dayShortMonth', language);
    return { ...row, scheduledDisplayTime: `${ticketDay} ${row.scheduledDisplayTime}` };
  });
}

export function searchRows(rows: LuggoFlightSearchRow[], text: string) {
  const isNamed = wordStartTest(text);
  const number = numberKeyOf(text);
  return rows.filter(
    ({ flightNumber, codeShareFlights, foreignAirportIATA, foreignAirportDetails: airport }) =>
      [flightNumber, ...codeShareFlights].some((own) => placeInNumber(numberKeyOf(own), number) >= 0) ||
      [foreignAirportIATA, airport?.name, airport?.city].some((own) => isNamed(normalizeString(own))),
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

export const formatDisplayDate = (date: Date, language: LanguageCode) =>
  date.toLocaleDateString(language, { day: 'numeric', month: 'short', year: 'numeric' });

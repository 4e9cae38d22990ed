/*
 * Turns lists of flights, ferries and coaches into flat search rows, grouped by day with a date
 * separator ahead of each group. One shared builder does the grouping, and each kind tells it only
 * how to read an item's day and fields. The day is written into the ids, from which a separator's
 * day can be read back.
 */
import type { OperatingCoach, OperatingFerry, OperatingFlightSegment } from '@tarvo/api/records';
import { groupBy } from 'es-toolkit';
import { convertTimestampToLocaleDate } from '../../dates/displayTexts';
import type { LanguageCode } from '../../language/languages';
import type { Translate } from '../../language/useSprintfTranslation';
import { getFirstDisplayDate } from '../flights/flightStore';
import { createRow, type UniversalSearchRow } from './rows';

const SEPARATOR = 'date-separator-';

interface Wording {
  t: Translate;
  language: LanguageCode;
}

interface ScheduleKind<Item> {
  type: 'flight' | 'ferry' | 'coach';
  /**
   * Keeps the ids of two separators for the same day apart when several kinds stand in one list.
   */
  separatorPrefix: string;
  dayOf(item: Item): string;
  fieldsOf(item: Item): Pick<UniversalSearchRow, 'category' | 'display'> & Partial<UniversalSearchRow>;
}

/** Days in rising order, each under its separator. Within a day the given order stays. */
const rowsByDay =
  <Item extends { id: string }>({ type, separatorPrefix, dayOf, fieldsOf }: ScheduleKind<Item>) =>
  (items: Item[], { t, language }: Wording) => {
    // The keys are sorted as plain text, which is the order of time only while days are written
    // like 2031-05-10.
    const days = groupBy(items, dayOf);
    return Object.keys(days)
      .sort()
      .flatMap((day) => [
        createRow({
          id: separatorPrefix + SEPARATOR + day,
          type: 'date-separator',
          display: `${convertTimestampToLocaleDate(day, language, false)} ${t('flight_list_timezone')}`,
        }),
        ...(days[day] ?? []).map((item, priority) =>
          createRow({ ...fieldsOf(item), id: `${type}-${day}-${item.id || priority}`, type, priority }),
        ),
      ]);
  };

/**
 * "ferry-date-separator-2031-05-10" gives "2031-05-10", whatever the prefix. A row whose id lacks
 * the marker gives undefined.
 */
export const dayOfSeparator = ({ id }: UniversalSearchRow) => id.split(SEPARATOR)[1];

/** A flight that was moved to another day stays under its first one. */
export const buildFlightResults = rowsByDay<OperatingFlightSegment>({
  type: 'flight',
  separatorPrefix: '',
  dayOf: getFirstDisplayDate,
  // An empty flight number falls back to the fixed text too, not just a missing one.
  fieldsOf: (flightData) => ({
    category: 'flights',
    display: flightData.operatingAirlineFlightNumber || 'Unknown Flight',
    flightData,
  }),
});

export const buildFerryResults = rowsByDay<OperatingFerry>({
  type: 'ferry',
  separatorPrefix: 'ferry-',
  dayOf: (ferry) => ferry.displayDate,
  fieldsOf: (ferryData) => ({
    category: 'transport',
    display: ferryData.operatingAgentFerryNumber,
    ferryData,
  }),
});

export const buildCoachResults = rowsByDay<OperatingCoach>({
  type: 'coach',
  separatorPrefix: 'coach-',
  dayOf: (coach) => coach.displayDate,
  fieldsOf: (coachData) => ({ category: 'transport', display: coachData.operatingAgent, coachData }),
});

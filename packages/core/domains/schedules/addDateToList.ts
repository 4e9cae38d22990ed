/*
 * Flattens a timetable into one list in which every date's header precedes its items. Items of one
 * date are gathered under a single header even if they were not next to each other, and keep their
 * order within it.
 */
import { groupBy } from 'es-toolkit';
import { convertTimestampToLocaleDate } from '../../dates/displayTexts';
import { getResolvedLanguage } from '../../language/engine';
import { getFirstDisplayDate } from '../flights/flightStore';
import { isFlightRecord, type TransportItem } from '../timetables/scheduleStore';

/**
 * Flights can have several display dates, and the first decides their group.
 */
const dateOf = (item: TransportItem) => (isFlightRecord(item) ? getFirstDisplayDate(item) : item.displayDate);

/** Each date's header text, followed by the items of that date. */
export function addDateToList<Item extends TransportItem>(items: Item[], withYear = true): (string | Item)[] {
  const language = getResolvedLanguage();
  return Object.entries(groupBy(items, dateOf)).flatMap(([date, group]) => [
    convertTimestampToLocaleDate(date, language, withYear),
    ...group,
  ]);
}

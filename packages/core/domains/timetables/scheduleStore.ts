import type { OperatingCoach, OperatingFerry, OperatingFlightSegment } from '@tarvo/api/records';

/** Ferries are "ship". */
export type TransportType = 'flight' | 'ship' | 'coach';

export type TransportItem = OperatingFlightSegment | OperatingFerry | OperatingCoach;

/** From a "YYYY-MM-DD" day at the airport to the ids shown under it, in display order. */
export type IdsByDate = Record<string, string[]>;

/** Both maps are null until the first answer. An id may lack its record, and a record may be listed nowhere. */
export interface ScheduleStore<Item> {
  byDate: IdsByDate | null;
  idMap: Record<string, Item> | null;
}

export const isFlightRecord = (item: TransportItem): item is OperatingFlightSegment =>
  'operatingAirlineFlightNumber' in item;

export function recordsOfDate<Item>({ byDate, idMap }: ScheduleStore<Item>, date: string): Item[] {
  return (byDate?.[date] ?? []).flatMap((id) => idMap?.[id] ?? []);
}

export const withEmptyDate = <Store extends ScheduleStore<unknown>>(store: Store, date: string): Store => ({
  ...store,
  byDate: { ...store.byDate, [date]: [] },
});

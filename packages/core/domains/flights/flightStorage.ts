import { mendAs, mendRecord } from '@tarvo/api/mend';
import { createJSONStorage } from '../../storage/createJSONStorage';
import { mmkvStorage } from '../../storage/mmkvStorage';
import type { FlightStore, FlightsById } from './flightStore';
import { PAUSE_MS, storedRecords } from './storedRecords';

/**
 * What stands under the store's own key. The records of each of its `recordDays` have a key to themselves. Without
 * these, an older version has kept all records here.
 */
type Head = Partial<FlightStore> & { recordDays?: string[] };

const NO_HEAD: Head = {};

const dayStorage = () => createJSONStorage<FlightsById>(mendAs('OperatingFlightSegment{}'));
const dayKey = (key: string, day: string) => `${key}/${day}`;

function recordsOfDay(idMap: FlightsById | null = null, day: string) {
  const records: FlightsById = {};
  // Several times faster than `Object.entries` on a map of this size.
  for (const id in idMap) {
    const flight = idMap[id];
    if (flight?.scheduledDate === day) records[id] = flight;
  }
  return records;
}

/**
 * Two weeks of flights are some 15 MB of JSON, far too much to serialise at every write. So only the days that
 * changed are written, one in each task.
 */
export function createFlightStorage() {
  const heads = createJSONStorage<Head>(mendRecord({ idMap: 'OperatingFlightSegment{}?' }));
  const unwritten = new Set<string>();
  let current: { head: Head; store: FlightStore } | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let whenRead = async () => {};

  /** Forgets what it remembers when someone else has cleared or replaced the stored value. */
  function readHead(key: string) {
    const head = heads.getItem(key, NO_HEAD);
    if (head !== current?.head) {
      current = undefined;
      unwritten.clear();
    }
    return head;
  }

  function writeNextDay(key: string) {
    readHead(key);
    const [day] = unwritten;
    if (!day) return;
    mmkvStorage.setItem(dayKey(key, day), JSON.stringify(recordsOfDay(current?.store.idMap, day)));
    unwritten.delete(day);
    writeLater(key);
  }

  function writeLater(key: string) {
    clearTimeout(timer);
    if (unwritten.size > 0) timer = setTimeout(() => writeNextDay(key), PAUSE_MS);
  }

  function load(key: string, { recordDays, ...head }: Head, initial: FlightStore): FlightStore {
    if (!recordDays) return { ...initial, ...head };
    const records = storedRecords({
      days: recordDays,
      text: (day) => mmkvStorage.getItem(dayKey(key, day)),
      parse: (day) => dayStorage().getItem(dayKey(key, day), {}),
    });
    whenRead = records.whenRead;
    return { ...initial, ...head, idMap: records.idMap };
  }

  /** The days of the records that the other map lacks, or holds in another version, have to be written. */
  function markChanges(idMap: FlightsById | null = null, other: FlightsById | null = null) {
    for (const id in idMap) {
      const flight = idMap[id];
      if (flight && flight !== other?.[id]) unwritten.add(flight.scheduledDate);
    }
  }

  /** Gives the days that the records are now kept under. */
  function storeRecords(key: string, idMap: FlightsById | null, storedDays: string[] = []) {
    const days = new Set(Object.values(idMap ?? {}).map(({ scheduledDate }) => scheduledDate));
    markChanges(idMap, current?.store.idMap);
    markChanges(current?.store.idMap, idMap);
    for (const day of days) if (!storedDays.includes(day)) unwritten.add(day);
    for (const day of [...storedDays, ...unwritten]) {
      if (days.has(day)) continue;
      unwritten.delete(day);
      mmkvStorage.removeItem(dayKey(key, day));
    }
    return idMap ? [...days] : undefined;
  }

  return {
    whenRead: () => whenRead(),
    getItem(key: string, initial: FlightStore) {
      const head = readHead(key);
      if (head === NO_HEAD) return initial;
      current ??= { head, store: load(key, head, initial) };
      return current.store;
    },
    setItem(key: string, store: FlightStore) {
      const { byDate, lastUpdatedTime, idMap } = store;
      let { recordDays } = readHead(key);
      if (!recordDays || idMap !== current?.store.idMap) recordDays = storeRecords(key, idMap, recordDays);

      const head = { byDate, lastUpdatedTime, recordDays };
      heads.setItem(key, head);
      current = { head, store };
      if (unwritten.size === 1) writeNextDay(key);
      else writeLater(key);
    },
    removeItem(key: string) {
      for (const day of readHead(key).recordDays ?? []) mmkvStorage.removeItem(dayKey(key, day));
      heads.removeItem(key);
    },
  };
}

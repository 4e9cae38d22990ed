import { mendAs, mendRecord } from '@tarvo/api/mend';
import { createJSONStorage } from '../../storage/createJSONStorage';
import { mmkvStorage } from '../../storage/mmkvStorage';
import type { FlightStore, FlightsById, StoredFlight } from './flightStore';
import { PAUSE_MS, storedRecords } from './storedRecords';

type Entry = [id: string, flight: StoredFlight];

/**
 * What stands under the store's own key. The records of each of its `recordDays` have a key to themselves. Without
 * these, an older version has kept all records here.
 */
type Head = Partial<FlightStore> & { recordDays?: string[] };

const NO_HEAD: Head = {};

const dayStorage = () => createJSONStorage<FlightsById>(mendAs('OperatingFlightSegment{}'));
const dayKey = (key: string, day: string) => `${key}/${day}`;

function splitByDay(idMap: FlightsById | null = null) {
  const days = new Map<string, Entry[]>();
  // Several times faster than `Object.entries` on a map of this size.
  for (const id in idMap) {
    const flight = idMap[id];
    if (!flight) continue;
    const entries = days.get(flight.scheduledDate);
    if (entries) entries.push([id, flight]);
    else days.set(flight.scheduledDate, [[id, flight]]);
  }
  return days;
}

const isUnchanged = (entries: Entry[], before?: Entry[]) =>
  entries.length === before?.length &&
  entries.every((entry, index) => entry[0] === before[index]?.[0] && entry[1] === before[index]?.[1]);

/**
 * Two weeks of flights are some 15 MB of JSON, far too much to serialise at every write. So only the days that
 * changed are written, one in each task, and the indexes are rebuilt on loading.
 */
export function createFlightStorage() {
  const heads = createJSONStorage<Head>(mendRecord({ idMap: 'OperatingFlightSegment{}?' }));
  const unwritten = new Map<string, Entry[]>();
  let current: { head: Head; store: FlightStore } | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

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
    const [next] = unwritten;
    if (!next) return;
    const [day, entries] = next;
    mmkvStorage.setItem(dayKey(key, day), JSON.stringify(Object.fromEntries(entries)));
    unwritten.delete(day);
    writeLater(key);
  }

  function writeLater(key: string) {
    clearTimeout(timer);
    if (unwritten.size > 0) timer = setTimeout(() => writeNextDay(key), PAUSE_MS);
  }

  function load(key: string, { recordDays, ...head }: Head, initial: FlightStore): FlightStore {
    if (!recordDays) return { ...initial, ...head };
    const idMap = storedRecords({
      days: recordDays,
      text: (day) => mmkvStorage.getItem(dayKey(key, day)),
      parse: (day) => dayStorage().getItem(dayKey(key, day), {}),
    });
    return { ...initial, ...head, idMap };
  }

  /** Gives the days that the records are now kept under. */
  function storeRecords(key: string, idMap: FlightsById | null, storedDays: string[] = []) {
    const days = splitByDay(idMap);
    for (const day of storedDays) {
      if (days.has(day)) continue;
      unwritten.delete(day);
      mmkvStorage.removeItem(dayKey(key, day));
    }
    const before = splitByDay(current?.store.idMap);
    for (const [day, entries] of days)
      if (!storedDays.includes(day) || !isUnchanged(entries, before.get(day))) unwritten.set(day, entries);
    return idMap ? [...days.keys()] : undefined;
  }

  return {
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

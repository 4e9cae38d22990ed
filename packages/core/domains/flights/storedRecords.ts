import { once } from 'es-toolkit';
import type { FlightsById } from './flightStore';

/** Leaves room for frames and touches between two days. */
export const PAUSE_MS = 50;

interface StoredDays {
  days: string[];
  text(day: string): string | null;
  parse(day: string): FlightsById;
}

/**
 * The stored records as one map, which parses a day when one of its records is first asked for. The other days follow
 * one by one, so that two weeks of flights hold up neither the start nor the first touches. Copying the map, or going
 * through it, parses what is left at once, and stalls a phone: wait for `whenRead` first.
 */
export function storedRecords({ days, text, parse }: StoredDays) {
  const records: FlightsById = {};
  const unread = new Set(days);
  const waiting: (() => void)[] = [];
  const readOthers = once(() => setTimeout(readNext, PAUSE_MS));

  function read(day: string) {
    readOthers();
    unread.delete(day);
    // A flight that changed its day is on both if the app was killed between the two writes. What was given out stays.
    for (const [id, flight] of Object.entries(parse(day))) records[id] ??= flight;
    // With every day read, the map needs no traps and is as fast as any other.
    if (unread.size > 0) return;
    for (const trap of Object.keys(traps)) Reflect.deleteProperty(traps, trap);
    for (const goOn of waiting) goOn();
  }
  const readAll = () => unread.forEach(read);

  function readNext() {
    const [day] = unread;
    if (!day) return;
    read(day);
    setTimeout(readNext, waiting.length > 0 ? 0 : PAUSE_MS);
  }

  async function whenRead() {
    if (unread.size === 0) return;
    readOthers();
    await new Promise<void>((resolve) => waiting.push(resolve));
  }

  function readDayOf(id: string | symbol) {
    if (typeof id === 'symbol' || id in records) return;
    // Only as a key: a flight's copy under a key of its own names the id too, and may be on another day.
    const start = `${JSON.stringify(id)}:{`;
    const day = [...unread].find((candidate) => text(candidate)?.includes(start));
    // Were the days kept for an id that none of them has, a long list of such ids would search them over and over.
    if (day) read(day);
    else readAll();
  }

  const traps: ProxyHandler<FlightsById> = {
    get(_, id) {
      readDayOf(id);
      return Reflect.get(records, id);
    },
    has(_, id) {
      readDayOf(id);
      return Reflect.has(records, id);
    },
    getOwnPropertyDescriptor(_, id) {
      readDayOf(id);
      return Reflect.getOwnPropertyDescriptor(records, id);
    },
    ownKeys() {
      readAll();
      return Reflect.ownKeys(records);
    },
  };
  return { idMap: new Proxy(records, traps), whenRead };
}

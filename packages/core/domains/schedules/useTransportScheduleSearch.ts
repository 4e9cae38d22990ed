/*
 * Gives a component a search over the stored records, with findUpcoming choosing days, order and
 * limit.
 */
import { type Atom, useAtomValue } from 'jotai';
import type { ScheduleStore, TransportItem } from '../timetables/scheduleStore';
import type { SearchKeyMap } from './suggestions';
import { findUpcoming } from './upcoming';

type KeywordMatcher<Item> = (item: Item, keyMap: SearchKeyMap, date: string) => boolean;

/** Searches the stored coaches or ferries, for when the backend cannot. */
export function useTransportScheduleSearch<Item extends TransportItem>(
  storeAtom: Atom<ScheduleStore<Item>>,
  defaultMatcher: KeywordMatcher<Item>,
) {
  const store = useAtomValue(storeAtom);

  async function searchTransportSchedules(keyMap: SearchKeyMap, limit = 4, matcher?: KeywordMatcher<Item>) {
    // A matcher passed with the call replaces the default one entirely. The records searched are
    // those of the render that made this function.
    const isMatch = matcher ?? defaultMatcher;
    return findUpcoming(store, limit, (item, date) => isMatch(item, keyMap, date));
  }

  return { searchTransportSchedules };
}

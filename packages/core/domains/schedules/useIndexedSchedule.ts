/*
 * Copies the answers of a list query into a persisted store and serves the records of the
 * requested day from that store, not from the query. Fetching again goes through a request held in
 * state: setting it starts a timer, the timer refetches, and the request is cleared once the
 * answer is in. The same request drives the loading and refreshing flags.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import { useAtom } from 'jotai';
import { useEffect, useEffectEvent, useState } from 'react';
import { useOnRefocus } from '../../navigation/useOnRefocus';
import type { persistedAtom } from '../../storage/persistedAtom';
import { NOT_FOUND, type ScheduleRequest, useApplyAnswer } from '../timetables/scheduleFetching';
import { recordsOfDate, type ScheduleStore, withEmptyDate } from '../timetables/scheduleStore';
import type { ScheduleResult } from './listConfig';

interface FetchRequest {
  date?: string;
  delayMs: number;
  onFailure?(): void;
}

interface Movement {
  id: string;
  displayDate: string;
}

const REFETCH_DEBOUNCE_MS = 2000;

/** The requested date starts afresh. Any other date only gains ids. */
function mergeMovements<Item extends Movement>(store: ScheduleStore<Item>, items: Item[], date?: string) {
  // Emptying the requested day first lets ids that the new answer lacks disappear from it. Their
  // records stay in idMap, which is only added to.
  const byDate = { ...(date ? withEmptyDate(store, date) : store).byDate };
  const idMap = { ...store.idMap };
  const touched = new Map<string, Set<string>>();
  for (const item of items) {
    // Starts from the ids already listed, so order is kept and duplicates fall away: a, b joined
    // by b, c gives a, b, c.
    const ids = touched.get(item.displayDate) ?? new Set(byDate[item.displayDate]);
    touched.set(item.displayDate, ids.add(item.id));
    idMap[item.id] = item;
  }
  for (const [day, ids] of touched) byDate[day] = [...ids];
  return { byDate, idMap };
}

/** Keeps the coach or the ferry store in step with a list query, whose payload holds `items`. */
export function useIndexedSchedule<Item extends Movement>(
  storeAtom: ReturnType<typeof persistedAtom<ScheduleStore<Item>>>,
  query: UseQueryResult<{ status?: number }>,
  items: Item[] | undefined,
  { date, refetchOnFocus = true }: ScheduleRequest,
): ScheduleResult<Item, ScheduleStore<Item>> {
  const [store, setStore] = useAtom(storeAtom);
  // A new object for each call, so that each one starts the delay again.
  const [request, setRequest] = useState<FetchRequest | null>(null);

  const isBusy = useApplyAnswer(query, ({ status }) => {
    // A not-found answer for a date means that the day is empty, so its old ids go. Other answers
    // without items leave the store as it was.
    if (items) setStore((current) => mergeMovements(current, items, date));
    else if (status === NOT_FOUND && date) setStore((current) => withEmptyDate(current, date));
  });
  const itemsForDate = date && store.idMap ? recordsOfDate(store, date) : undefined;
  // The stored day stays in sight while it is refreshed.
  const isAskedAgain = request !== null && request.date === date;
  // Stored records for the day suppress the loading state. A request made for another date does
  // not count as loading this one.
  const isLoading = !itemsForDate?.length && (isBusy || isAskedAgain);

  // An effect event sees the current query and request without being a dependency, so a new query
  // object does not restart the timer.
  const fetchAgain = useEffectEvent(async () => {
    const { isError } = await query.refetch();
    // A newer request may have been set during the await. It must survive, as its own timer is
    // still to fire.
    setRequest((latest) => (latest === request ? null : latest));
    if (isError) request?.onFailure?.();
  });

  // Replacing the request clears the old timer, so several calls within the delay end in one
  // fetch. Unmounting cancels it too.
  useEffect(() => {
    if (!request) return;
    const timer = setTimeout(() => void fetchAgain(), request.delayMs);
    return () => clearTimeout(timer);
  }, [request]);

  // Skipped while a fetch runs or a request waits. With no delay it does not count as refreshing.
  useOnRefocus(() => {
    if (refetchOnFocus && !query.isFetching && !request) setRequest({ date, delayMs: 0 });
  });

  return {
    isLoading,
    isRefreshing: isAskedAgain && request.delayMs > 0,
    query,
    store,
    itemsForDate,
    refetch: (onFailure) => setRequest({ date, delayMs: REFETCH_DEBOUNCE_MS, onFailure }),
  };
}

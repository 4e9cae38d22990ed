import { useQueryClient } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useState, useSyncExternalStore } from 'react';
import { getQvxToday } from '../../dates/homeTexts';
import { getDefaultTimeRange } from '../../dates/ranges';
import { renew } from '../../http/renewal';
import { useBackendLanguage } from '../../language/useBackendLanguage';
import { useOnRefocus } from '../../navigation/useOnRefocus';
import {
  NOT_FOUND,
  resolveRange,
  type ScheduleRequest,
  useApplyAnswer,
} from '../timetables/scheduleFetching';
import { recordsOfDate } from '../timetables/scheduleStore';
import { applyDayNotFound, applyRangeAnswer } from './applyFlightAnswers';
import { flightsAtom } from './flightAtoms';
import { flightListQueryKey, useFlightOperatingFlightSegmentGetListQuery } from './flightQueries';

interface FlightsRequest extends ScheduleRequest {
  isFlightListScreen?: boolean;
  /** For today, fetch only the flights around now. */
  windowedPrefetch?: boolean;
}

const WINDOW_REACH = 50;

const windowOf = (date?: string) =>
  date === getQvxToday()
    ? { anchor: Math.floor(Date.now() / 1000), before: WINDOW_REACH, after: WINDOW_REACH }
    : undefined;

/** The anchor is part of the query's key, so it must hold still for as long as the date does. */
function useWindow(date?: string) {
  const [held, setHeld] = useState(() => ({ date, window: windowOf(date) }));
  if (held.date !== date) setHeld({ date, window: windowOf(date) });
  return held.window;
}

/** Whether the home tab's request for the three days around today has been answered. */
function useHasDefaultRange(isWanted: boolean) {
  const queryClient = useQueryClient();
  const language = useBackendLanguage();
  return useSyncExternalStore(
    (onChange) =>
      queryClient.getQueryCache().subscribe(({ type }) => {
        if (type === 'updated' && isWanted) queueMicrotask(onChange);
      }),
    () => isWanted && Boolean(queryClient.getQueryData(flightListQueryKey(getDefaultTimeRange(), language))),
  );
}

/** Fetches a day or a range of flights into the store. */
export function useIndexedFlightsMapping(request: FlightsRequest) {
  const { date, refetchOnFocus = true, isFlightListScreen = false, windowedPrefetch = false } = request;
  const range = resolveRange(request);
  const window = useWindow(windowedPrefetch ? date : undefined);
  const listRequest = { ...range, isFlightListScreen, window };
  const [payload, query] = useFlightOperatingFlightSegmentGetListQuery(listRequest);
  const queryKey = flightListQueryKey(listRequest, useBackendLanguage());
  const queryClient = useQueryClient();
  const flightState = useAtomValue(flightsAtom);
  const [refreshedDate, setRefreshedDate] = useState<string>();

  const isBusy = useApplyAnswer(query, ({ status }) => {
    if (payload?.flights) applyRangeAnswer(payload, range);
    else if (status === NOT_FOUND && date) applyDayNotFound(payload, date);
  });
  const idsOfDate = date ? flightState.byDate?.[date] : undefined;
  const hasData = Boolean(idsOfDate?.length);
  // The stored day stays in sight while it is refreshed.
  const isLoading = isBusy && !hasData;

  async function refetch(onFailure?: () => void) {
    setRefreshedDate(date);
    const { isError } = await query.refetch();
    setRefreshedDate((latest) => (latest === date ? undefined : latest));
    if (isError) onFailure?.();
  }

  /** Joins the renewal that every old answer gets when the app or its screen comes back. */
  async function silentRefresh() {
    const held = queryClient.getQueryCache().find({ queryKey });
    if (held) await renew(queryClient, held);
  }

  useOnRefocus(() => {
    if (!refetchOnFocus || isLoading) return;
    if (hasData) void silentRefresh();
    else void refetch();
  });

  const lacksOwnAnswer = isFlightListScreen && hasData && !query.data && date === getQvxToday();
  const hasDefaultRange = useHasDefaultRange(lacksOwnAnswer);
  // A prefetch shows nothing, and a start would parse the stored day for it.
  const isShown = date !== undefined && !windowedPrefetch;
  const flightsForDate =
    isShown && idsOfDate && flightState.idMap ? recordsOfDate(flightState, date) : undefined;

  return {
    isLoading,
    isRefreshing: date !== undefined && refreshedDate === date,
    query,
    flightState,
    flightsForDate,
    refetch,
    silentRefresh,
    isDayIncomplete: lacksOwnAnswer && !hasDefaultRange,
    store: flightState,
    itemsForDate: flightsForDate,
  };
}

import { useFocusEffect } from '@react-navigation/native';
import { toFlightLookup } from '@tarvo/core/domains/flights/flightLinks';
import { useIndexedFlightDetailMapping } from '@tarvo/core/domains/flights/useIndexedFlightDetailMapping';
import { refusalOf } from '@tarvo/core/http/failure';
import type { RouteParams } from '@tarvo/core/navigation/routes';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useIsFallbackSource } from './useIsFallbackSource';

const POLL_MS = 60_000;
const CONFLICT = 409;

export type FlightProblem = 'conflict' | 'unavailable' | 'unanswered';
export type ShownFlight = ReturnType<typeof useShownFlight>;

/** The flight that the route names, kept fresh while the screen is shown. */
export function useShownFlight(params: RouteParams['FlightInfoScreen']) {
  const lookup = toFlightLookup(params);
  const isNamed = lookup.length > 0;
  const [flight, query] = useIndexedFlightDetailMapping(lookup);
  const { error, isFetching } = query;
  const isFallbackSource = useIsFallbackSource();
  const [isRefreshing, setIsRefreshing] = useState(false);

  const refetch = useCallback(async () => {
    // A refetch also runs a query that is switched off.
    if (isNamed) await query.refetch();
  }, [isNamed, query.refetch]);

  useFocusEffect(
    useCallback(() => {
      const timer = setInterval(() => void refetch(), POLL_MS);
      return () => clearInterval(timer);
    }, [refetch]),
  );

  // A link to a flight that is already open, as in a gate change's message, returns to this screen.
  const openedWith = useRef(params);
  useEffect(() => {
    if (params !== openedWith.current) void refetch();
    openedWith.current = params;
  }, [params, refetch]);

  async function refresh() {
    setIsRefreshing(true);
    await refetch();
    setIsRefreshing(false);
  }

  function findProblem(): FlightProblem | undefined {
    if (isFallbackSource) return 'conflict';
    if (!isNamed) return 'unavailable';
    // A refusal left in the cache by an earlier visit says nothing until it has been repeated.
    if (isFetching) return undefined;
    const refusal = refusalOf(error);
    if (refusal) return refusal.httpStatus === CONFLICT ? 'conflict' : 'unavailable';
    // What is known of a flight stays when a refresh is not answered.
    return flight ? undefined : 'unanswered';
  }

  return {
    flight,
    problem: findProblem(),
    refetch: () => void refetch(),
    refresh,
    isRefreshing,
  };
}

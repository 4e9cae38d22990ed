import type { UseQueryResult } from '@tanstack/react-query';
import type { AxiosError } from 'axios';
import { useEffect, useEffectEvent, useState } from 'react';
import { getSingleDayRange, type TimeRange } from '../../dates/ranges';
import { refusalOf } from '../../http/failure';

export const NOT_FOUND = 404;

/** A list of a day that has nothing is refused as not found, which is an answer. */
export const orNotFound = <Body>(request: Promise<{ status: number; data: Body }>) =>
  request.then(
    ({ status, data }) => ({ status, data }),
    (failure: AxiosError<Body>) => {
      if (refusalOf(failure)?.httpStatus !== NOT_FOUND) throw failure;
      return { status: NOT_FOUND, data: failure.response?.data };
    },
  );

export interface ScheduleRequest extends Partial<TimeRange> {
  /** "YYYY-MM-DD". Its start and end stand in for missing bounds. */
  date?: string;
  refetchOnFocus?: boolean;
}

export function resolveRange({ startTime, endTime, date }: ScheduleRequest): Partial<TimeRange> {
  const day = getSingleDayRange(date);
  return { startTime: startTime ?? day?.startTime, endTime: endTime ?? day?.endTime };
}

export const toScheduledTimestamp = ({ startTime, endTime }: Partial<TimeRange>) =>
  `${startTime}..${endTime}`;

/**
 * Hands each settled answer to `apply`. True until then, from the start of its fetch: no list may see "loaded"
 * while the answer is not yet in the store.
 */
export function useApplyAnswer<Answer>(query: UseQueryResult<Answer>, apply: (answer: Answer) => void) {
  const answer = query.isSuccess && query.fetchStatus === 'idle' ? query.data : undefined;
  const [applied, setApplied] = useState<Answer>();
  const onAnswer = useEffectEvent(apply);

  useEffect(() => {
    if (answer === undefined) return;
    onAnswer(answer);
    setApplied(answer);
  }, [answer]);

  return query.isFetching || (answer !== undefined && answer !== applied);
}

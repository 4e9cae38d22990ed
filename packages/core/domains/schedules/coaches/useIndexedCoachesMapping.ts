/*
 * Loads coaches for a requested day or range. The request is resolved to start and end times,
 * which both select the coaches and identify the query. The payload's coaches then go to
 * useIndexedSchedule with coachesAtom, and its result is returned with two coach names added.
 */
import { coachControllerGetCoachByFilter } from '@tarvo/api/operations';
import type { TimeRange } from '../../../dates/ranges';
import { useOperationQuery } from '../../../http/payloadHooks';
import {
  orNotFound,
  resolveRange,
  type ScheduleRequest,
  toScheduledTimestamp,
} from '../../timetables/scheduleFetching';
import { useIndexedSchedule } from '../useIndexedSchedule';
import { coachesAtom } from './coachAtoms';

function useOperatingCoachGetListQuery(range: Partial<TimeRange>) {
  const query = { scheduledTimestamp: toScheduledTimestamp(range) };
  return useOperationQuery({
    queryKey: ['coachListQuery', range.startTime, range.endTime],
    // orNotFound makes a 404 count as an answer, so a day without coaches is emptied rather than
    // left as it was.
    queryFn: () => orNotFound(coachControllerGetCoachByFilter({ query })),
    enabled: Boolean(range.startTime && range.endTime),
  });
}

/** Fetches a day or a range of coaches into the store. */
export function useIndexedCoachesMapping(request: ScheduleRequest) {
  const [payload, query] = useOperatingCoachGetListQuery(resolveRange(request));
  const result = useIndexedSchedule(coachesAtom, query, payload?.coaches, request);
  return { ...result, coachesState: result.store, coachesForDate: result.itemsForDate };
}

/*
 * Loads ferries for a requested day or range. resolveRange turns the request into start and end
 * times, and the query runs once both are set. useIndexedSchedule receives its ferries together
 * with the original request and ferriesAtom. The caller gets that hook's result, with the store
 * and the day's ferries also under ferry names.
 */
import { operatingFerryControllerGetFerriesByFilter } from '@tarvo/api/operations';
import type { TimeRange } from '../../../dates/ranges';
import { useOperationQuery } from '../../../http/payloadHooks';
import {
  orNotFound,
  resolveRange,
  type ScheduleRequest,
  toScheduledTimestamp,
} from '../../timetables/scheduleFetching';
import { useIndexedSchedule } from '../useIndexedSchedule';
import { ferriesAtom } from './ferryAtoms';

function useOperatingFerryGetListQuery(range: Partial<TimeRange>) {
  const query = { scheduledTimestamp: toScheduledTimestamp(range) };
  return useOperationQuery({
    queryKey: ['ferryListQuery', range.startTime, range.endTime],
    queryFn: () => orNotFound(operatingFerryControllerGetFerriesByFilter({ query })),
    enabled: Boolean(range.startTime && range.endTime),
  });
}

/** Fetches a day or a range of ferries into the store. */
export function useIndexedFerriesMapping(request: ScheduleRequest) {
  const [payload, query] = useOperatingFerryGetListQuery(resolveRange(request));
  const result = useIndexedSchedule(ferriesAtom, query, payload?.ferries, request);
  return { ...result, ferryState: result.store, ferriesForDate: result.itemsForDate };
}

/*
 * Asks the backend for flights by time range, day, identifier, shared link or boarding pass. Apart
 * from the boarding pass query, requests go through storable, which delays an answer until the
 * stored flights are parsed and repeats the request if the user has changed meanwhile. The hooks
 * keep their answers in the query cache, while fetchFlightsOfDay goes past it and serves
 * refreshFlightsOfDay.
 */
import {
  operatingFlightSegmentControllerGetFlightByIdentifier,
  operatingFlightSegmentControllerGetFlightListByFilter,
} from '@tarvo/api/operations';
import type { FlightListResponse, OperatingFlightSegment } from '@tarvo/api/records';
import type { AxiosResponse } from 'axios';
import { currentIdentity } from '../../auth/credentials';
import { getSingleDayRange, type TimeRange } from '../../dates/ranges';
import { useOperationQuery } from '../../http/payloadHooks';
import { isOfStandIn } from '../../http/tokenRefresh';
import { useScreenQuery } from '../../http/useScreenQuery';
import { getBackendLanguage } from '../../language/engine';
import type { BackendLanguage } from '../../language/languages';
import { useBackendLanguage } from '../../language/useBackendLanguage';
import { orNotFound, toScheduledTimestamp } from '../timetables/scheduleFetching';
import type { BoardingPassLookup } from './boardingPassLookup';
import { whenFlightsAreRead } from './flightAtoms';

export interface FlightListRequest extends Partial<TimeRange> {
  isFlightListScreen?: boolean;
  /** Only so many flights before and after a moment in unix seconds. */
  window?: { anchor: number; before: number; after: number };
  isDisabled?: boolean;
}

/**
 * The window adds three entries only when there is one, so a windowed list and the full list of
 * the same times are cached apart. isDisabled is not part of the key, so switching a query off and
 * on keeps its entry.
 */
export const flightListQueryKey = (
  { startTime, endTime, isFlightListScreen = false, window }: FlightListRequest,
  lang: BackendLanguage,
) => [
  'flightListQuery',
  startTime,
  endTime,
  String(isFlightListScreen),
  lang,
  ...(window ? [window.anchor, window.before, window.after] : []),
];

interface FlightAnswer {
  data?: { flights?: OperatingFlightSegment[]; flight?: OperatingFlightSegment };
}

/** The answer, once it can be stored without a stall. It marks what the user tracks, so a new user asks again. */
async function storable<Body extends FlightAnswer>(
  ask: () => Promise<AxiosResponse<Body>>,
): Promise<AxiosResponse<Body>> {
  // Has to be read before asking: taken later, a change of user during the request would go
  // unnoticed.
  const identity = currentIdentity();
  const answer = await ask();
  await whenFlightsAreRead();
  // Compared only after both waits, since the user can change during either. The old answer is
  // dropped and the whole round starts again, with a fresh look at the identity.
  if (identity !== currentIdentity()) return storable(ask);

  const { flights = [], flight } = answer.data.data ?? {};
  if (isOfStandIn(answer)) for (const record of flight ? [flight] : flights) delete record.isTracked;
  return answer;
}

export function useFlightOperatingFlightSegmentGetListQuery(request: FlightListRequest) {
  const lang = useBackendLanguage();
  return useOperationQuery({
    queryKey: flightListQueryKey(request, lang),
    queryFn: () =>
      orNotFound(
        storable(() =>
          operatingFlightSegmentControllerGetFlightListByFilter({
            query: { scheduledTimestamp: toScheduledTimestamp(request), lang, ...request.window },
          }),
        ),
      ),
    enabled: !request.isDisabled && Boolean(request.startTime && request.endTime),
    // Comparing thousands of records would buy nothing: every answer is applied.
    structuralSharing: false,
  });
}

/** One whole day, past the query cache. Nothing when the request fails. */
export async function fetchFlightsOfDay(date: string): Promise<FlightListResponse | undefined> {
  const range = getSingleDayRange(date);
  if (!range) return undefined;
  // A rejected request ends as undefined, like any status but 200, so refreshFlightsOfDay stops
  // before it touches the store.
  const result = await storable(() =>
    operatingFlightSegmentControllerGetFlightListByFilter({
      query: { scheduledTimestamp: toScheduledTimestamp(range), lang: getBackendLanguage() },
    }),
  ).catch(() => undefined);
  return result?.status === 200 ? result.data.data : undefined;
}

export function useFlightOperatingFlightSegmentsGetInfoQuery(identifier = '') {
  return useOperationQuery({
    queryKey: ['operatingFlightSegmentControllerGetInfo', identifier],
    queryFn: () =>
      storable(() => operatingFlightSegmentControllerGetFlightByIdentifier({ path: { identifier } })),
    enabled: Boolean(identifier),
  });
}

/** Finds a flight as a shared link names it. */
export function useFlightOperatingFlightSegmentControllerGetInfoByScheduledTimestampQuery({
  codeShareFlightNumber = '',
  scheduledTimestamp = '',
  scheduledDate = '',
}) {
  const lang = useBackendLanguage();
  const required = { codeShareFlightNumber, scheduledTimestamp, scheduledDate };
  return useOperationQuery({
    queryKey: ['operatingFlightSegmentControllerGetList', ...Object.values(required), lang],
    queryFn: () =>
      storable(() => operatingFlightSegmentControllerGetFlightListByFilter({ query: { ...required, lang } })),
    enabled: Object.values(required).every(Boolean),
  });
}

/** The flights that a boarding pass may mean. */
export function useFlightOperatingFlightSegmentControllerGetListQuery(lookup?: BoardingPassLookup) {
  const lang = useBackendLanguage();
  const { scheduledDates = [], ...query } = lookup ?? {};
  // Shares its first key entry with the query above, but the second is an object here and a string
  // there, so the two keys cannot collide.
  return useScreenQuery({
    queryKey: ['operatingFlightSegmentControllerGetList', query, scheduledDates, lang],
    async queryFn() {
      const answers = await Promise.all(
        scheduledDates.map((scheduledDate) =>
          orNotFound(
            operatingFlightSegmentControllerGetFlightListByFilter({
              query: { ...query, scheduledDate, lang },
            }),
          ),
        ),
      );
      // Promise.all keeps the order of scheduledDates, whichever answer comes first.
      // findFlightOfPass depends on that order, as it takes the first fitting flight that has not
      // landed long since, or else the last.
      return answers.flatMap(({ data }) => data?.data?.flights ?? []);
    },
    enabled: lookup !== undefined,
  });
}

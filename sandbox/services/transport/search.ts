/*
 * Finds upcoming coaches and ferries by operator, route, place or time of day. Both kinds take the
 * same path: the timetable gives the runs in order of time, a matcher for the kind or the shared
 * time test picks some, and `firstMatches` cuts the list.
 */
import type { OperatingCoach, OperatingFerry } from '@tarvo/api/records';
import type { OperationRequest } from '../../frame/service';
import { firstMatches, upcomingRange } from '../flights/search';
import { coaches, ferries } from './timetables';

type Criteria = OperationRequest<'transportControllerSearchCoachAndFerryTransportList'>['body'];

/**
 * An omitted list matches nothing rather than everything, and undefined codes are skipped.
 */
const namesAny = (wanted: string[] = [], ...codes: (string | undefined)[]) =>
  codes.some((code) => code && wanted.includes(code));

/**
 * Compares times as text, which works because they are zero-padded, and counts both ends:
 * "08:00-09:30" takes in 08:00 and 09:30. A single time acts as a range of one minute. The date
 * plays no part.
 */
function isAtTime({ scheduledTime, scheduledRange }: Criteria, time: string) {
  const [start, end] = scheduledRange?.split('-') ?? [scheduledTime, scheduledTime];
  return Boolean(start && end && time >= start && time <= end);
}

const isCoachMatch = ({ coaches: wanted = {} }: Criteria, coach: OperatingCoach) =>
  namesAny(wanted.operators, coach.operatingAgent) ||
  namesAny(wanted.routes, coach.routeCode) ||
  namesAny(wanted.cities, coach.departureCity, coach.arrivalCity) ||
  namesAny(wanted.stations, coach.stations.district, ...(coach.stations.stops ?? []));

function isFerryMatch({ ferries: wanted = {} }: Criteria, ferry: OperatingFerry) {
  // A ferry is found by its code shares as well as by its own number and agent.
  const shares = ferry.codeShareFerries ?? [];
  return (
    namesAny(
      wanted.ferries,
      ferry.operatingAgentFerryNumber,
      ...shares.map((share) => share.codeShareFerryNumber),
    ) ||
    namesAny(wanted.agents, ferry.operatingAgent, ...shares.map((share) => share.codeShareAgent)) ||
    namesAny(wanted.ports, ferry.departurePort, ferry.arrivalPort)
  );
}

/** Upcoming coaches and ferries that meet any one criterion. */
export function searchTransport(criteria: Criteria) {
  const matching = <Run extends { displayTime: string }>(
    runs: Run[],
    isMatch: (criteria: Criteria, run: Run) => boolean,
  ) => firstMatches(runs.filter((run) => isMatch(criteria, run) || isAtTime(criteria, run.displayTime)));
  return {
    coaches: matching(coaches.between(upcomingRange()), isCoachMatch),
    ferries: matching(ferries.between(upcomingRange()), isFerryMatch),
  };
}

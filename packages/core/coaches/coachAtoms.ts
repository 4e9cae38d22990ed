/*
 * Declares the shared state for coaches: a persisted schedule, and separate meta atoms for agents,
 * cities, border gateways and stations. Both parts of the schedule start as null, which readers
 * have to tell apart from a schedule without coaches.
 */
import type {
  CoachAgentMeta,
  CoachBorderGatewayMeta,
  CoachCityMeta,
  CoachStationMeta,
  OperatingCoach,
} from '@tarvo/api/records';
import { persistedAtom } from '../storage/persistedAtom';
import { metaAtom } from '../transport/metaAtom';
import type { ScheduleStore } from '../transport/scheduleStore';

// The key's final "s" is what installed apps have stored.
export const coachesAtom = persistedAtom<ScheduleStore<OperatingCoach>>('coachesAtoms', {
  byDate: null,
  idMap: null,
});

export const coachAgentMetaAtom = metaAtom<CoachAgentMeta>('coachAgentMeta');
export const coachCityMetaAtom = metaAtom<CoachCityMeta>('coachCityMeta');
export const coachBorderGatewayMetaAtom = metaAtom<CoachBorderGatewayMeta>('coachBorderGatewayMeta');
export const coachStationMetaAtom = metaAtom<CoachStationMeta>('coachStationMeta');

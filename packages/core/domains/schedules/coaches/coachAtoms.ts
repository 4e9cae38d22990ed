/*
 * Keeps the shared coach state: one persisted store of fetched coaches, in which days list ids and
 * the records sit by id, and four tables of reference records that give those coaches' codes their
 * names.
 */
import { mendRecord } from '@tarvo/api/mend';
import type {
  CoachAgentMeta,
  CoachBorderGatewayMeta,
  CoachCityMeta,
  CoachStationMeta,
  OperatingCoach,
} from '@tarvo/api/records';
import { createJSONStorage } from '../../../storage/createJSONStorage';
import { persistedAtom } from '../../../storage/persistedAtom';
import { metaAtom } from '../../timetables/metaAtom';
import type { ScheduleStore } from '../../timetables/scheduleStore';

// The key's final "s" is what installed apps have stored.
export const coachesAtom = persistedAtom<ScheduleStore<OperatingCoach>>(
  'coachesAtoms',
  { byDate: null, idMap: null },
  createJSONStorage(mendRecord({ idMap: 'OperatingCoach{}?' })),
);

/**
 * Records sit by language and then by code, so a search can also read languages other than the
 * current one.
 */
export const coachAgentMetaAtom = metaAtom<CoachAgentMeta>('coachAgentMeta', 'CoachAgentMeta');
export const coachCityMetaAtom = metaAtom<CoachCityMeta>('coachCityMeta', 'CoachCityMeta');
export const coachBorderGatewayMetaAtom = metaAtom<CoachBorderGatewayMeta>(
  'coachBorderGatewayMeta',
  'CoachBorderGatewayMeta',
);
export const coachStationMetaAtom = metaAtom<CoachStationMeta>('coachStationMeta', 'CoachStationMeta');

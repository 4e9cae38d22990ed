/*
 * Keeps the shared ferry state: a persisted store with ids by day and records by id, and two
 * reference tables, by language and code, that name the agents and ports those records refer to.
 */
import { mendRecord } from '@tarvo/api/mend';
import type { FerryAgentMeta, FerryPortMeta, OperatingFerry } from '@tarvo/api/records';
import { createJSONStorage } from '../../../storage/createJSONStorage';
import { persistedAtom } from '../../../storage/persistedAtom';
import { metaAtom } from '../../timetables/metaAtom';
import type { ScheduleStore } from '../../timetables/scheduleStore';

export const ferriesAtom = persistedAtom<ScheduleStore<OperatingFerry>>(
  'ferriesAtom',
  { byDate: null, idMap: null },
  createJSONStorage(mendRecord({ idMap: 'OperatingFerry{}?' })),
);

export const ferryAgentMetaAtom = metaAtom<FerryAgentMeta>('ferryAgentMeta', 'FerryAgentMeta');
export const ferryPortMetaAtom = metaAtom<FerryPortMeta>('ferryPortMeta', 'FerryPortMeta');

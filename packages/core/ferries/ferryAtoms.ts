/*
 * Holds the ferry schedule in a persisted atom, whose dates and id map are null until one is
 * stored, beside metadata atoms for agents and ports.
 */
import type { FerryAgentMeta, FerryPortMeta, OperatingFerry } from '@tarvo/api/records';
import { persistedAtom } from '../storage/persistedAtom';
import { metaAtom } from '../transport/metaAtom';
import type { ScheduleStore } from '../transport/scheduleStore';

export const ferriesAtom = persistedAtom<ScheduleStore<OperatingFerry>>('ferriesAtom', {
  byDate: null,
  idMap: null,
});

export const ferryAgentMetaAtom = metaAtom<FerryAgentMeta>('ferryAgentMeta');
export const ferryPortMetaAtom = metaAtom<FerryPortMeta>('ferryPortMeta');

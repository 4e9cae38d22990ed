/*
 * Maps each transport type to its persisted store and clears old days out of all three. Pruning
 * splits the days of a store at a cut-off in the home zone, then drops the outdated days together
 * with the records they list. Records that no outdated day lists stay.
 */
import { partition, pickBy } from 'es-toolkit';
import { inHomeZone } from '../../dates/zones';
import { globalStore } from '../../storage/globalStore';
import type { persistedAtom } from '../../storage/persistedAtom';
import { flightsAtom, whenFlightsAreRead } from '../flights/flightAtoms';
import type { ScheduleStore, TransportType } from '../timetables/scheduleStore';
import { coachesAtom } from './coaches/coachAtoms';
import { ferriesAtom } from './ferries/ferryAtoms';

const STORES = { flight: flightsAtom, ship: ferriesAtom, coach: coachesAtom };

const PAST_DAYS_KEPT = 2;

export const transportDataAtomFamily = <Type extends TransportType>(type: Type) => STORES[type];

function prune<Store extends ScheduleStore<unknown>>(storeAtom: ReturnType<typeof persistedAtom<Store>>) {
  const store = globalStore.get(storeAtom);
  const days = Object.entries(store.byDate ?? {});
  // Taken at the start of the day, so on 10 May the whole of 8 May is kept and 7 May goes.
  const cutOff = inHomeZone().subtract(PAST_DAYS_KEPT, 'day').startOf('day');
  const [outdated, kept] = partition(days, ([date]) => inHomeZone(date).isBefore(cutOff));
  // Nothing outdated means no write, so the store keeps its identity and its subscribers stay
  // quiet.
  if (outdated.length === 0) return;
  const outdatedIds = new Set(outdated.flatMap(([, ids]) => ids));
  globalStore.set(storeAtom, {
    ...store,
    byDate: Object.fromEntries(kept),
    idMap: pickBy(store.idMap ?? {}, (_, id) => !outdatedIds.has(id)),
  });
}

/** Drops the days before the day before yesterday. */
export async function clearAllTransportCache() {
  prune(ferriesAtom);
  prune(coachesAtom);
  // Ferries and coaches are pruned at once, but the flights have to be read before there is
  // anything to prune.
  await whenFlightsAreRead();
  prune(flightsAtom);
}

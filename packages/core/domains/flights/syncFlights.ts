import { getQvxToday } from '../../dates/homeTexts';
import { inHomeZone } from '../../dates/zones';
import { debugLogger } from '../../logging/debugLogger';
import { globalStore } from '../../storage/globalStore';
import { applySyncedDays } from './applyFlightAnswers';
import { fallbackStoreAtom, flightsAtom } from './flightAtoms';
import { fetchFlightsOfDay } from './flightQueries';

const debug = debugLogger('tarvo:ui:hooks:useMainScheduler');

/** The days held of either source. */
export const getDistinctScheduledDates = () =>
  Object.keys({ ...globalStore.get(flightsAtom).byDate, ...globalStore.get(fallbackStoreAtom).byDate });

function fromYesterdayOn(dates: string[]) {
  const yesterday = inHomeZone().subtract(1, 'day').format('YYYY-MM-DD');
  const kept = dates.filter((date) => date >= yesterday);
  debug('All dates in atom:', dates);
  debug('Filtered dates (>= yesterday):', kept);
  debug('Yesterday cutoff:', yesterday);
  return kept;
}

/** A day that fails, or comes back empty, keeps its list. */
async function fetchDay(date: string) {
  const answer = await fetchFlightsOfDay(date);
  return answer?.flights?.length ? [{ ...answer, date, flights: answer.flights }] : [];
}

/**
 * Fetches the given days again, else all that are held. With none it asks for today, or the app would never hear that
 * the usual source is back. Never rejects.
 */
export async function syncFlights(dates?: string[]) {
  const startedAt = Date.now();
  const seconds = () => ((Date.now() - startedAt) / 1000).toFixed(2);
  try {
    const wanted = fromYesterdayOn(dates?.length ? dates : getDistinctScheduledDates());
    const days = (await Promise.all((wanted.length > 0 ? wanted : [getQvxToday()]).map(fetchDay))).flat();
    if (days.length === 0) return;
    applySyncedDays(days);
    debug(`Sync completed in ${seconds()}s for ${days.length} dates`);
  } catch (error) {
    debug(`Sync failed after ${seconds()}s`, error);
  }
}

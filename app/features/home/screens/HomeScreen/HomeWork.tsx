/*
 * Runs the home screen's background work as hooks in a component that draws nothing: scheduling,
 * map events, startup, schedule prefetching, refreshes on focus and the upkeep of tags. The home
 * screen mounts it after its own first render and passes in the refetch of the tracked flights.
 * The results of the prefetching are not used here; other readers find them in the shared queries.
 */
import { getDefaultTimeRange } from '@tarvo/core/dates/ranges';
import { useIndexedPromotionBanner } from '@tarvo/core/domains/flights/promotions';
import { useIndexedFlightsMapping } from '@tarvo/core/domains/flights/useIndexedFlightsMapping';
import { useVelmoraCalendarDay } from '@tarvo/core/domains/schedules/calendarDays';
import { useIndexedCoachesMapping } from '@tarvo/core/domains/schedules/coaches/useIndexedCoachesMapping';
import { useIndexedFerriesMapping } from '@tarvo/core/domains/schedules/ferries/useIndexedFerriesMapping';
import { useTagUpkeep } from '@tarvo/core/domains/tags/useTagUpkeep';
import { useMainScheduler } from '@tarvo/ui/hooks/useMainScheduler';
import { useFocusRefreshes } from '../../hooks/useFocusRefreshes';
import { useHomeStartup } from '../../hooks/useHomeStartup';
import { useMapEvents } from '../../hooks/useMapEvents';

function useSchedulePrefetch() {
  const today = useVelmoraCalendarDay();
  // The flights, coaches and ferries share this one range, so that they cover the same days.
  // Refetching on focus is off, or each return to the screen could repeat all of these queries.
  const daysAroundToday = { ...getDefaultTimeRange(today), refetchOnFocus: false };
  // Asks for today by itself, in windows, apart from the wider range of the next call.
  useIndexedFlightsMapping({ date: today, windowedPrefetch: true, refetchOnFocus: false });
  useIndexedFlightsMapping(daysAroundToday);
  useIndexedCoachesMapping(daysAroundToday);
  useIndexedFerriesMapping(daysAroundToday);
  useIndexedPromotionBanner();
}

interface HomeWorkProps {
  refetchTrackedFlights(): void;
}

/** The work that needs the main interface in place. It is a component so that its queries redraw nothing. */
export function HomeWork({ refetchTrackedFlights }: HomeWorkProps) {
  useMainScheduler();
  useMapEvents();
  useHomeStartup();
  useSchedulePrefetch();
  useFocusRefreshes(refetchTrackedFlights);
  useTagUpkeep();
  return null;
}

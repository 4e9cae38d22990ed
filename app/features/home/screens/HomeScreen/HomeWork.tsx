import { useIndexedCoachesMapping } from '@tarvo/core/coaches/useIndexedCoachesMapping';
import { getQvxToday } from '@tarvo/core/dates/homeTexts';
import { getDefaultTimeRange } from '@tarvo/core/dates/ranges';
import { useIndexedFerriesMapping } from '@tarvo/core/ferries/useIndexedFerriesMapping';
import { useIndexedPromotionBanner } from '@tarvo/core/flights/promotions';
import { useIndexedFlightsMapping } from '@tarvo/core/flights/useIndexedFlightsMapping';
import { useMainScheduler } from '@tarvo/ui/hooks/useMainScheduler';
import { useFocusRefreshes } from '../../hooks/useFocusRefreshes';
import { useHomeStartup } from '../../hooks/useHomeStartup';
import { useMapEvents } from '../../hooks/useMapEvents';

function useSchedulePrefetch() {
  const daysAroundToday = { ...getDefaultTimeRange(), refetchOnFocus: false };
  useIndexedFlightsMapping({ date: getQvxToday(), windowedPrefetch: true, refetchOnFocus: false });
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
  return null;
}

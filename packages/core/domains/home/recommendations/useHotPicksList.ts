/*
 * Asks the recommendation service for picks that suit the tracked flights and asks again when the
 * login changes. The answer is then weighed against the content's carousel of the same id, which
 * also supplies the title.
 */
import { useOnLoginChange } from '../../../auth/useOnLoginChange';
import { useIsWorthWaiting } from '../../../startup/unlessStalled';
import { buildFeedExtension, type TrackedFlightItem } from '../../bookmarks/trackedFlights';
import { CAROUSEL_IDS } from '../../content/ids/carousels';
import { useMetaPostRecommendationCarouselQuery } from '../../content/queries/recommendations';
import { useContentfulCarouselData } from '../../content/useContentfulCarouselData';
import type { RecommendationList } from './recommendationList';

/**
 * What the recommendation service picks for the home tab. The content's own carousel stands in when it has nothing, and
 * while it is silent.
 */
export function useHotPicksList(trackedFlights: TrackedFlightItem[] | null) {
  const fallback = useContentfulCarouselData().findCarouselById(CAROUSEL_IDS.HOT_PICKS_FOR_YOU);
  const [answer, { isFetching, isFetched, refetch }] = useMetaPostRecommendationCarouselQuery(
    'hotPicks',
    buildFeedExtension(null, trackedFlights),
  );
  // Nothing waits for this refetch, so its promise is dropped.
  useOnLoginChange(() => void refetch());

  const isLoading = useIsWorthWaiting(isFetching || !isFetched);
  const isMaintenanceEnabled = answer?.isMaintenance ?? false;
  const picks = answer?.carouselItems ?? [];
  // Maintenance wins even over picks that came with the same answer. Otherwise an empty list has
  // two meanings: while `isLoading` holds it stays empty, and once loading is over the fallback
  // replaces it.
  const isFromContentful = isMaintenanceEnabled || (picks.length === 0 && !isLoading);
  const hotPicksData: RecommendationList = {
    items: isFromContentful ? (fallback?.items ?? []) : picks,
    id: CAROUSEL_IDS.HOT_PICKS_FOR_YOU,
    title: fallback?.title ?? '',
    itemOrder: 'default',
  };

  return { hotPicksData, isLoading, refetch, isFromContentful, isMaintenanceEnabled };
}

/*
 * Merges the service's picks for a flight, the content's carousel of the same id and the section
 * configured for the language into one list for display. The picks supply the items and the
 * section the title and link, while the carousel fills gaps in items and title.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { useAtomValue } from 'jotai';
import { useLanguage } from '../../../language/useLanguage';
import { useFlightBookmarks } from '../../bookmarks/useFlightBookmarks';
import { initConfigAtom } from '../../content/config/initConfigAtom';
import { CAROUSEL_IDS } from '../../content/ids/carousels';
import { useMetaPostRecommendationCarouselQuery } from '../../content/queries/recommendations';
import { useContentfulCarouselData } from '../../content/useContentfulCarouselData';
import type { RecommendationList } from './recommendationList';

/**
 * The offers picked for a tracked flight. All callers share one answer. The content's own carousel stands in
 * for an empty answer, but not for a failed one, nor while the service is under maintenance.
 */
export function useExclusiveForYouList({ enabled = true } = {}, flight?: OperatingFlightSegment | null) {
  const language = useLanguage();
  const section = useAtomValue(initConfigAtom).exclusiveForYou?.[language];
  const fallback = useContentfulCarouselData().findCarouselById(CAROUSEL_IDS.EXCLUSIVE_FOR_YOU);
  const { getFeedExtension } = useFlightBookmarks({ autoRefetchOnFocus: false });
  const [answer, { isFetching, isFetched, refetch }] = useMetaPostRecommendationCarouselQuery(
    'exclusiveForYou',
    getFeedExtension(flight),
    { enabled, retry: false },
  );

  // Compared with false itself, so that a missing answer does not count as an empty one: after a
  // failure `answer` is undefined, and the fallback stays away.
  const isServing = answer?.isMaintenance === false;
  const picks = isServing ? (answer.carouselItems ?? []) : [];
  const isFromContentful = isServing && picks.length === 0;
  // While a new fetch runs over an empty answer, the items stay empty although `isFromContentful`
  // is already true. The fallback appears when the fetch ends. An empty title in the section gives
  // way to the carousel's.
  const exclusiveForYouData: RecommendationList = {
    items: isFromContentful && !isFetching ? (fallback?.items ?? []) : picks,
    id: CAROUSEL_IDS.EXCLUSIVE_FOR_YOU,
    title: section?.title || (fallback?.title ?? ''),
    itemOrder: 'default',
    redirectionURL: section?.redirectionURL,
  };

  return {
    exclusiveForYouData,
    isLoading: isFetching,
    isFetched,
    refetch,
    isMaintenanceEnabled: answer?.isMaintenance,
    isFromContentful,
  };
}

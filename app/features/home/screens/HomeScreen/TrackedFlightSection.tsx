/*
 * Shows the cards of the tracked flights and, when there is exactly one card, a carousel of
 * banners about that flight. The banners come from two hooks, which useBannerItems merges into one
 * list. Without flights the section stays mounted but folded, so that it can unfold when the first
 * flight is tracked.
 */
import type { TrackedFlightItem } from '@tarvo/core/domains/bookmarks/trackedFlights';
import { ExpandableView } from '@tarvo/ui/atoms/ExpandableView';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { useWindowDimensions } from 'react-native';
import { TrackedFlightInfoBannerCarousel } from '../../components/TrackedFlightInfoBanner/TrackedFlightInfoBannerCarousel';
import { TrackingFlightSwiper } from '../../components/TrackingFlightSwiper/TrackingFlightSwiper';
import { useHomeScreenEstimatedTimeToGateBanner } from '../../hooks/useHomeScreenEstimatedTimeToGateBanner';
import { useHomeScreenTrackedFlightInfoBanner } from '../../hooks/useHomeScreenTrackedFlightInfoBanner';

const IDS = TEST_IDS.homePage.trackedFlight;

/**
 * Merges the two sources in a fixed order, info banners first and the gate banner last. The info
 * banners are held back while their configuration loads, and the gate hook is told about that
 * loading too.
 */
function useBannerItems(trackedFlights: TrackedFlightItem[]) {
  const info = useHomeScreenTrackedFlightInfoBanner(trackedFlights);
  const isLoading = info.isTrackedFlightInfoBannerConfigLoading;
  const { estimatedTimeToGateBannerItem: gate } = useHomeScreenEstimatedTimeToGateBanner(
    trackedFlights,
    isLoading,
  );
  // The gate item gets a fixed id because the carousel's key is made from the ids. Either source
  // may add nothing, in which case the list is just shorter, or empty.
  return [
    ...(info.isTrackedFlightInfoBannerVisible && !isLoading ? info.trackedFlightInfoBannerItems : []),
    ...(gate ? [{ ...gate, id: 'estimated-time-to-gate' }] : []),
  ];
}

interface TrackedFlightSectionProps {
  trackedFlights: TrackedFlightItem[] | null;
  lastFetchedAt: number | null;
}

export function TrackedFlightSection({ trackedFlights, lastFetchedAt }: TrackedFlightSectionProps) {
  const { width } = useWindowDimensions();
  const cards = trackedFlights ?? [];
  // Hooks must run on every render, so the banners are worked out for any number of cards, though
  // they are drawn for one only.
  const banners = useBannerItems(cards);

  // The carousel's key joins the banner ids, as in 'x-estimated-time-to-gate'. When a banner comes
  // or goes the key changes and the carousel mounts afresh, instead of keeping a position in a
  // list that no longer exists.
  return (
    <ExpandableView isExpanded={cards.length > 0} standsAtOnce>
      <TrackingFlightSwiper flightCardList={cards} lastFetchedAt={lastFetchedAt} testID={IDS.SCROLL_VIEW} />
      {cards.length === 1 && banners.length > 0 && (
        <TrackedFlightInfoBannerCarousel
          key={banners.map(({ id }) => id).join('-')}
          bannerItems={banners}
          width={width}
          testID={IDS.INFO_BANNER}
        />
      )}
    </ExpandableView>
  );
}

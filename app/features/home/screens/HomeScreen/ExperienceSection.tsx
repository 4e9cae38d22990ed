/*
 * Gathers personas, recommended items and remote configuration into one section, and draws nothing
 * when there is neither a persona nor an item to show. The tracked flights go into the
 * recommendations hook and are also reduced to a flag for the child. A missing persona answer is
 * replaced by an empty list.
 */
import type { ContentfulCarouselItem } from '@tarvo/api/records';
import type { TrackedFlightItem } from '@tarvo/core/domains/bookmarks/trackedFlights';
import { initConfigAtom } from '@tarvo/core/domains/content/config/initConfigAtom';
import { usePersonaData } from '@tarvo/core/domains/home/personas/usePersonaData';
import { useHotPicksList } from '@tarvo/core/domains/home/recommendations/useHotPicksList';
import { useCarouselItemHandler } from '@tarvo/ui/hooks/useCarouselItemHandler';
import { useAtomValue } from 'jotai';
import { ExperienceYourWay } from '../../components/ExperienceYourWay/ExperienceYourWay';

interface ExperienceSectionProps {
  trackedFlights: TrackedFlightItem[] | null;
  onOpenCarousel(title: string, items: ContentfulCarouselItem[]): void;
}

export function ExperienceSection({ trackedFlights, onOpenCarousel }: ExperienceSectionProps) {
  const { topPicksForYou } = useAtomValue(initConfigAtom);
  const { persona } = usePersonaData();
  const { hotPicksData, isLoading, isFromContentful, isMaintenanceEnabled } = useHotPicksList(trackedFlights);
  const { onPress } = useCarouselItemHandler();

  // A missing topPicksForYou counts as not hidden. With the picks hidden and two personas the
  // section still stands. With the picks hidden and no persona it returns null.
  const hasHotPicks = !topPicksForYou?.isHidden && hotPicksData.items.length > 0;
  if (!hasHotPicks && !persona?.personaList?.length) return null;
  return (
    <ExperienceYourWay
      personaData={persona ?? { personaList: [] }}
      hotPicksData={hotPicksData}
      isHotPicksLoading={isLoading}
      isFromContentful={isFromContentful}
      isMaintenanceEnabled={isMaintenanceEnabled}
      isBookmarkedFlight={Boolean(trackedFlights?.length)}
      onPress={onPress}
      onNavigateToCarouselSecondaryScreen={onOpenCarousel}
    />
  );
}

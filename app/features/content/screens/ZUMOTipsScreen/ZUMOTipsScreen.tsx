/*
 * Shows the cards of one carousel, found by its fixed id, and uses that carousel's title as the
 * header. Until the carousel is found, the title and the cards are both undefined.
 */
import type { ContentfulCarouselItem } from '@tarvo/api/records';
import { CAROUSEL_IDS } from '@tarvo/core/domains/content/ids/carousels';
import { useContentfulCarouselData } from '@tarvo/core/domains/content/useContentfulCarouselData';
import { useContentfulQuickLinkItem } from '@tarvo/ui/hooks/useContentfulQuickLinkItem';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { CarouselCardsPage } from '../../components/CarouselCardsPage';

export function ZUMOTipsScreen() {
  const carousel = useContentfulCarouselData().findCarouselById(CAROUSEL_IDS.FLIGHT_FACT);
  const navigation = useHeaderNavigationV2({ headerTitle: carousel?.title });
  const { onPress: followLink } = useContentfulQuickLinkItem();

  // The order of the tests decides the target: a carousel link opens the carousel screen even if
  // it also has a page. A page needs a non-empty id, and what remains goes to followLink.
  async function open({ link }: ContentfulCarouselItem) {
    if (link?.contentType === 'carousel-detail-link') {
      const { id = '', title = '' } = link.carousel ?? {};
      navigation.navigate('ContentfulCarouselScreen', { id, title });
    } else if (link?.page?.id) {
      navigation.navigate('ContentfulPageScreen', { pageId: link.page.id, title: link.page.title ?? '' });
    } else await followLink(link);
  }

  return <CarouselCardsPage cards={carousel?.items} titleLines={1} onCardPress={open} />;
}

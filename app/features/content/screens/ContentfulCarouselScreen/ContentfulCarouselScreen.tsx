/*
 * Shows the cards of one Contentful carousel, picked by the id in the route, and opens a card's
 * link when it is pressed. The header title comes from the route and so doesn't depend on the
 * carousel being found.
 */
import type { ContentfulCarouselItem } from '@tarvo/api/records';
import { useContentfulCarouselData } from '@tarvo/core/domains/content/useContentfulCarouselData';
import { openExternalBrowser } from '@tarvo/core/links/openLinks';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { useInAppBrowser } from '@tarvo/ui/organisms/InAppBrowserModal/useInAppBrowser';
import { CarouselCardsPage } from '../../components/CarouselCardsPage';

export function ContentfulCarouselScreen({ route }: ScreenProps<'ContentfulCarouselScreen'>) {
  const carousel = useContentfulCarouselData().findCarouselById(route.params.id);
  const openInAppBrowser = useInAppBrowser();
  useHeaderNavigationV2({ headerTitle: route.params.title });

  // The press is logged before the guard, so a card without a usable link leaves a trace too. Past
  // the guard the url is non-empty, and openUsingInAppBrowser decides which browser gets it.
  async function open({ title = '', identifier, link }: ContentfulCarouselItem) {
    logUserAction(`Pressed carousel item: "${title} (${identifier})"`, 'ContentfulCarouselScreen');
    if (link?.contentType !== 'external-link' || !link.url) return;
    if (link.openUsingInAppBrowser) openInAppBrowser({ url: link.url }, { showHeader: true });
    else await openExternalBrowser(link.url);
  }

  return <CarouselCardsPage cards={carousel?.items} onCardPress={open} />;
}

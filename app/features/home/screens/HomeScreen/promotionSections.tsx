/*
 * Draws the two content-driven carousels of the home screen, quick links and news, each found by
 * its id in the shared carousel data. Both get their press handler from useOpenItem, which logs
 * the tap under the section's own event name and then hands the item to the common carousel
 * handler. They differ when their carousel is missing: the quick links hold their place and can
 * show an error, while the news section leaves no gap.
 */
import type { ContentfulCarouselItem } from '@tarvo/api/records';
import { useLogItemTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { CAROUSEL_IDS } from '@tarvo/core/domains/content/ids/carousels';
import { contentfulCarouselAtom } from '@tarvo/core/domains/content/stores';
import { useContentfulCarouselData } from '@tarvo/core/domains/content/useContentfulCarouselData';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { useReferenceQuestion } from '@tarvo/core/startup/useReferenceQuestion';
import { useCarouselItemHandler } from '@tarvo/ui/hooks/useCarouselItemHandler';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { useWindowDimensions, View } from 'react-native';
import { QuickLinkCarousel } from '../../components/QuickLinkCarousel/QuickLinkCarousel';
import { WhatsNew } from '../../components/WhatsNew/WhatsNew';

/**
 * Bounds both sections, and also the identifiers that are logged for the news.
 */
const MAX_ITEMS = 12;

/**
 * The keys double as the section names in the crash log, and the params are merged into the logged
 * tap.
 */
const CLICKS = {
  QuickLink: { clickEventName: 'homeQuickLinks', params: {} },
  WhatsNew: { clickEventName: 'promotionCardClick', params: { screen: 'Home' } },
} as const;

function useOpenItem(section: keyof typeof CLICKS) {
  const logItemTap = useLogItemTap();
  const { onPress } = useCarouselItemHandler();
  const { clickEventName, params } = CLICKS[section];

  return (item: ContentfulCarouselItem) => {
    logUserAction(`Pressed ${section} item: "${item.title}" (${item.identifier})`, 'HomeScreen');
    logItemTap(clickEventName, { ...params, title: item.title, itemIdentifier: item.identifier });
    void onPress(item);
  };
}

export function QuickLinkSection() {
  const { width } = useWindowDimensions();
  const carousel = useContentfulCarouselData().findCarouselById(CAROUSEL_IDS.HOME_QUICK_LINKS);
  const open = useOpenItem('QuickLink');
  const question = useReferenceQuestion(contentfulCarouselAtom);

  // Keeps a height that grows with the window, so that the sections below move less when the
  // carousel arrives: a width of 375 gives 120, and 750 gives 220. An error is shown in this
  // space; without one it stays empty.
  if (!carousel)
    return (
      <View style={{ minHeight: (width / 375) * 100 + 20 }}>
        {Boolean(question.error) && <Answered isOnDark by={[question]} />}
      </View>
    );
  return <QuickLinkCarousel items={carousel.items.slice(0, MAX_ITEMS)} onPress={open} />;
}

export function WhatsNewSection() {
  const carousel = useContentfulCarouselData().findCarouselById(CAROUSEL_IDS.DASHBOARD_PROMOTIONS);
  const open = useOpenItem('WhatsNew');
  // Cut to the same maximum that WhatsNew receives, so that the log does not name items beyond it.
  // Three items give 'a,b,c'. Without a carousel the whole chain yields undefined.
  const itemIdentifier = carousel?.items
    .slice(0, MAX_ITEMS)
    .map(({ identifier }) => identifier)
    .join(',');
  useLogPageEvent({
    pageName: 'promotion',
    firebase: { eventType: 'screen', eventParams: { screen: 'Home', itemIdentifier } },
  });

  return (
    carousel && (
      <WhatsNew title={carousel.title} items={carousel.items} maxItems={MAX_ITEMS} onItemPress={open} />
    )
  );
}

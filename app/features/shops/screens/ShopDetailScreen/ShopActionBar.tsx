/*
 * Gives a shop's page its bookmark and share buttons. The bookmark state is not kept here: it is
 * read from the fetched list, and a tap asks for the opposite of what that list says. Both buttons
 * log the page's own eventParams.
 */
import type { EventParams } from '@tarvo/core/analytics/requests';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useBookmarkApi } from '@tarvo/core/domains/bookmarks/useBookmarkApi';
import { onAirportSite } from '@tarvo/core/domains/content/airportUrl';
import type { ShopSummarySketch } from '@tarvo/core/domains/shops/shopSummaries';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { ActionBar } from '@tarvo/ui/molecules/ActionBar';
import { TEST_IDS } from '@tarvo/ui/testIds';

const debug = debugLogger('tarvo:app:screens:ShopDetailScreen');
const IDS = TEST_IDS.shopDinePage.shopDineCardDetailPage;

export function ShopActionBar({
  brand,
  eventParams,
}: {
  brand: ShopSummarySketch;
  eventParams: EventParams;
}) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const { bookmarkRes, addBookmark, deleteBookMark } = useBookmarkApi('shop', { enabled: true });
  // Undefined until there is a list, which draws the plain icon and makes a tap add the bookmark.
  const isBookmarked = bookmarkRes?.bookmarkList?.some(({ id }) => id === brand.brandId);
  // Whatever its name says, the link's parameter carries the brand's id.
  const shareLink = onAirportSite(`/apps/shopdetail?externalId=${encodeURIComponent(brand.brandId)}`);

  // Log and write both go by the state before the tap: a bookmarked shop logs 'unbookmark' and
  // then calls deleteBookMark. An error from the write reaches the debug log alone.
  function bookmarkClicked() {
    logTap(isBookmarked ? 'unbookmark' : 'bookmark', eventParams);
    const write = isBookmarked ? deleteBookMark : addBookmark;
    write(brand.brandId, undefined, (error) => debug('Failed to change the bookmark:', error));
  }

  // Only logs: the bar receives the finished share message as a separate prop.
  function logShare() {
    logUserAction('Pressed share button', 'ShopDetailScreen');
    logTap('shopShare', eventParams);
  }

  return (
    <ActionBar
      bookmarkSrc={isBookmarked ? 'icBookmarked/icBookmarked' : 'icBookmark/icBookmark'}
      bookmarkClicked={bookmarkClicked}
      bookmarkTestID={IDS.SHOP_AND_DINE_CARD_BOOKMARK_ICON}
      shareMessage={t('generic_contentful_share_message', brand.name, shareLink)}
      onShareButtonPress={logShare}
      shareTestID={IDS.SHOP_AND_DINE_CARD_SHARE_ICON}
    />
  );
}

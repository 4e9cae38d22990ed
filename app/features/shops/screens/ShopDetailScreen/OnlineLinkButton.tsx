/*
 * Draws the button that leads from a shop's page to its online link. A dining brand's link is a
 * pre-order and is opened outside the in-app browser, while any other brand's opens within it.
 * Link, action and title are all derived from the same brand, so they have to agree on how its
 * category is read.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { isDining, onlineLinkOf } from '@tarvo/core/domains/shops/brandCategories';
import type { ShopSummarySketch } from '@tarvo/core/domains/shops/shopSummaries';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { openDeeplinkIfNecessary, openIfPossible } from '@tarvo/core/links/openLinks';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { useInAppBrowser } from '@tarvo/ui/organisms/InAppBrowserModal/useInAppBrowser';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { onlineLinkTitle } from '../../components/onlineLinkTitle';

/** Shown only when the brand has the link that its category calls for. */
export function OnlineLinkButton({ brand }: { brand: ShopSummarySketch }) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const openInAppBrowser = useInAppBrowser();
  const url = onlineLinkOf(brand);
  // The hooks have all run by here, so leaving early does not change their order between renders.
  if (!url) return null;

  async function preOrder() {
    logUserAction('Pressed "Food Pre-order" button', 'ShopDetailScreen');
    // A link dealt with as a deeplink ends here, before the tap is logged; only one that was not
    // goes on to the log and openIfPossible.
    if (await openDeeplinkIfNecessary(url)) return;
    logTap('shopDetailFoodOrder', { url });
    await openIfPossible(url);
  }

  function shopNow() {
    logUserAction('Pressed "Shop now" button', 'ShopDetailScreen');
    logTap('shopDetailShopNow', { url });
    openInAppBrowser({ url, preserveCache: true });
  }

  const buttonAction = isDining(brand) ? preOrder : shopNow;
  return (
    <PillButton
      variant="primaryBlue"
      isCompact={false}
      onPress={buttonAction}
      testID={TEST_IDS.shopDinePage.shopDineCardDetailPage.SHOP_AND_DINE_CARD_SHOP_NOW_BUTTON}
    >
      {t(onlineLinkTitle(brand))}
    </PillButton>
  );
}

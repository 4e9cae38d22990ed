/*
 * Draws the short cut in the corner of a shop row, either as a button that opens the brand's link
 * or as a picture alone. Both forms ask onlineLinkOf for the link and draw nothing without one,
 * and both take their image from pictureOf, so a row keeps its look whichever form it gets. A
 * press on the button is logged first, and then the link is opened.
 */
import { useLogItemTap } from '@tarvo/core/analytics/useLogTap';
import { isDining, onlineLinkOf } from '@tarvo/core/domains/shops/brandCategories';
import type { ShopSummary } from '@tarvo/core/domains/shops/shopSummaries';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { openDeeplinkIfNecessary, openIfPossible } from '@tarvo/core/links/openLinks';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { useInAppBrowser } from '@tarvo/ui/organisms/InAppBrowserModal/useInAppBrowser';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import { onlineLinkTitle } from './onlineLinkTitle';

const pictureOf = (item: ShopSummary) =>
  isDining(item) ? 'Shop_and_dine/icEShopFood/icEShopFood' : 'Shop_and_dine/icEShop/icEShop';

/** The short cut on a row to the brand's pre-order page or online shop, if it has one. */
export function OnlineLinkIcon({ item }: { item: ShopSummary }) {
  const { t } = useSprintfTranslation();
  const logItemTap = useLogItemTap();
  const openInAppBrowser = useInAppBrowser();
  const url = onlineLinkOf(item);
  const isFood = isDining(item);
  // Stands below the hooks, because React needs the same hooks in the same order on each render.
  if (!url) return null;

  async function open() {
    logItemTap(isFood ? 'dineCardIconClick' : 'shopCardIconClick', { url, name: item.name });
    // A link handled as a deeplink ends here. Otherwise a dining link goes to openIfPossible, and
    // a shop link to the in-app browser.
    if (await openDeeplinkIfNecessary(url)) return;
    if (isFood) await openIfPossible(url);
    else openInAppBrowser({ url, preserveCache: true });
  }

  return (
    <Touchable aria-label={t(onlineLinkTitle(item))} hitSlop={8} onPress={open} style={styles.corner}>
      <Picture name={pictureOf(item)} width={30} height={40} />
    </Touchable>
  );
}

/** The short cut's look alone, for the row of a closed brand. */
export function OnlineLinkPicture({ item }: { item: ShopSummary }) {
  if (!onlineLinkOf(item)) return null;
  return <Picture name={pictureOf(item)} width={30} height={40} style={styles.corner} />;
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: SPACINGS.c20, bottom: SPACINGS.c10 },
});

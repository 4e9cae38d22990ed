/*
 * Draws the page of one brand, opened with either a whole item or only a brand id in the route.
 * useShopDetail turns these into summary, stores, text and front picture, from which the parts
 * below are drawn. Without a summary, MissingRecord takes the place of the action bar and the link
 * button is left out. One eventParams object serves the page event, the close tap and the action
 * bar, so all of them describe the shop alike.
 */
import { SHOPANDDINE_DETAIL_CATEGORY_PARAMS_MAPPING } from '@tarvo/core/analytics/labels/shops';
import { lookUp } from '@tarvo/core/analytics/lookUp';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { onAirportSite } from '@tarvo/core/domains/content/airportUrl';
import { useMetaContentfulPostContentVisitsMutation } from '@tarvo/core/domains/content/queries/visits';
import { shopAtom } from '@tarvo/core/domains/shops/shopAtom';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { createHTMLSpanTag } from '@tarvo/core/text/htmlText';
import { Divider } from '@tarvo/ui/atoms/Divider';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { MissingRecord } from '@tarvo/ui/molecules/MissingRecord';
import { HtmlDescriptionView } from '@tarvo/ui/organisms/Html/HtmlDescriptionView';
import { SHOP_DETAIL_HTML_STYLES } from '@tarvo/ui/organisms/Html/htmlStyles';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { OnlineLinkButton } from './OnlineLinkButton';
import { ShopActionBar } from './ShopActionBar';
import { ShopContent } from './ShopContent';
import { useShopDetail } from './useShopDetail';

const IDS = TEST_IDS.shopDinePage.shopDineCardDetailPage;

export function ShopDetailScreen({ route }: ScreenProps<'ShopDetailScreen'>) {
  const navigation = useTypedNavigation();
  const { item, shopDetail, prevRouteName } = route.params ?? {};
  // If a caller gives both, the item's id wins.
  const brandId = item?.brandId ?? shopDetail?.brandId ?? '';
  const { summary, shops, text, shopFrontImg } = useShopDetail(brandId, item);
  const logTap = useLogTap();
  // With || an empty path falls through to the logo as well, which ?? would not do. The front
  // picture fills the frame and may be cropped, while a logo is fitted in whole.
  const picture = shopFrontImg || summary?.shopLogoImg;
  // A chain's addresses are joined into one string, so three stores give three addresses with
  // commas between them.
  const eventParams = { name: summary?.name, location: shops.map(({ address }) => address).join(',') };

  // Only the first store's id is passed, so a chain counts as one visit and not as one for each
  // store.
  useCountVisit(brandId, shops[0]?.externalId);
  // Coming from 'ShopScreen' gives 'ShopScreenDetail'. Without a previous route the name is looked
  // up by the item's category, which is undefined when only shopDetail was given.
  useLogPageEvent({
    pageName: prevRouteName
      ? `${prevRouteName}Detail`
      : lookUp(SHOPANDDINE_DETAIL_CATEGORY_PARAMS_MAPPING, item?.brandCategory),
    firebase: { eventType: 'screen', eventParams },
  });
  useHeaderNavigationV2({
    headerTitle: summary?.name ?? '',
    headerLeftButtonTestID: IDS.SHOP_AND_DINE_CARD_CROSS_ICON,
    // Replaces the header's own handling, so it has to go back itself after logging.
    onHeaderLeftButtonPress() {
      logTap('shopDetailClose', eventParams);
      navigation.goBack();
    },
  });

  return (
    <ActionPage
      hasContentPadding={false}
      foot={summary && <OnlineLinkButton brand={summary} />}
      testID={IDS.SHOP_AND_DINE_CARD_DETAIL_PAGE_VIEW}
    >
      {picture ? (
        <ImageWithFallback
          source={{ uri: onAirportSite(picture) }}
          resizeMode={shopFrontImg ? 'cover' : 'contain'}
          style={styles.picture}
        />
      ) : (
        <View style={styles.picture} />
      )}
      {!summary && <MissingRecord kept={shopAtom} />}
      {summary && <ShopActionBar brand={summary} eventParams={eventParams} />}
      <Divider color={COLORS.separatorGray} width={StyleSheet.hairlineWidth} style={styles.separator} />
      <ShopContent shops={shops} />
      <HtmlDescriptionView
        content={createHTMLSpanTag(text)}
        tagsStyles={SHOP_DETAIL_HTML_STYLES}
        style={styles.description}
      />
    </ActionPage>
  );
}

/** Once for each brand shown, and not at all when its data arrive only later. */
function useCountVisit(brandId: string, contentId: string | undefined) {
  const [, { mutate }] = useMetaContentfulPostContentVisitsMutation();
  // An effect event reads the latest contentId without making it a dependency, so an id that
  // arrives later does not run the effect again. With no id, && skips the request.
  const count = useEffectEvent(() => contentId && mutate({ body: { contentId, type: 'SHOP' } }));
  // Only the brand is a dependency: another render of the same brand counts nothing, a change to
  // another brand counts again.
  useEffect(() => {
    if (brandId) count();
  }, [brandId]);
}

/**
 * The empty view shown without a picture uses the same picture style, so what follows starts at
 * the same height either way.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: 140 },
  separator: { marginHorizontal: SPACINGS.c20 },
  description: { paddingHorizontal: SPACINGS.c20 },
});

/*
 * Gives a recommendation card its details, title, picture, description and press action. Texts set
 * on the item itself go first, and the facts that `resolveReference` finds in the catalogues fill
 * the gaps. A card that links to a brand takes its details and front picture from the shop that
 * the link names. The functions close over the time and catalogues of the current render, so they
 * should be taken afresh from each one.
 */
import { getBrandImage } from '@tarvo/core/domains/content/brandImage';
import { isMapLink, LinkType } from '@tarvo/core/domains/content/mapLink';
import { describeStores } from '@tarvo/core/domains/content/openingHours/statusTexts';
import { useCurrentTime } from '@tarvo/core/domains/content/openingHours/useCurrentTime';
import type { RecommendationItem } from '@tarvo/core/domains/home/recommendations/recommendationItem';
import { resolveReference } from '@tarvo/core/domains/home/recommendations/references';
import { useCatalogues } from '@tarvo/core/domains/home/recommendations/useCatalogues';
import { mapShopDataToShopDetailsByBrandId } from '@tarvo/core/domains/shops/shopDetails';
import { useShopByMapLink } from '@tarvo/core/domains/shops/useShopByMapLink';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { normalizeImageURL } from '@tarvo/core/text/urls';
import { cardPicture } from '../../assets/cardPicture';
import { useRecommendationPress } from './useRecommendationPress';

/**
 * Goes by the link and not by `item.type`, which an item with a link may lack.
 */
const pointsAtBrand = ({ link }: RecommendationItem) => isMapLink(link) && link.type === LinkType.brand;

/** Turns any recommendation into a card's title, picture, description and action. */
export function useRecommandationItemInfo() {
  const { t } = useSprintfTranslation();
  const now = useCurrentTime();
  const catalogues = useCatalogues();
  const { getShopSummaryByMapLink } = useShopByMapLink();
  const onPress = useRecommendationPress();

  const factsOf = (item: RecommendationItem) => resolveReference(item, catalogues).facts;

  /** The record in the current language and in English. None for what the phone does not know: such a card would be blank. */
  function getDetails(item: RecommendationItem): (object | undefined)[] {
    // The list has one entry even when no shop is found, so check the entry and not the length.
    if (pointsAtBrand(item)) return [getShopSummaryByMapLink(item.link)];
    const { records } = resolveReference(item, catalogues);
    // An item with a title can be drawn without a record, so it serves as its own.
    return records.length === 0 && item.title !== undefined ? [item] : records;
  }

  const getTitle = (item: RecommendationItem) => item.title ?? factsOf(item).title ?? '';

  function getImage(item: RecommendationItem) {
    // With a map link the item's own picture is passed over in favour of the one found for the
    // place.
    if (item.image?.url && !isMapLink(item.link))
      return { source: cardPicture(item.image.url), isLogoFallback: false };

    const { image, logo } = factsOf(item);
    const front = pointsAtBrand(item) ? getShopSummaryByMapLink(item.link)?.shopFrontImg : image;
    const { url, isLogoFallback } = getBrandImage({
      shopFrontImg: normalizeImageURL(front),
      shopLogoImg: logo,
    });
    return { source: cardPicture(url), isLogoFallback };
  }

  function getDescription(item: RecommendationItem) {
    // For a shop an empty `body` counts as missing and gives way to the opening hours. For other
    // items the check below keeps an empty `body` as it is.
    if (item.type === 'shops' && !item.body)
      return describeStores(t, now, mapShopDataToShopDetailsByBrandId(item.identifier, catalogues[0]?.shops));
    if (item.body !== undefined) return item.body;

    const { programme, hours = '', caption = '' } = factsOf(item);
    // The dot needs hours to follow: `10:00` and `Hall` give `10:00 • Hall`.
    return programme ? `${hours} ${hours && '•'} ${caption}` : caption;
  }

  return { getDetails, getImage, getTitle, getDescription, onPress };
}

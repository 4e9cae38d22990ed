/*
 * Picks the translation key that names a brand's online link: food ordering for a dining brand,
 * shopping for the rest.
 */
import { isDining } from '@tarvo/core/domains/shops/brandCategories';
import type { ShopSummarySketch } from '@tarvo/core/domains/shops/shopSummaries';
import type { TranslationKey } from '@tarvo/i18n/keys';

export const onlineLinkTitle = (brand: ShopSummarySketch): TranslationKey =>
  isDining(brand)
    ? 'shop_and_dine_detail_food_ordering_button_title'
    : 'shop_and_dine_detail_shop_now_button_title';

import type { ShopAndDineResponse, ShopBrand } from '@tarvo/api/records';
import { compact } from 'es-toolkit';
import type { BackendLanguage } from '../../language/languages';
import type { Translate } from '../../language/useSprintfTranslation';
import type { PerLanguage } from '../../startup/referenceSource';

export type ShopsByLanguage = PerLanguage<ShopAndDineResponse | null>;

/** One brand, as lists, filters and favourites see it. */
export interface ShopSummary
  extends Pick<
    ShopBrand,
    'name' | 'shopLogoImg' | 'shopFrontImg' | 'openDate' | 'shopOnlineUrl' | 'supportFoodPreOrderingUrl'
  > {
  letter: string;
  brandId: string;
  /** With a gap for each language that is not loaded or lacks the brand. */
  brandAllLangNames: (string | undefined)[];
  /** Empty unless the brand has exactly one store, like `openingHours`. */
  building: string;
  openingHours: string;
  terminals: string[];
  storeCount: number;
  brandCategory: string;
  /** Category codes, followed by the translated labels of its extra services. */
  shopCategory: string[];
  is24Hours: boolean;
  /** The first store's. */
  externalId?: string;
  address?: string;
  telephone?: string;
}

type Dispensable = 'terminals' | 'brandAllLangNames' | 'is24Hours';

/** A summary put together from other data than the shops', such as a chat card. */
export type ShopSummarySketch = Omit<ShopSummary, Dispensable> & Partial<Pick<ShopSummary, Dispensable>>;

/** The index letter of a name: "#" for a digit, and any character outside A to Z as it is. */
export function firstLetter(name: string) {
  const [first = ''] = name;
  if (/\d/.test(first)) return '#';
  return /[a-z]/.test(first) ? first.toUpperCase() : first;
}

export const mapBrandToExtraSubcategories = (t: Translate, brand: ShopBrand) =>
  compact([
    brand.supportFoodPreOrdering && t('shop_dine_filter_category_food_ordering'),
    brand.freeDeliveryService && t('shop_dine_filter_category_free_delivery'),
    Boolean(brand.glutenFree?.length) && t('shop_dine_filter_category_gluten_free'),
    Boolean(brand.lactoseFree?.length) && t('shop_dine_filter_category_lactose_free'),
  ]);

function summarise(t: Translate, brandId: string, brand: ShopBrand, shops: ShopsByLanguage): ShopSummary {
  const { name, shopLogoImg, shopFrontImg, openDate, shopOnlineUrl, supportFoodPreOrderingUrl } = brand;
  const stores = Object.values(brand.shop);
  const onlyStore = stores.length === 1 ? stores[0] : undefined;

  return {
    name,
    shopLogoImg,
    shopFrontImg,
    openDate,
    shopOnlineUrl,
    supportFoodPreOrderingUrl,
    brandId,
    letter: firstLetter(name),
    brandAllLangNames: Object.values(shops).map((response) => response?.brand?.[brandId]?.name),
    building: onlyStore?.building ?? '',
    openingHours: onlyStore?.open ?? '',
    terminals: stores.map(({ term }) => term),
    storeCount: stores.length,
    brandCategory: brand.category,
    shopCategory: [...(brand.cat ?? []), ...mapBrandToExtraSubcategories(t, brand)],
    is24Hours: stores.some((store) => store['24Hours']),
    externalId: stores[0]?.externalId,
  };
}

export const mapShopDataToShopSummaries = (t: Translate, shops: ShopsByLanguage, language: BackendLanguage) =>
  Object.entries(shops[language]?.brand ?? {}).flatMap(([brandId, brand]) =>
    brand ? [summarise(t, brandId, brand, shops)] : [],
  );

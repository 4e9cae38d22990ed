import type { ShopAndDineResponse } from '@tarvo/api/records';
import { mapValues } from 'es-toolkit';
import type { DateInput } from '../../dates/zones';
import { isBrandOpen } from '../content/openingHours/isBrandOpen';
import type { ShopSummary } from './shopSummaries';
import { useShops } from './useShops';

type HoursByBrand = Partial<Record<string, string[]>>;

/** From a brand's id to the opening hours of each of its stores. */
export const openingHoursByBrand = (response: ShopAndDineResponse | null): HoursByBrand =>
  mapValues(response?.brand ?? {}, (brand) => Object.values(brand?.shop ?? {}).map(({ open }) => open));

export function useShopOpeningHoursMap() {
  const { shopAndDineResponse } = useShops();
  return openingHoursByBrand(shopAndDineResponse);
}

/** A store that never closes may come without hours. */
export const isShopOpen = (
  { brandId, is24Hours }: Pick<ShopSummary, 'brandId' | 'is24Hours'>,
  hours: HoursByBrand,
  now: DateInput,
) => is24Hours || isBrandOpen(hours[brandId], now);

import type { ShopAndDineResponse } from '@tarvo/api/records';
import { mapValues } from 'es-toolkit';
import { useShops } from './useShops';

/** From a brand's id to the opening hours of each of its stores. */
export const openingHoursByBrand = (
  response: ShopAndDineResponse | null,
): Partial<Record<string, string[]>> =>
  mapValues(response?.brand ?? {}, (brand) => Object.values(brand?.shop ?? {}).map(({ open }) => open));

export function useShopOpeningHoursMap() {
  const { shopAndDineResponse } = useShops();
  return openingHoursByBrand(shopAndDineResponse);
}

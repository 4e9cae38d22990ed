import type { LanguageCode, ShopBrand, ShopStore } from '@tarvo/api/records';
import { shopAtom } from '@tarvo/core/domains/shops/shopAtom';
import { globalStore } from '@tarvo/core/storage/globalStore';

type Brands = Record<string, ShopBrand | null>;

export function aBrand(
  name: string,
  category: string,
  stores: Partial<ShopStore>[],
  fields?: Partial<ShopBrand>,
): ShopBrand {
  const entries = stores.map((store, index) => {
    const id = `${name.toLowerCase()}_${index}`;
    const usual = {
      externalId: id,
      uniqueId: id,
      term: 'T1',
      open: '10:00 - 22:00',
      addr: `Shop ${index}`,
      building: '',
    };
    return [id, { ...usual, ...store }];
  });
  return { name, category, shop: Object.fromEntries(entries), ...fields };
}

/** Not in the order of the alphabet. At 21:30 only Basil is closed. */
export const FIVE_BRANDS = {
  dome: aBrand('Dome', 'entertainment', [{ term: 'SP', open: '10:00 - 23:00' }], { cat: ['leisu'] }),
  cedar: aBrand('Cedar', 'dining', [{ tel: '555 0100' }], {
    cat: ['weste'],
    openDate: '2024-03-01',
    shopOnlineUrl: 'https://cedar.example',
  }),
  gone: null,
  basil: aBrand('Basil', 'dining', [{ term: 'T2', open: '07:00 - 21:00' }], {
    cat: ['asian'],
    openDate: '2025-01-01',
    supportFoodPreOrdering: true,
    supportFoodPreOrderingUrl: 'https://basil.example',
  }),
  aster: aBrand('Aster', 'Shopping', [{ restricted: true }, {}, { term: 'T2' }], {
    cat: ['causa'],
    openDate: 'soon',
    shopOnlineUrl: 'https://aster.example',
  }),
  bells: aBrand('7 Bells', 'Shopping', [{ open: '00:00 - 24:00', '24Hours': true }], { cat: ['dutyf'] }),
} satisfies Brands;

export function storeShops(brand: Brands = FIVE_BRANDS, language: LanguageCode = 'en') {
  const response = { brand, area: { t1: 'Terminal 1', t2: 'Terminal 2' }, areaOrdering: ['t1', 't2'] };
  globalStore.set(shopAtom, (held) => ({ ...held, [language]: response }));
}

/** Sets the clock to 21:30 on a Wednesday at the airport, and lets it run. */
export function lateInTheEvening() {
  jest.useFakeTimers({ now: new Date('2031-05-14T21:30:00+08:00'), advanceTimers: true });
  // The HTML renderer takes a first drawing near `performance.now()` zero for a hasty update, and warns.
  jest.advanceTimersByTime(100);
}

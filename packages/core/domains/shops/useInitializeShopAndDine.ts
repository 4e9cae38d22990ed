/*
 * Gives the reference loader a request for one language's shop data and keeps the answers in
 * `shopAtom`.
 */
import { shopAndDineControllerGetShopAndDineData } from '@tarvo/api/operations';
import { useReferenceLoader } from '../../startup/useReferenceLoader';
import { keptWithFallbackIn } from '../content/keptWithFallbackIn';
import { shopAtom } from './shopAtom';

export const useInitializeShopAndDine = () =>
  useReferenceLoader({
    name: 'useInitializeShopAndDine',
    // The first `data` is the response body, the second the payload inside its envelope.
    request: async (lang) => (await shopAndDineControllerGetShopAndDineData({ query: { lang } })).data.data,
    ...keptWithFallbackIn(shopAtom),
  });

/*
 * Gathers five content stores, each keyed by language, into one catalogue per language. These are
 * what resolveReference searches, and it lets the first one win, so the current language has to
 * stay in front.
 */
import { useAtomValue } from 'jotai';
import { FALLBACK_LANGUAGE } from '../../../language/languages';
import { useBackendLanguage } from '../../../language/useBackendLanguage';
import { deduplicate } from '../../../lists/items';
import { artAndCultureAtom, eShopsAtom, facilitiesAtom, virtualServicesAtom } from '../../content/stores';
import { shopAtom } from '../../shops/shopAtom';
import type { Catalogue } from './references';

/** The current language's catalogue, followed by the English one. */
export function useCatalogues(): Catalogue[] {
  const current = useBackendLanguage();
  const shops = useAtomValue(shopAtom);
  const eShops = useAtomValue(eShopsAtom);
  const facilities = useAtomValue(facilitiesAtom);
  const virtualServices = useAtomValue(virtualServicesAtom);
  const artCulture = useAtomValue(artAndCultureAtom);

  // When the current language is the fallback itself, the pair shrinks to one catalogue and
  // nothing is looked up twice. A store without the language leaves its field undefined, which the
  // readers treat like an unknown id.
  return deduplicate([current, FALLBACK_LANGUAGE] as const).map((language) => ({
    shops: shops[language],
    eShops: eShops[language],
    facilities: facilities[language],
    virtualServices: virtualServices[language],
    artCulture: artCulture[language],
  }));
}

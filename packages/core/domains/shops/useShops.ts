/*
 * Gives components the stored shop data as the current language's response, as the record of all
 * languages, or as brand summaries. The summaries need the full record, because each carries the
 * brand's names in the other languages too.
 */
import { useAtomValue } from 'jotai';
import { useBackendLanguage } from '../../language/useBackendLanguage';
import { useSprintfTranslation } from '../../language/useSprintfTranslation';
import { useLocaleAtomValue } from '../content/useLocaleAtomValue';
import { shopAtom } from './shopAtom';
import { mapShopDataToShopSummaries } from './shopSummaries';

export function useShops() {
  const shopAndDineResponse = useLocaleAtomValue(shopAtom);
  const shopAndDineAllLangResponse = useAtomValue(shopAtom);
  return { shopAndDineResponse, shopAndDineAllLangResponse };
}

/** The brands of the current language. */
export function useShopSummaries() {
  const { t } = useSprintfTranslation();
  const language = useBackendLanguage();
  const { shopAndDineAllLangResponse } = useShops();
  return mapShopDataToShopSummaries(t, shopAndDineAllLangResponse, language);
}

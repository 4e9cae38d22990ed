/*
 * Loads the terms and conditions with this id in the current backend language, as soon as the
 * calling component renders.
 */
import { contentfulControllerFindTermsAndConditionsByIdOptions } from '@tarvo/api/queries';
import { usePayloadQuery } from '../../../http/payloadHooks';
import { useBackendLanguage } from '../../../language/useBackendLanguage';

export function useMetaContentfulTncQuery(id: string) {
  const lang = useBackendLanguage();
  return usePayloadQuery(contentfulControllerFindTermsAndConditionsByIdOptions({ query: { lang, id } }));
}

import { contentfulControllerFindTermsAndConditionsByIdOptions } from '@tarvo/api/queries';
import { usePayloadQuery } from '../../../http/payloadHooks';
import { useLanguage } from '../../../language/useLanguage';

export function useMetaContentfulTncQuery(id: string) {
  const lang = useLanguage();
  return usePayloadQuery(contentfulControllerFindTermsAndConditionsByIdOptions({ query: { lang, id } }));
}

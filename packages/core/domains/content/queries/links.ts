import { contentfulControllerFindExternalLinkByIdOptions } from '@tarvo/api/queries';
import { usePayloadQuery } from '../../../http/payloadHooks';
import { useLanguage } from '../../../language/useLanguage';

export function useMetaExternalLinkByIdQuery(id: string) {
  const lang = useLanguage();
  return usePayloadQuery(contentfulControllerFindExternalLinkByIdOptions({ query: { lang, id } }));
}

/*
 * Loads one external link by its id in the current backend language, as soon as the calling
 * component renders.
 */
import { contentfulControllerFindExternalLinkByIdOptions } from '@tarvo/api/queries';
import { usePayloadQuery } from '../../../http/payloadHooks';
import { useBackendLanguage } from '../../../language/useBackendLanguage';

export function useMetaExternalLinkByIdQuery(id: string) {
  const lang = useBackendLanguage();
  return usePayloadQuery(contentfulControllerFindExternalLinkByIdOptions({ query: { lang, id } }));
}

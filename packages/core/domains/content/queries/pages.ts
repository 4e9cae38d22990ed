/*
 * Loads one content page by id. Both id and language are in the key, so each pair has its own
 * cache entry.
 */
import { contentfulControllerFindPageById } from '@tarvo/api/operations';
import { useOperationQuery } from '../../../http/payloadHooks';
import { useBackendLanguage } from '../../../language/useBackendLanguage';

export function useMetaContentfulPageQuery(id: string) {
  const lang = useBackendLanguage();
  return useOperationQuery({
    queryKey: ['contentfulControllerFindPageById', id, lang],
    queryFn: () => contentfulControllerFindPageById({ query: { lang, id } }),
  });
}

import { contentfulControllerFindPageById } from '@tarvo/api/operations';
import { useOperationQuery } from '../../../http/payloadHooks';
import { useLanguage } from '../../../language/useLanguage';

export function useMetaContentfulPageQuery(id: string) {
  const lang = useLanguage();
  return useOperationQuery({
    queryKey: ['contentfulControllerFindPageById', id, lang],
    queryFn: () => contentfulControllerFindPageById({ query: { lang, id } }),
  });
}

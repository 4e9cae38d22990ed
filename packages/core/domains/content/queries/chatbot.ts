import { contentfulControllerFindChatbotCardsSectionByIdOptions } from '@tarvo/api/queries';
import { usePayloadQuery } from '../../../http/payloadHooks';
import { useLanguage } from '../../../language/useLanguage';

export function useMetaContentfulChatbotCardsSectionByIdQuery(id: string) {
  const lang = useLanguage();
  return usePayloadQuery(contentfulControllerFindChatbotCardsSectionByIdOptions({ query: { lang, id } }));
}

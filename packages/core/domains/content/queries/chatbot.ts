/*
 * Queries one section of chatbot cards by its id. The hook adds the current backend language, so a
 * caller passes the id alone.
 */
import { contentfulControllerFindChatbotCardsSectionByIdOptions } from '@tarvo/api/queries';
import { usePayloadQuery } from '../../../http/payloadHooks';
import { useBackendLanguage } from '../../../language/useBackendLanguage';

export function useMetaContentfulChatbotCardsSectionByIdQuery(id: string) {
  const lang = useBackendLanguage();
  return usePayloadQuery(contentfulControllerFindChatbotCardsSectionByIdOptions({ query: { lang, id } }));
}

/*
 * Reads and changes the two kinds of messages, announcements and inbox messages. Both lists are
 * lazy: they load when a screen calls `refetch`, and a failure is reported without another try.
 * The mutations are passed on as generated and refresh no list here, so a caller that needs the
 * new state has to fetch it.
 */
import {
  announcementsControllerGetMessagesOptions,
  announcementsControllerPatchMessageMutation,
  announcementsControllerPatchMessagesMutation,
  inboxControllerDeleteMessagesMutation,
  inboxControllerGetMessageByTypeAndUuidOptions,
  inboxControllerGetMessagesOptions,
  inboxControllerUpdateMessagesMutation,
} from '@tarvo/api/queries';
import { usePayloadMutation, usePayloadQuery } from '../../../http/payloadHooks';
import { useBackendLanguage } from '../../../language/useBackendLanguage';

export function useMetaAnnouncementGetMessagesLazyQuery() {
  const lang = useBackendLanguage();
  return usePayloadQuery({
    ...announcementsControllerGetMessagesOptions({ query: { lang } }),
    enabled: false,
    retry: false,
  });
}

export function useMetaAnnouncementUpdateMessageMutation() {
  return usePayloadMutation(announcementsControllerPatchMessageMutation());
}

/**
 * Goes to the endpoint for several messages, where the hook above patches a single one.
 */
export function useMetaAnnouncementUpdateAllMessagesMutation() {
  return usePayloadMutation(announcementsControllerPatchMessagesMutation());
}

/**
 * No language is sent, in contrast to the announcements, so a switch of language does not change
 * this request.
 */
export function useMetaInboxGetMessagesLazyQuery() {
  return usePayloadQuery({
    ...inboxControllerGetMessagesOptions(),
    enabled: false,
    retry: false,
  });
}

/** `query.ids` is one text: the message ids joined by commas. */
export function useMetaInboxUpdateMessagesMutation() {
  return usePayloadMutation(inboxControllerUpdateMessagesMutation());
}

export function useMetaInboxDeleteMessagesMutation() {
  return usePayloadMutation(inboxControllerDeleteMessagesMutation());
}

/**
 * Not lazy: it asks as soon as it is rendered, so type and uuid must be known by then.
 */
export function useMetaInboxGetMessageByTypeAndUuidQuery(type: string, uuid: string) {
  const lang = useBackendLanguage();
  return usePayloadQuery(
    inboxControllerGetMessageByTypeAndUuidOptions({ path: { type, uuid }, query: { lang } }),
  );
}

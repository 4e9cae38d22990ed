import { useFocusEffect } from '@react-navigation/native';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useIsConnected } from '@tarvo/core/device/useIsConnected';
import { useMetaInboxDeleteMessagesMutation } from '@tarvo/core/domains/content/queries/inbox';
import { type InboxMessage, messageKey } from '@tarvo/core/domains/inbox/inboxMessage';
import { useInbox } from '@tarvo/core/domains/inbox/useInbox';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';
import { useCallback, useState } from 'react';
import { messageParams } from '../../messageEvents';

/** Follows the messages only while the phone is online. */
function useCopyWhileConnected(messages: InboxMessage[]) {
  const isConnected = useIsConnected();
  const [copy, setCopy] = useState<InboxMessage[]>([]);
  if (isConnected && copy !== messages) setCopy(messages);
  return copy;
}

/** The messages on screen: fetched at every focus, less those that were swiped away. */
export function useInboxList() {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const { showSnackbar, hideSnackbar } = useSnackbar();
  const { messages, inboxMessagesRetentionDays, isFetching, isRefreshing, fetchMessages, refreshMessages } =
    useInbox();
  const [, { mutateAsync: sendDelete }] = useMetaInboxDeleteMessagesMutation();
  const copy = useCopyWhileConnected(messages);
  const [removedKeys, setRemovedKeys] = useState<string[]>([]);
  const [hasFetched, setHasFetched] = useState(false);

  useFocusEffect(
    useCallback(() => {
      void fetchMessages().then(() => setHasFetched(true));
      return hideSnackbar;
    }, [fetchMessages, hideSnackbar]),
  );

  function refresh() {
    void refreshMessages();
    logTap('inboxRefresh');
  }

  function deleteMessage(message: InboxMessage) {
    const key = messageKey(message);
    logTap('inboxDeleteMessage', messageParams(message));
    setRemovedKeys((keys) => [...keys, key]);
    sendDelete({ query: { ids: message.id } }).then(
      () => showSnackbar({ message: t('inbox_banner_delete_message_title') }),
      () => {
        setRemovedKeys((keys) => keys.filter((removed) => removed !== key));
        showSnackbar({ type: 'error', message: t('inbox_list_message_delete_all_messages_error') });
      },
    );
  }

  return {
    messages: copy.filter((message) => !removedKeys.includes(messageKey(message))),
    retentionDays: inboxMessagesRetentionDays,
    isLoading: !hasFetched || (isFetching && !isRefreshing),
    isRefreshing,
    fetchMessages,
    refresh,
    deleteMessage,
  };
}

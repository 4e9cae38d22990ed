/*
 * Wraps the shared inbox data for a list: it starts the fetches, hides deleted messages and
 * derives the loading flag. A deletion shows at once, because its key is filtered out of whatever
 * the queries return, and is undone when the request fails. Snackbars report the outcome.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useOnLoginChange } from '@tarvo/core/auth/useOnLoginChange';
import { useMetaInboxDeleteMessagesMutation } from '@tarvo/core/domains/content/queries/inbox';
import type { InboxMessageCategoryType } from '@tarvo/core/domains/inbox/categories';
import { type InboxMessage, messageKey } from '@tarvo/core/domains/inbox/inboxMessage';
import { useInbox } from '@tarvo/core/domains/inbox/useInbox';
import type { Question } from '@tarvo/core/http/question';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';
import { useCallback, useState } from 'react';
import { messageParams } from '../../messageEvents';

/** The messages on screen: fetched at every focus, less those that were swiped away. */
export function useInboxList() {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const { showSnackbar, hideSnackbar } = useSnackbar();
  const {
    messages,
    inboxQuery,
    announcementQuery,
    inboxMessagesRetentionDays,
    isFetching,
    isRefreshing,
    fetchMessages,
    refreshMessages,
  } = useInbox();
  const [, { mutateAsync: sendDelete }] = useMetaInboxDeleteMessagesMutation();
  // Keys stay here after a successful delete, so the message remains hidden even if the query data
  // still holds it.
  const [removedKeys, setRemovedKeys] = useState<string[]>([]);
  const [hasFetched, setHasFetched] = useState(false);

  // The callback has to keep its identity between renders, or the effect would run again and fetch
  // each time.
  useFocusEffect(
    useCallback(() => {
      void fetchMessages().then(() => setHasFetched(true));
      // Runs as the cleanup on blur, so that a snackbar does not stay behind on another screen.
      return hideSnackbar;
    }, [fetchMessages, hideSnackbar]),
  );

  useOnLoginChange(() => void fetchMessages());

  function refresh() {
    void refreshMessages();
    logTap('inboxRefresh');
  }

  function deleteMessage(message: InboxMessage) {
    const key = messageKey(message);
    logTap('inboxDeleteMessage', messageParams(message));
    // Deletions may overlap and finish in any order, so each updates the latest list and touches
    // only its own key.
    setRemovedKeys((keys) => [...keys, key]);
    sendDelete({ query: { ids: message.id } }).then(
      () => showSnackbar({ message: t('inbox_banner_delete_message_title') }),
      () => {
        setRemovedKeys((keys) => keys.filter((removed) => removed !== key));
        showSnackbar({ type: 'error', message: t('inbox_list_message_delete_all_messages_error') });
        // It may be gone all the same, when only the answer was lost.
        void fetchMessages();
      },
    );
  }

  // The loading flag looks at the unfiltered messages, so swiping away the last one does not bring
  // the loading state back while the query data still holds it. A pull to refresh does not count
  // as loading once the first fetch is done.
  return {
    messages: messages.filter((message) => !removedKeys.includes(messageKey(message))),
    retentionDays: inboxMessagesRetentionDays,
    /** What the list of a category depends on. */
    questionsOf(category: InboxMessageCategoryType): Question[] {
      if (category === 'all') return [inboxQuery, announcementQuery];
      return [category === 'importantNotices' ? announcementQuery : inboxQuery];
    },
    isLoading: messages.length === 0 && (!hasFetched || (isFetching && !isRefreshing)),
    isRefreshing,
    fetchMessages,
    refresh,
    deleteMessage,
  };
}

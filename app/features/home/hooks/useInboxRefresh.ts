/*
 * Ties the inbox to the focus of the screen: gaining it starts the polling and refreshes the
 * messages, losing it stops the polling.
 */
import { useOnLoginChange } from '@tarvo/core/auth/useOnLoginChange';
import { useOnFocusChange } from '@tarvo/core/navigation/useOnFocusChange';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import type { HomeInbox } from './useHomeScreenInbox';

/** Keeps the messages fresh for as long as the screen has focus. */
export function useInboxRefresh({
  refreshMessages,
  startPollingAnnouncements,
  stopPollingAnnouncements,
}: HomeInbox) {
  const navigation = useTypedNavigation();

  useOnFocusChange({
    onFocus() {
      startPollingAnnouncements();
      void refreshMessages();
    },
    onBlur: stopPollingAnnouncements,
  });
  useOnLoginChange(() => {
    // A login change in the background fetches nothing, as the next focus refreshes anyway.
    if (navigation.isFocused()) void refreshMessages();
  });
}

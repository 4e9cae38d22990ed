import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useOnForeground } from '../../../device/useAppState';
import { useOnFocusChange } from '../../../navigation/useOnFocusChange';
import type { ChatbotSessionState } from '../session/useChatbotSession';
import { prepareConversation, resetIfExpired } from './lifecycle';
import type { Room } from './room';
import { endWaitsAtClosing } from './waits';

interface Link {
  isConnected: boolean;
  reconnectIfNeeded(): void;
}

/** Begins a conversation when there is none or it has expired, and reconnects when the user comes back. */
export function useConversationUpkeep(room: Room, session: ChatbotSessionState, link: Link) {
  const { isChatbotSessionReady: isReady } = session;
  const isFocused = useIsFocused();
  const prepare = useEffectEvent(() => isReady && prepareConversation(room));

  useEffect(() => () => endWaitsAtClosing(room), [room]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another scope is a reason to look again
  useEffect(() => {
    prepare();
  }, [room]);

  // A greeting whose answer was lost with the connection is due again.
  useEffect(() => {
    if (!link.isConnected) prepare();
  }, [link.isConnected]);

  useOnFocusChange({
    onFocus() {
      if (isReady) prepareConversation(room);
      link.reconnectIfNeeded();
    },
  });

  useOnForeground(() => {
    // A new conversation brings a new user id, which connects by itself.
    if (isFocused && !(isReady && resetIfExpired(room))) link.reconnectIfNeeded();
  });
}

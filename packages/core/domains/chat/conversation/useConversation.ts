import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIsConnected } from '../../../device/useIsConnected';
import { REQUEST_TIMEOUT_MS } from '../../../http/openApiClient';
import { useLanguage } from '../../../language/useLanguage';
import { CONFIG_IDS } from '../../content/ids/configs';
import { useMetaContentfulConfigQuery } from '../../content/queries/configs';
import type { BotQuickReply } from '../protocol/botMessage';
import { CHATBOT_ERROR_CODES } from '../protocol/errors';
import { useChatbotSession } from '../session/useChatbotSession';
import { useChatbotSocket } from '../socket/useChatbotSocket';
import { handleBotMessage, handleSocketError, handleStopResult } from './incoming';
import { useInjectParams } from './injectParams';
import { greetIfDue, say, storeRating, type Transmit } from './outgoing';
import { changeRoom, roomOf } from './room';
import { useConversationUpkeep } from './useConversationUpkeep';
import { useLiveChatButtons } from './useLiveChatButtons';
import { awaitLiveChatStep, endEveryWait, isAnswerAwaited, requestStop } from './waits';

function useWelcomeText() {
  const [config] = useMetaContentfulConfigQuery(CONFIG_IDS.CHATBOT_WELCOME_MESSAGE);
  return config?.json?.useContentfulMessage ? config.json.welcomeMessage : undefined;
}

interface Press {
  payload: string;
  shownText: string;
  /** Of the row above the input. */
  isQuickReply?: boolean;
}

interface ConversationOptions {
  isUnderMaintenance: boolean;
  /** A message of the user's has gone out. One that had to wait for the connection is named. */
  onSent?(lateText?: string): void;
}

/** The logic of an open chat room. */
export function useConversation({ isUnderMaintenance, onSent }: ConversationOptions) {
  const session = useChatbotSession();
  const { storageScope, chatSession, isAwaitingBotResponse } = session;
  const room = roomOf(storageScope);
  const { activeRequestId, isStopRequested, pendingGreetingUserId, terms } = useAtomValue(room.stateAtom);
  const language = useLanguage();
  const welcomeText = useWelcomeText();
  const injectParams = useInjectParams(session.profileId);
  const isOnline = useIsConnected() === true;
  /** Pressed while the socket was down, as after an idle hour. It goes out if the next attempt connects. */
  const [unsent, setUnsent] = useState<Press>();
  if (unsent && !isOnline) setUnsent(undefined);

  const socket = useChatbotSocket({
    userId: chatSession.userId,
    enabled: session.isChatbotSessionReady && !isUnderMaintenance,
    lastReceivedBotMessageAt: chatSession.lastReceivedAt,
    onBotMessage: (payload) => handleBotMessage(room, payload, welcomeText),
    onStopGenerationResult: (result) => handleStopResult(room, result),
    onError(error) {
      handleSocketError(room, error);
      setUnsent(undefined);
    },
    onReconnect: () => endEveryWait(room),
  });
  const isLive = isOnline && socket.isConnected && !isUnderMaintenance;
  // Nothing but the user's next step ends an idle time-out, so the buttons have to take it.
  const hasIdledOut =
    !socket.isConnecting && socket.lastError?.code === CHATBOT_ERROR_CODES.SESSION_IDLE_TIMEOUT;
  const isReachable = isLive || (isOnline && !isUnderMaintenance && hasIdledOut);
  const canSend = isReachable && !isAwaitingBotResponse && !session.isAwaitingLiveChatResponse;
  const transmit: Transmit = (message) =>
    isOnline && socket.sendClientMessage({ message: { ...message, inject_param: injectParams } });

  const hasFailed = socket.lastError?.code === CHATBOT_ERROR_CODES.CONNECT_ERROR;

  // The user can stop the answer to a question, but neither the wait for a greeting nor that for the stop itself.
  const isStuck = isLive && isAwaitingBotResponse && (!activeRequestId || Boolean(isStopRequested));
  const { giveUp } = socket;
  useEffect(() => {
    if (!isStuck) return;
    const timer = setTimeout(giveUp, REQUEST_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isStuck, giveUp]);

  useConversationUpkeep(room, session, socket);
  useLiveChatButtons(session, canSend, isUnderMaintenance);

  const greet = useEffectEvent(() => greetIfDue(room, transmit, language));
  useEffect(() => {
    if (isLive && pendingGreetingUserId) greet();
  }, [isLive, pendingGreetingUserId]);

  useEffect(() => {
    if (isUnderMaintenance) endEveryWait(room);
  }, [isUnderMaintenance, room]);

  function send(press: Press, isLate = false) {
    // The second of two quick presses comes before the first has locked the buttons.
    if (!press.payload.trim() || isAnswerAwaited(room)) return;
    if (!say(room, transmit, press.payload, press.shownText)) {
      setUnsent(isOnline ? press : undefined);
      return socket.reconnectIfNeeded();
    }
    setUnsent(undefined);
    onSent?.(isLate ? press.payload : undefined);
    if (!press.isQuickReply) return;
    awaitLiveChatStep(room, press.payload);
    session.setQuickReplies([]);
  }
  const sendUserMessage = (payload: string, shownText = '') => send({ payload, shownText });

  const sendLate = useEffectEvent(() => {
    setUnsent(undefined);
    if (unsent) send(unsent, true);
  });
  useEffect(() => {
    if (isLive) sendLate();
  }, [isLive]);

  return {
    session,
    terms,
    isLive,
    canSend,
    canType: isOnline && !isUnderMaintenance && !session.isAwaitingLiveChatResponse,
    isStopOffered:
      isLive &&
      isAwaitingBotResponse &&
      !isStopRequested &&
      Boolean(activeRequestId) &&
      !session.isInLiveChat,
    reconnectIfNeeded: socket.reconnectIfNeeded,
    hasFailed,
    /** Whether the platform can be reached. */
    connection: {
      data: (isLive && !hasFailed) || undefined,
      error: socket.lastError,
      isLoading: !isLive,
      refetch: socket.reconnectIfNeeded,
    },
    sendUserMessage,
    stopGenerating: () => requestStop(room, socket.stopGeneration),
    storeRating: (position: number, stars: number) => storeRating(room, position, stars),
    sendQuickReply: ({ payload, title }: BotQuickReply) =>
      send({ payload, shownText: title, isQuickReply: true }),
    answerTerms(position: number) {
      const { payload = '', title } = terms?.quickReplies?.[position] ?? {};
      if (payload.trim()) sendUserMessage(payload, title);
      else changeRoom(room, { terms: undefined });
    },
    /** For terms that cannot be answered: the hand-over cannot go on. */
    dismissTerms() {
      changeRoom(room, { terms: undefined });
      endEveryWait(room);
      socket.reconnectIfNeeded();
    },
  };
}

export type Conversation = ReturnType<typeof useConversation>;

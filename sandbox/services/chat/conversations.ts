import { randomBytes, randomUUID } from 'node:crypto';
import type { LanguageCode } from '@tarvo/api/records';
import { settings } from '@tarvo/settings';
import type { Socket } from 'socket.io';
import { z } from 'zod';
import { now } from '../../frame/clock';
import { defineState } from '../../frame/state';

export const Switches = z.strictObject({
  isRefusing: z.boolean().default(false),
  /** Each connection is accepted, and closed at once. */
  isHangingUp: z.boolean().default(false),
  isAgentFree: z.boolean().default(true),
  /** The pause before each chunk of the long answer. Other answers take a third of it. */
  chunkMs: z.number().default(1500),
});

interface SentMessage {
  timestamp: number;
  details: { request_id: string; conversation_id: string; trace_id: string; traceparent: string };
  message: unknown;
}

export interface Conversation {
  id: string;
  userId: string;
  language: LanguageCode;
  stage: 'bot' | 'terms' | 'agent';
  sent: SentMessage[];
  /** The timer of each answer under way, by request id. */
  running: Map<string, NodeJS.Timeout>;
}

export const chat = defineState(() => {
  const log: Record<'handshakes' | 'messages' | 'surveys', unknown[]> = {
    handshakes: [],
    messages: [],
    surveys: [],
  };
  return { switches: Switches.parse({}), conversations: new Map<string, Conversation>(), log };
});

export const clients = new Set<Socket>();

export function conversationOf(userId: string) {
  const { conversations } = chat();
  const conversation: Conversation = conversations.get(userId) ?? {
    id: randomUUID(),
    userId,
    language: 'en',
    stage: 'bot',
    sent: [],
    running: new Map(),
  };
  conversations.set(userId, conversation);
  return conversation;
}

/** No two messages share a timestamp, so a client's `since` tells exactly what it has missed. */
export function say(conversation: Conversation, requestId: string, message: unknown) {
  const traceId = randomBytes(16).toString('hex');
  const payload = {
    timestamp: Math.max(now(), (conversation.sent.at(-1)?.timestamp ?? 0) + 1),
    chatbot_id: settings.chatbot.botId,
    hash_message_id: randomUUID(),
    details: {
      request_id: requestId,
      conversation_id: conversation.id,
      trace_id: traceId,
      traceparent: `00-${traceId}-${traceId.slice(0, 16)}-01`,
    },
    message,
  };
  conversation.sent.push(payload);
  for (const client of clients)
    if (client.rooms.has(conversation.userId)) client.emit('bot_message', payload);
}

/** Says the messages one after another, until they run out or the answer is stopped. */
export function sayInTurn(
  conversation: Conversation,
  requestId: string,
  messages: unknown[],
  pauseMs: number,
) {
  const [next, ...rest] = messages;
  if (!next) return void conversation.running.delete(requestId);
  const timer = setTimeout(() => {
    say(conversation, requestId, next);
    sayInTurn(conversation, requestId, rest, pauseMs);
  }, pauseMs);
  conversation.running.set(requestId, timer);
}

export function stopAnswer({ running, sent }: Conversation, requestId: string) {
  clearTimeout(running.get(requestId));
  if (running.delete(requestId)) return 'cancelled';
  return sent.some(({ details }) => details.request_id === requestId) ? 'done' : 'not_found';
}

export const missedSince = ({ sent }: Conversation, since: number) =>
  sent.filter(({ timestamp }) => timestamp > since);

/*
 * Shapes what the app sends to the chatbot platform and reads its reply to a stop request. A
 * payload is wrapped by withEnvelope when it is about to be sent, while the live-chat payloads and
 * the greetings are fixed texts, chosen by comparison or by language.
 */
import { settings } from '@tarvo/settings';
import { type Read, record, text } from './lenient';

export interface InjectParam {
  key: 'app_user_id' | 'app_flight_ids' | 'app_has_luggo';
  value: string;
}

export interface ClientMessagePayload {
  message: {
    request_id: string;
    sender: { id: string };
    message: { text: string };
    first_message?: true;
    inject_param: InjectParam[];
  };
}

/**
 * The message is spread last, so a field of its own replaces a default of the same name. The
 * timestamp is taken at the call, so wrap a payload only when it goes out.
 */
export const withEnvelope = ({ message, ...rest }: ClientMessagePayload) => ({
  ...rest,
  message: {
    page_id: settings.chatbot.pageId,
    chatbot_id: settings.chatbot.botId,
    recipient: { id: 'BOT' },
    timestamp: Date.now(),
    surface: 'app',
    ...message,
  },
});

const stopGenerationResult = record({ request_id: text, status: text });

export type StopGenerationResult = Read<typeof stopGenerationResult>;

/**
 * An unreadable reply becomes an empty object, so callers must check the fields and not the
 * result.
 */
export const readStopGenerationResult = (received: unknown): StopGenerationResult =>
  stopGenerationResult(received) ?? {};

export const CHATBOT_ENTER_LIVE_CHAT_PAYLOAD = 'Enter live chat';
export const CHATBOT_EXIT_LIVE_CHAT_PAYLOAD = settings.chatbot.exitLiveChatPayload;

export const isLiveChatControlPayload = (payload: string) =>
  payload === CHATBOT_ENTER_LIVE_CHAT_PAYLOAD || payload === CHATBOT_EXIT_LIVE_CHAT_PAYLOAD;

const GREETINGS = new Map([
  ['en', 'set_lang_english'],
  ['zh-Hans', 'set_lang_cn_chinese'],
]);

/**
 * Only an exact tag matches: 'zh-Hans' gives 'set_lang_cn_chinese', while 'zh-Hant' falls through
 * to the default.
 */
export const generateFirstMessageText = (language: string) =>
  GREETINGS.get(language) ?? 'set_lang_vl_chinese';

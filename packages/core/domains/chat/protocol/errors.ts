/*
 * Names the chat's error codes, reads an error that arrives from the platform and writes it to the
 * debug log. Reading is lenient: each field may be missing, and an unreadable error becomes an
 * empty object. Errors raised by the app itself have the same shape and take the same way into the
 * log.
 */
import { debugLogger } from '../../../logging/debugLogger';
import { type Read, record, text } from './lenient';

const debug = debugLogger('tarvo:app:hooks:useChatbotSocket');

export const CHATBOT_ERROR_CODES = {
  CLIENT_NOT_FOUND: 'CLIENT_NOT_FOUND',
  RATE_LIMIT_EXCEEDED: 'RATE_LIMIT_EXCEEDED',
  MESSAGE_SEND_FAILED: 'MESSAGE_SEND_FAILED',
  INVALID_MESSAGE: 'INVALID_MESSAGE',
  NETWORK_TIMEOUT: 'NETWORK_TIMEOUT',
  RESPONSE_TIMEOUT: 'RESPONSE_TIMEOUT',
  SESSION_IDLE_TIMEOUT: 'SESSION_IDLE_TIMEOUT',
  /** Ours: the platform never sends it. */
  CONNECT_ERROR: 'CONNECT_ERROR',
} as const;

/**
 * The key type admits undefined because a received error may lack its code; the lookup then finds
 * nothing.
 */
const LOG_TEXTS = new Map<string | undefined, string>([
  [CHATBOT_ERROR_CODES.CLIENT_NOT_FOUND, 'Client configuration not found; socket will disconnect.'],
  [CHATBOT_ERROR_CODES.RATE_LIMIT_EXCEEDED, 'Rate limit exceeded.'],
  [CHATBOT_ERROR_CODES.MESSAGE_SEND_FAILED, 'Message send failed.'],
  [CHATBOT_ERROR_CODES.INVALID_MESSAGE, 'Invalid message payload.'],
  [CHATBOT_ERROR_CODES.NETWORK_TIMEOUT, 'Network timeout.'],
  [CHATBOT_ERROR_CODES.RESPONSE_TIMEOUT, 'Response timeout.'],
  [CHATBOT_ERROR_CODES.SESSION_IDLE_TIMEOUT, 'Session idle timeout.'],
  [CHATBOT_ERROR_CODES.CONNECT_ERROR, 'Connection error.'],
]);

const chatbotError = record({ code: text, message: text });

export type ChatbotError = Read<typeof chatbotError>;

export const readChatbotError = (received: unknown): ChatbotError => chatbotError(received) ?? {};

/**
 * A code without a text is logged as it came, so 'X1' gives 'Error: X1'. The causes follow as
 * extra arguments, beyond the two placeholders.
 */
export function logChatbotError({ code, message }: ChatbotError, ...causes: Error[]) {
  debug('%s %s', LOG_TEXTS.get(code) ?? `Error: ${code}`, message, ...causes);
}

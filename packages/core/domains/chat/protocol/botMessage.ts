/*
 * Reads what the bot sends into typed payloads. Small readers for buttons, text and attachments
 * are nested into one for the whole message, and the exported types are derived from the readers,
 * so a changed field changes its type too.
 */
import { address, listOf, number, type Read, record, string, text } from './lenient';
import { llmItems } from './llmItems';

export const BotMessageAction = {
  DOC_SEARCH_WAIT: 'docSearchWait',
  SURVEY_LIVECHAT: 'survey:livechat',
  SURVEY_LIVECHAT_END: 'survey:livechat:end',
  SURVEY_IDLE: 'survey:idle',
  SURVEY_IDLE_END: 'survey:idle:end',
  LIVECHAT_TNC: 'livechat:tnc',
  /** A prefix, like the next. */
  LIVECHAT_START: 'livechat:start:',
  LIVECHAT_END: 'livechat:end',
} as const;

const buttonFields = record({ content_type: text, title: text, payload: text });

function templateButton(received: unknown) {
  // The title is required and the payload is not, so a button with only a title is kept.
  const { title, ...rest } = buttonFields(received) ?? {};
  return title ? { title, ...rest } : undefined;
}

function quickReply(received: unknown) {
  const button = templateButton(received);
  // An empty payload keeps the field a string. In useConversation, answering the terms with a
  // blank one only closes them and sends nothing.
  return button && { ...button, payload: button.payload ?? '' };
}

const llmText = record({ response: llmItems, chunk_index: number, chunk_total: number });

const attachment = record({
  type: text,
  payload: record({ template_type: text, text, buttons: listOf(templateButton), url: address }),
});

const botMessagePayload = record({
  timestamp: number,
  chatbot_id: text,
  hash_message_id: text,
  details: record({ request_id: text, conversation_id: text, trace_id: text, traceparent: text }),
  message: record({
    // The three forms are tried in turn: plain string, list of items, then the object that can
    // carry chunk numbers.
    text: (received: unknown) => string(received) ?? llmItems(received) ?? llmText(received),
    quick_replies: listOf(quickReply),
    survey: text,
    attachment: attachment,
    action: text,
  }),
});

export type BotQuickReply = Read<typeof quickReply>;
export type TemplateButton = Read<typeof templateButton>;
export type BotAttachment = Read<typeof attachment>;
export type BotMessageLLMText = Read<typeof llmText>;
export type BotMessagePayload = Read<typeof botMessagePayload>;

/**
 * Unreadable data becomes an empty payload, which maps to no chat items, so callers need no check
 * for undefined.
 */
export const readBotMessage = (received: unknown): BotMessagePayload => botMessagePayload(received) ?? {};

export function llmTextOf({ message }: BotMessagePayload): BotMessageLLMText | undefined {
  // Arrays are objects to typeof, so the list form has to be ruled out by itself. Only the object
  // form has chunk fields; the other two count as complete messages.
  return typeof message?.text === 'object' && !Array.isArray(message.text) ? message.text : undefined;
}

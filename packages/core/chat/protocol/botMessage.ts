/*
 * Describes the bot's messages and turns whatever was received into a typed payload. Damage stays
 * local: a bad optional field is dropped, and a bad list member is left out while its neighbours
 * remain. The types are derived from the schemas, so both change together.
 */
import { z } from 'zod';
import { address, listOf, maybe, number, text } from './lenient';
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

/**
 * Title and payload must be strings here. A reply with the payload 5 is dropped, whereas `text`
 * would have made it "5".
 */
const quickReply = z.object({ content_type: text, title: z.string(), payload: z.string() });
const templateButton = z.object({ title: z.string(), payload: text });
/**
 * Both numbers are required. Without one of them the message's whole `text` counts as missing.
 */
const llmText = z.object({ response: maybe(llmItems), chunk_index: number, chunk_total: number });

const attachment = z.object({
  type: z.string(),
  payload: maybe(
    z.object({ template_type: text, text, buttons: maybe(listOf(templateButton)), url: address }),
  ),
});

const botMessagePayload = z.object({
  timestamp: number,
  chatbot_id: text,
  hash_message_id: text,
  details: maybe(z.object({ request_id: text, conversation_id: text, trace_id: text, traceparent: text })),
  message: maybe(
    z.object({
      text: maybe(z.union([z.string(), llmItems, llmText])),
      quick_replies: maybe(listOf(quickReply)),
      survey: text,
      attachment: maybe(attachment),
      action: text,
    }),
  ),
});

export type BotQuickReply = z.output<typeof quickReply>;
export type TemplateButton = z.output<typeof templateButton>;
export type BotAttachment = z.output<typeof attachment>;
export type BotMessageLLMText = z.output<typeof llmText>;
export type BotMessagePayload = z.output<typeof botMessagePayload>;

/**
 * Never throws. Null or a bare string gives an empty payload, so callers need no separate error
 * case.
 */
export const readBotMessage = (received: unknown): BotMessagePayload =>
  botMessagePayload.safeParse(received).data ?? {};

/**
 * The text may be a string, a list of items or one chunk. Ruling out the first two leaves the
 * chunk.
 */
export function llmTextOf({ message }: BotMessagePayload): BotMessageLLMText | undefined {
  return typeof message?.text === 'object' && !Array.isArray(message.text) ? message.text : undefined;
}

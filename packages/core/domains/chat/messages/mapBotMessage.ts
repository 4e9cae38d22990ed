/*
 * Translates a bot payload that has already been read, and put together if it was chunked, into
 * the flat items of the chat list. The text, survey, attachment and action each contribute items
 * in a fixed order. Response items are first grouped, so that neighbouring cards of one kind share
 * a row, and then mapped one by one. What has no chat form yields an empty list, so one odd part
 * does not cost the others.
 */
import { translate } from '../../../language/engine';
import { debugLogger } from '../../../logging/debugLogger';
import { isHTML } from '../../../text/htmlText';
import {
  type BotAttachment,
  BotMessageAction,
  type BotMessagePayload,
  llmTextOf,
} from '../protocol/botMessage';
import type { LLMItem, LLMObject } from '../protocol/llmItems';
import { type ChatRoomMessage, MessageType } from './chatRoomMessage';

const debug = debugLogger('tarvo:app:screens:ChatRoomScreen:utils');

const PARSING_ERROR = 'Parsing Error. Please try again';
const GROUPABLE_TYPES: unknown[] = [
  MessageType.FLIGHT,
  MessageType.FACILITY,
  MessageType.SHOP,
  MessageType.ART_AND_CULTURE,
];
const DROPPED_ACTIONS: string[] = [
  BotMessageAction.SURVEY_LIVECHAT,
  BotMessageAction.SURVEY_LIVECHAT_END,
  BotMessageAction.SURVEY_IDLE,
  BotMessageAction.SURVEY_IDLE_END,
];

type Details = NonNullable<BotMessagePayload['details']>;
/**
 * Typed as never empty, so the first object can give the kind of the whole row.
 */
type Run = [LLMObject, ...LLMObject[]];

const mapTextMessage = (text: string): ChatRoomMessage => ({
  respondType: isHTML(text) ? MessageType.RICH_TEXT : MessageType.TEXT,
  text,
});

function mapSurveyMessage(surveyQuestion: string | undefined, details: Details): ChatRoomMessage[] {
  const {
    request_id: surveyRequestId,
    conversation_id: conversationId,
    trace_id: traceId,
    traceparent,
  } = details;
  // Without a request id no survey is shown, whether the question came in the message's survey
  // field or as an item of the response.
  if (surveyRequestId)
    return [
      {
        respondType: MessageType.SURVEY,
        surveyQuestion,
        surveyRequestId,
        conversationId,
        traceId,
        traceparent,
      },
    ];
  debug('skip survey prompt: surveyRequestId is empty');
  return [];
}

function groupConsecutiveSameTypeItems(items: LLMItem[]) {
  const groups: (LLMItem | Run)[] = [];
  for (const item of items) {
    // Only the latest group can grow, which keeps the order received: flight, flight, facility,
    // flight gives three rows, not two.
    const last = groups.at(-1);
    if (typeof item === 'string' || !GROUPABLE_TYPES.includes(item.type)) groups.push(item);
    else if (Array.isArray(last) && last[0].type === item.type) last.push(item);
    else groups.push([item]);
  }
  return groups;
}

function mapLLMItemToMessages(item: LLMItem | Run, details: Details): ChatRoomMessage[] {
  if (typeof item === 'string') return [mapTextMessage(item)];
  // A run becomes a single chat item with its objects as elements, and so does a lone card, as a
  // run of one.
  if (Array.isArray(item)) return [{ respondType: item[0].type ?? '', elements: item }];

  switch (item.type) {
    case MessageType.QRCODE:
      return [{ respondType: MessageType.TEXT, text: `[QR Code: ${item.topic ?? ''}]` }];
    case MessageType.TRANSPORTATION:
      return [{ respondType: MessageType.TRANSPORTATION, text: item.text }];
    case MessageType.SURVEY:
      return mapSurveyMessage(item.question, details);
    case MessageType.LOCATION:
      return [{ respondType: MessageType.LOCATION, elements: [item] }];
    default:
      // An unknown kind is logged and left out, while the items around it are still shown.
      debug('Unknown message type %s', item.type);
      return [];
  }
}

const mapLLMResponseToMessages = (items: LLMItem[], details: Details) =>
  groupConsecutiveSameTypeItems(items).flatMap((item) => mapLLMItemToMessages(item, details));

function mapAttachment({ type, payload }: BotAttachment): ChatRoomMessage[] {
  if (!type) return [];
  // Outside templates the attachment's own type becomes the item's kind, as with an image. Of the
  // templates, only those with buttons are mapped.
  if (type !== 'template') return [{ respondType: type, uri: payload?.url }];
  if (payload?.template_type !== 'button') return [];
  return [{ respondType: MessageType.BUTTON, text: payload.text, elements: payload.buttons }];
}

function mapToItems(payload: BotMessagePayload): ChatRoomMessage[] {
  // The text comes as a string, a list of items or an object with a response. The string goes into
  // the opening and the list is mapped as it is; for both of these the response here is empty.
  const { message: { text, survey, attachment, action } = {}, details = {} } = payload;
  const response = llmTextOf(payload)?.response ?? [];
  const opening = [
    ...(typeof text === 'string' && text ? [mapTextMessage(text)] : []),
    ...(survey ? mapSurveyMessage(survey, details) : []),
  ];
  // Only the first response item is compared. On a match the rest of the response, the attachment
  // and the action are dropped, and a survey in the opening still comes first.
  if (response[0] === PARSING_ERROR)
    return [...opening, { respondType: MessageType.TEXT, text: translate('chatbot_error_generic') }];

  // The order here is the order in the chat. An action that is not dropped becomes an item whose
  // kind is the action's own text.
  return [
    ...opening,
    ...mapLLMResponseToMessages(Array.isArray(text) ? text : response, details),
    ...(attachment ? mapAttachment(attachment) : []),
    ...(action && !DROPPED_ACTIONS.includes(action) ? [{ respondType: action }] : []),
  ];
}

/** Turns a complete bot message into chat items. */
export const getMappedBotMessage = (payload: BotMessagePayload = {}) => ({
  messages: mapToItems(payload),
  quickReplies: payload.message?.quick_replies ?? [],
});

/*
 * Holds the rules for placing extra rows in the chat list and for showing the bot's avatar. The
 * insert functions find an anchor item and return a list with the new row right after it, leaving
 * the given array unchanged.
 */
import { translate } from '../../../language/engine';
import { type ChatRoomMessage, MessageType } from './chatRoomMessage';

const KINDS_WITHOUT_AVATAR: string[] = [
  MessageType.QUICK_REPLY,
  MessageType.TIP,
  MessageType.AI_STATEMENT,
  MessageType.STOP_GENERATION_TIP,
];
const CARD_ROW_KINDS: string[] = [MessageType.FLIGHT, MessageType.FACILITY];

const isStopTip = (item: ChatRoomMessage) => item.respondType === MessageType.STOP_GENERATION_TIP;

const isLatestChatbotMessageCandidate = (item: ChatRoomMessage) => !item.isUserInput && !isStopTip(item);

/**
 * An index of -1 means that no anchor was found, and the same array comes back without the row.
 * Otherwise index 1 puts the new item at position 2.
 */
const insertAfter = (items: ChatRoomMessage[], index: number, item: ChatRoomMessage) =>
  index < 0 ? items : [...items.slice(0, index + 1), item, ...items.slice(index + 1)];

export function insertAiStatementAfterLatestChatbotMessage(
  items: ChatRoomMessage[],
  text: string,
  fields: Pick<ChatRoomMessage, 'timestamp' | 'style'>,
) {
  const statement = { respondType: MessageType.AI_STATEMENT, text, ...fields };
  return insertAfter(items, items.findLastIndex(isLatestChatbotMessageCandidate), statement);
}

export function insertStopGenerationTipMessage(
  items: ChatRoomMessage[],
  requestId: string,
  timestamp: string,
) {
  // A request gets one tip at most, so a repeated stop result adds nothing.
  if (items.some((item) => isStopTip(item) && item.requestId === requestId)) return items;
  // The anchor is the user's question, so the tip stands right below it even when later items have
  // followed.
  const question = items.findIndex((item) => item.isUserInput && item.requestId === requestId);
  const text = translate('chatbot_stop_generation_tip_text');
  return insertAfter(items, question, {
    respondType: MessageType.STOP_GENERATION_TIP,
    requestId,
    text,
    timestamp,
  });
}

const shouldShowChatbotAvatarRow = (item: ChatRoomMessage) =>
  !item.isUserInput && !KINDS_WITHOUT_AVATAR.includes(item.respondType);

/** A row of cards shares the avatar of the bot's item before it. */
export function hasAvatar(item: ChatRoomMessage, previous?: ChatRoomMessage) {
  // Only the item directly before counts, and by its kind, not by whether it showed an avatar. In
  // text, flight, facility both card rows go without one; after a user's message or a tip a card
  // row has its own.
  const isShared =
    CARD_ROW_KINDS.includes(item.respondType) && previous && shouldShowChatbotAvatarRow(previous);
  return shouldShowChatbotAvatarRow(item) && !isShared;
}

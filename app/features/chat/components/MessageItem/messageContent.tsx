/*
 * Decides how a chat message looks by finding its respondType in a table of drawing functions. The
 * function found gets all the props and hands its component what that needs. Replies and ratings
 * travel back to the chat through the callbacks in those props.
 */
import { type ChatRoomMessage, MessageType } from '@tarvo/core/domains/chat/messages/chatRoomMessage';
import type { ReactElement } from 'react';
import { SpeechBubble } from '../bubbles/SpeechBubble';
import { ChatFeedback } from '../ChatFeedback';
import { FacilityCardList, FlightCardList } from '../cards/cardLists';
import { WelcomeQuickReplies } from '../WelcomeQuickReplies';
import { ButtonMessage, ImageMessage } from './attachments';
import { AiStatement, StopGenerationTip, Tip } from './notes';

export interface MessageActions {
  /** The chatbot's id for the user. */
  userId: string;
  onSendMessage(payload: string, shownText?: string): void;
  /**
   * The survey reports only a rating; the index is added here so that the chat knows which message
   * was rated.
   */
  onSurveyRatingSubmitted(messageIndex: number, rating: number): void;
  setParentScrollEnabled(isEnabled: boolean): void;
}

export interface MessageContentProps extends MessageActions {
  item: ChatRoomMessage;
  messageIndex: number;
  shouldShowChatbotAvatar: boolean;
}

/**
 * These are called as plain functions, so a drawing must not use hooks itself: they would run in
 * the calling component and vary with the message's kind. Null means there is nothing to draw, as
 * for an image without a uri or a flight message without elements.
 */
type Draw = (props: MessageContentProps) => ReactElement | null;

/**
 * One drawing serves three kinds, because the bubble itself tells rich text from the others.
 */
const speech: Draw = ({ item }) => <SpeechBubble item={item} />;

// A Map, because the platform chooses the kind: an action named "constructor" must find nothing.
const DRAWINGS = new Map<string, Draw>([
  [MessageType.TEXT, speech],
  [MessageType.RICH_TEXT, speech],
  [MessageType.TRANSPORTATION, speech],
  [MessageType.IMAGE, ({ item }) => (item.uri ? <ImageMessage uri={item.uri} /> : null)],
  [MessageType.FLIGHT, (props) => (props.item.elements?.length ? <FlightCardList {...props} /> : null)],
  [MessageType.FACILITY, (props) => (props.item.elements?.length ? <FacilityCardList {...props} /> : null)],
  [
    MessageType.BUTTON,
    ({ item, onSendMessage }) => <ButtonMessage item={item} onSendMessage={onSendMessage} />,
  ],
  [
    MessageType.QUICK_REPLY,
    ({ item, onSendMessage }) => (
      <WelcomeQuickReplies cards={item.elements ?? []} onSendMessage={onSendMessage} />
    ),
  ],
  [
    MessageType.SURVEY,
    ({ item, userId, messageIndex, onSurveyRatingSubmitted }) => (
      <ChatFeedback
        {...item}
        userId={userId}
        initialRating={item.surveyRating}
        onSurveySubmitted={(rating) => onSurveyRatingSubmitted(messageIndex, rating)}
      />
    ),
  ],
  [MessageType.TIP, ({ item }) => <Tip {...item} />],
  [MessageType.AI_STATEMENT, ({ item }) => <AiStatement {...item} />],
  [MessageType.STOP_GENERATION_TIP, ({ item }) => <StopGenerationTip {...item} />],
]);

/** Null for a kind that has no drawing. */
export const messageContent: Draw = (props) => DRAWINGS.get(props.item.respondType)?.(props) ?? null;

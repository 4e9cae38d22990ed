import type { ChatbotCard } from '@tarvo/api/records';
import type { ViewStyle } from 'react-native';
import type { TemplateButton } from '../protocol/botMessage';
import type { LLMObject } from '../protocol/llmItems';

export const MessageType = {
  TIP: 'tip',
  TEXT: 'text',
  RICH_TEXT: 'rich_text',
  IMAGE: 'image',
  VIDEO: 'video',
  AUDIO: 'audio',
  FILE: 'file',
  FLIGHT: 'flight',
  BUTTON: 'button',
  QRCODE: 'qrcode',
  SHOP: 'shop',
  LOCATION: 'location',
  FACILITY: 'facility',
  ART_AND_CULTURE: 'art',
  TRANSPORTATION: 'transportation',
  SURVEY: 'survey',
  QUICK_REPLY: 'quick_reply',
  AI_STATEMENT: 'ai_statement',
  STOP_GENERATION_TIP: 'stop_generation_tip',
} as const;

/** A flight, a place, a button or a welcome card: the item's kind says which fields are filled. */
export type ChatElement = LLMObject & Partial<TemplateButton & ChatbotCard>;

export interface ChatRoomMessage {
  /** A `MessageType`, an attachment's type, or the text of an action. */
  respondType: string;
  text?: string;
  /** The day on which it was added, at the airport: "YYYY-MM-DD". */
  timestamp?: string;
  isUserInput?: boolean;
  /** On a user's message that the bot is to answer, and on its stop tip. */
  requestId?: string;
  isLiveChat?: boolean;
  elements?: ChatElement[];
  uri?: string;
  surveyQuestion?: string;
  surveyRequestId?: string;
  conversationId?: string;
  traceId?: string;
  traceparent?: string;
  surveyRating?: number;
  style?: ViewStyle;
}

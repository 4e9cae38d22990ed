/*
 * Sorts inbox messages into the categories behind the chips. One table says which message types a
 * category takes, which texts it uses and whether it can be emptied, and both functions at the end
 * read from it. A list is built type by type and then sorted by time, and the chips are counted
 * from those same lists.
 */
import type { TranslationKey } from '@tarvo/i18n/keys';
import { type InboxMessage, InboxMessageType } from './inboxMessage';

/** In the order of the chips. */
export const INBOX_CATEGORIES = [
  'all',
  'importantNotices',
  'flights',
  'baggageArrivalNotices',
  'trafficConditions',
  'promotions',
  'airportExpress',
  'others',
] as const;

/**
 * Derived from the array, so a name added there does not compile until `CATEGORIES` has an entry
 * for it.
 */
export type InboxMessageCategoryType = (typeof INBOX_CATEGORIES)[number];

interface Category {
  /** Messages of the same moment are listed in this order. */
  types: InboxMessageType[];
  /**
   * Keeps the chip in place even when the category holds no message.
   */
  isAlwaysShown?: boolean;
  title: TranslationKey;
  /** What the manage sheets call its messages. */
  words: TranslationKey;
  /** Absent where nothing can be deleted. */
  deletion?: Record<'button' | 'confirmation' | 'success', TranslationKey>;
}

/**
 * Shared by the categories that hold one kind of content. 'all' has its own wording, and the
 * notices have no deletion at all.
 */
const CATEGORY_DELETION: Category['deletion'] = {
  button: 'inbox_list_popup_manage_delete_all_in_category',
  confirmation: 'inbox_list_popup_delete_all_in_category_title',
  success: 'inbox_list_message_delete_all_messages_in_category_success',
};

/**
 * 'all' takes the types in the order in which `InboxMessageType` declares them. Because the sort
 * by time is stable, that order settles ties: a flight message comes before a traffic message of
 * the same moment. 'ungrouped' is listed under no other category, so those messages appear only
 * under 'all'.
 */
export const CATEGORIES: Record<InboxMessageCategoryType, Category> = {
  all: {
    types: Object.values(InboxMessageType),
    isAlwaysShown: true,
    title: 'inbox_list_category_all',
    words: 'inbox_list_category_all_messages',
    deletion: {
      button: 'inbox_list_popup_manage_delete_all',
      confirmation: 'inbox_list_popup_delete_all_title',
      success: 'inbox_list_message_delete_all_messages_success',
    },
  },
  importantNotices: {
    types: ['announcement'],
    isAlwaysShown: true,
    title: 'inbox_list_category_important_notice',
    words: 'inbox_list_category_important_notice_messages',
  },
  flights: {
    types: ['flight'],
    title: 'inbox_list_category_flight',
    words: 'inbox_list_category_flight_messages',
    deletion: CATEGORY_DELETION,
  },
  baggageArrivalNotices: {
    types: ['luggo', 'feedback', 'luggoPro'],
    title: 'inbox_list_category_baggage',
    words: 'inbox_list_category_baggage_messages',
    deletion: CATEGORY_DELETION,
  },
  trafficConditions: {
    types: ['traffic'],
    title: 'inbox_list_category_traffic',
    words: 'inbox_list_category_traffic_messages',
    deletion: CATEGORY_DELETION,
  },
  promotions: {
    types: ['promotion'],
    title: 'inbox_list_category_promotion',
    words: 'inbox_list_category_promotion_messages',
    deletion: CATEGORY_DELETION,
  },
  airportExpress: {
    types: ['airportExpress'],
    title: 'inbox_list_category_airport_express',
    words: 'inbox_list_category_airport_express_messages',
    deletion: CATEGORY_DELETION,
  },
  others: {
    types: ['personal', 'insurance'],
    title: 'inbox_list_category_other',
    words: 'inbox_list_category_other_messages',
    deletion: CATEGORY_DELETION,
  },
};

/** Newest first. A message of an unknown type is listed as an ungrouped one, or it could never be read. */
export const messagesInCategory = (messages: InboxMessage[], category: InboxMessageCategoryType) =>
  CATEGORIES[category].types
    .flatMap((type) => messages.filter((message) => (message.type ?? InboxMessageType.Ungrouped) === type))
    .sort((a, b) => b.deliveryTimestamp - a.deliveryTimestamp);

/** The categories that get a chip. */
export const categoryChips = (messages: InboxMessage[]) =>
  INBOX_CATEGORIES.flatMap((category) => {
    // Each category filters the full list for itself, so a message is counted more than once: one
    // unread flight message adds 1 to 'all' and 1 to 'flights'.
    const held = messagesInCategory(messages, category);
    const unread = held.filter(({ read }) => !read).length;
    // The empty array makes flatMap leave the category out. With a single flight message that has
    // been read, the chips are 'all', 'importantNotices' and 'flights', each with 0 unread.
    return CATEGORIES[category].isAlwaysShown || held.length > 0 ? [{ category, unread }] : [];
  });

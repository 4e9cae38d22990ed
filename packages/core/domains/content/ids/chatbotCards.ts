/**
 * Holds the section's id, which `as const` types as that exact text.
 */
export const CHATBOT_CARDS_SECTION_IDS = { WELCOME_QUICK_REPLIES: 'Chatbot Welcome Quick Replies' } as const;

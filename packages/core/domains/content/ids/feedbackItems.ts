/**
 * Holds the ids of two feedback items, typed as exact texts.
 */
export const FEEDBACK_ITEM_IDS = {
  GENERAL: 'generalFeedbackConfig',
  SPECIAL: 'specialFeedbackConfig',
} as const;

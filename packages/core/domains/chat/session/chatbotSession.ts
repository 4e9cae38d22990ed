import { DAY_MS } from '../../../dates/units';

const LIFETIME_MS = DAY_MS;

export interface ChatbotSession {
  userId: string | null;
  /** The moment of the user's first message. */
  sessionStartedAt: number | null;
  /** The platform's time of its newest message. */
  lastReceivedAt: number | null;
}

export const NO_SESSION: ChatbotSession = { userId: null, sessionStartedAt: null, lastReceivedAt: null };

/** With an agent the time counts from the newest message, so that it never ends in the middle of a talk. */
export function isChatSessionExpired(
  { sessionStartedAt, lastReceivedAt }: ChatbotSession,
  isWithAgent: boolean,
) {
  if (typeof sessionStartedAt !== 'number') return false;
  const countedFrom = isWithAgent ? Math.max(sessionStartedAt, lastReceivedAt ?? 0) : sessionStartedAt;
  return Date.now() - countedFrom > LIFETIME_MS;
}

export const isPositiveNumber = (value: unknown): value is number => typeof value === 'number' && value > 0;

/** The guest and each member have a conversation of their own. */
export const getChatbotStorageScope = (profileId?: string | null) =>
  profileId ? `user:${encodeURIComponent(profileId)}` : 'guest';

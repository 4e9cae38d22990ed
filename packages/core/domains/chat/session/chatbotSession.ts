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

export const isChatSessionExpired = ({ sessionStartedAt }: ChatbotSession) =>
  typeof sessionStartedAt === 'number' && Date.now() - sessionStartedAt > LIFETIME_MS;

export const isPositiveNumber = (value: unknown): value is number => typeof value === 'number' && value > 0;

/** The guest and each member have a conversation of their own. */
export const getChatbotStorageScope = (profileId?: string | null) =>
  profileId ? `user:${encodeURIComponent(profileId)}` : 'guest';

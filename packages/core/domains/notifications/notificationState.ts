/**
 * Holds what the provider knows about push notifications and the pure reducer that changes it.
 * PushSession applies each action to the state current at that moment and stores the result, so
 * actions in quick succession build on one another. State objects are replaced, not mutated, which
 * is how subscribers notice a change.
 */
export interface NotificationState {
  fcmToken: string | null;
  jpushToken: string | null;
  permission: boolean;
  /** The last failure of a set-up. */
  error: Error | null;
  lastMessage: unknown;
  payload: unknown;
  messages: unknown[];
  /** Pushes that are still unread. */
  badgeCount: number;
}

/**
 * Token actions take a string, so a known token can be replaced but not reset to null.
 */
export type NotificationAction =
  | { type: 'SET_FCM_TOKEN' | 'SET_JPUSH_TOKEN'; payload: string }
  | { type: 'SET_PERMISSION'; payload: boolean }
  | { type: 'SET_ERROR'; payload: Error }
  | { type: 'SET_MESSAGE' | 'SET_PAYLOAD' | 'ADD_MESSAGE'; payload: unknown }
  | { type: 'SET_BADGE'; payload: number }
  | { type: 'CLEAR_MESSAGE' | 'CLEAR_ERROR' | 'CLEAR_MESSAGES' | 'INCREMENT_BADGE' | 'CLEAR_BADGE' };

export const INITIAL_NOTIFICATION_STATE: NotificationState = {
  fcmToken: null,
  jpushToken: null,
  permission: false,
  error: null,
  lastMessage: null,
  payload: null,
  messages: [],
  badgeCount: 0,
};

export function notificationReducer(state: NotificationState, action: NotificationAction): NotificationState {
  switch (action.type) {
    case 'SET_FCM_TOKEN':
      return { ...state, fcmToken: action.payload };
    case 'SET_JPUSH_TOKEN':
      return { ...state, jpushToken: action.payload };
    case 'SET_PERMISSION':
      return { ...state, permission: action.payload };
    case 'SET_ERROR':
      return { ...state, error: action.payload };
    case 'CLEAR_ERROR':
      return { ...state, error: null };
    case 'SET_MESSAGE':
      return { ...state, lastMessage: action.payload };
    case 'CLEAR_MESSAGE':
      return { ...state, lastMessage: null };
    case 'SET_PAYLOAD':
      return { ...state, payload: action.payload };
    case 'ADD_MESSAGE':
      // A new array for each message; the list grows until CLEAR_MESSAGES.
      return { ...state, messages: [...state.messages, action.payload] };
    case 'CLEAR_MESSAGES':
      return { ...state, messages: [] };
    case 'INCREMENT_BADGE':
      // Changes only the count kept here; the number on the icon is set separately, through
      // setSystemBadge.
      return { ...state, badgeCount: state.badgeCount + 1 };
    case 'SET_BADGE':
      // Taken as given: a caller that subtracts must stop at 0 itself.
      return { ...state, badgeCount: action.payload };
    case 'CLEAR_BADGE':
      return { ...state, badgeCount: 0 };
    default:
      // The same object comes back, so subscribers see no change.
      return state;
  }
}

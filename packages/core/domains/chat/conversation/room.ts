import { memoize } from 'es-toolkit';
import { atom, type PrimitiveAtom } from 'jotai';
import { getQvxToday } from '../../../dates/homeTexts';
import { globalStore } from '../../../storage/globalStore';
import type { ChatRoomMessage } from '../messages/chatRoomMessage';
import type { BotMessageChunkBuffer } from '../messages/chunks';
import type { BotQuickReply } from '../protocol/botMessage';
import { chatMessagesAtomFamily, isInLiveChatAtomFamily } from '../session/chatAtoms';

export interface RoomState {
  activeRequestId?: string;
  isStopRequested?: boolean;
  /** The user whom the bot is to greet once the socket is connected. */
  pendingGreetingUserId?: string;
  isGreetingAnswerPending?: boolean;
  /** The requests for a greeting whose answers have not come. */
  greetingRequestIds?: string[];
  /** Set during the live-chat terms step. The terms themselves come in a later message. */
  terms?: { richContent?: string; quickReplies?: BotQuickReply[] };
  /** An agent has joined since the app started. */
  hasAgentJoined?: boolean;
}

/** What a conversation holds until the app ends. The rest of it is in its scope's atoms. */
export interface Room {
  scope: string;
  chunks: BotMessageChunkBuffer;
  stateAtom: PrimitiveAtom<RoomState>;
}

/** The same room at every opening: the platform may still finish what it began before the last closing. */
export const roomOf = memoize(
  (scope: string): Room => ({ scope, chunks: new Map(), stateAtom: atom<RoomState>({}) }),
);

export const stateOf = (room: Room) => globalStore.get(room.stateAtom);

export const changeRoom = (room: Room, change: RoomState) =>
  globalStore.set(room.stateAtom, (state) => ({ ...state, ...change }));

export function appendItems({ scope }: Room, items: ChatRoomMessage[]) {
  const stamp = { timestamp: getQvxToday(), isLiveChat: globalStore.get(isInLiveChatAtomFamily(scope)) };
  globalStore.set(chatMessagesAtomFamily(scope), (stored) => [
    ...stored,
    ...items.map((item) => ({ ...item, ...stamp })),
  ]);
}

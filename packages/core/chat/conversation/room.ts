import { atom, type PrimitiveAtom } from 'jotai';
import { getQvxToday } from '../../dates/homeTexts';
import { globalStore } from '../../storage/globalStore';
import type { ChatRoomMessage } from '../messages/chatRoomMessage';
import type { BotMessageChunkBuffer } from '../messages/chunks';
import type { BotQuickReply } from '../protocol/botMessage';
import {
  chatMessagesAtomFamily,
  isAwaitingBotResponseAtomFamily,
  isAwaitingLiveChatResponseAtomFamily,
  isAwaitingLiveChatStartAtomFamily,
  isInLiveChatAtomFamily,
} from '../session/chatAtoms';

export interface RoomState {
  activeRequestId?: string;
  isStopRequested?: boolean;
  /** The user whom the bot is to greet once the socket is connected. */
  pendingGreetingUserId?: string;
  isGreetingAnswerPending?: boolean;
  /** Set during the live-chat terms step. The terms themselves come in a later message. */
  terms?: { richContent?: string; quickReplies?: BotQuickReply[] };
}

/** An open chat room: what it holds is gone when it closes. The rest of a conversation is in its scope's atoms. */
export interface Room {
  scope: string;
  chunks: BotMessageChunkBuffer;
  stateAtom: PrimitiveAtom<RoomState>;
}

export const openRoom = (scope: string): Room => ({
  scope,
  chunks: new Map(),
  stateAtom: atom<RoomState>({}),
});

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

export function endWait(room: Room) {
  changeRoom(room, { activeRequestId: undefined, isStopRequested: false });
  globalStore.set(isAwaitingBotResponseAtomFamily(room.scope), false);
  globalStore.set(isAwaitingLiveChatResponseAtomFamily(room.scope), false);
}

/** Also stops waiting for an agent. */
export function endEveryWait(room: Room) {
  endWait(room);
  globalStore.set(isAwaitingLiveChatStartAtomFamily(room.scope), false);
}

/** A room that is opened during a wait takes up the newest stored question. */
export function resumeWait(room: Room) {
  const { scope } = room;
  const isWaiting = globalStore.get(isAwaitingBotResponseAtomFamily(scope));
  if (!isWaiting || globalStore.get(isInLiveChatAtomFamily(scope)) || stateOf(room).activeRequestId) return;
  const question = globalStore
    .get(chatMessagesAtomFamily(scope))
    .findLast((item) => item.isUserInput && item.requestId);
  changeRoom(room, { activeRequestId: question?.requestId });
}

/*
 * Puts together bot answers that arrive in chunks. A payload that is not chunked passes straight
 * through, and a chunk waits in the caller's buffer until its answer is complete, when the merged
 * message is returned and its entry removed.
 */
import { debugLogger } from '../../../logging/debugLogger';
import { type BotMessagePayload, llmTextOf } from '../protocol/botMessage';

const debug = debugLogger('tarvo:app:screens:ChatRoomScreen:utils');

/** The chunks received so far, by answer and by index. */
export type BotMessageChunkBuffer = Map<string, Map<number, BotMessagePayload>>;

const chunkKeyOf = ({ details, hash_message_id, timestamp, chatbot_id }: BotMessagePayload) =>
  details?.request_id ?? hash_message_id ?? `${timestamp}:${chatbot_id}`;

function mergeChunkedBotPayloads(chunks: BotMessagePayload[]): BotMessagePayload {
  // The chunk with the highest index supplies all fields but the text and the timestamp, which is
  // the latest of any chunk.
  const last = chunks.at(-1);
  return {
    ...last,
    timestamp: chunks.reduce((latest, { timestamp = 0 }) => Math.max(latest, timestamp), 0),
    message: {
      ...last?.message,
      text: { response: chunks.flatMap((chunk) => llmTextOf(chunk)?.response ?? []) },
    },
  };
}

/** Gives the message to show, or null while chunks of it are missing. */
export function accumulateBotMessageChunk(buffer: BotMessageChunkBuffer, payload: BotMessagePayload) {
  const { chunk_total: total = 1, chunk_index: index } = llmTextOf(payload) ?? {};
  if (total <= 1) return payload;
  // Indices count from 1, so a total of 3 admits 1, 2 and 3.
  if (index === undefined || index <= 0 || index > total) {
    debug('Invalid chunk_index %s for chunk_total %s; processing as single message', index, total);
    return payload;
  }

  const key = chunkKeyOf(payload);
  // A repeated index replaces the earlier chunk, so the size counts distinct indices: 2, 1, 2
  // makes two of three.
  const received = (buffer.get(key) ?? new Map<number, BotMessagePayload>()).set(index, payload);
  buffer.set(key, received);
  if (received.size < total) return null;

  const chunks = Array.from({ length: total }, (_, position) => received.get(position + 1));
  // The size can mislead if chunks disagree on the total: index 5 of 5, then 1 of 2, gives two
  // entries but none at position 2.
  if (!chunks.every((chunk) => chunk !== undefined)) return null;
  buffer.delete(key);
  return mergeChunkedBotPayloads(chunks);
}

export const clearBotMessageChunkBuffer = (buffer: BotMessageChunkBuffer) => buffer.clear();

/** The slot of each card, by its id; 0 is the top of the stack. */
export type Positions = Record<string, number>;

export const SLOT_PER_CARD_HEIGHT = 0.35;

export interface Identified {
  credentialInfo?: { credentialId?: string };
}

export type Entry<Document> = Document & { _uniqueId: string; _initialIndex: number };

export const getDocumentStableId = (document: Identified) => document.credentialInfo?.credentialId ?? '';

/** The same for the same documents in any order. */
export const getDocumentsFingerprint = (documents: Identified[]) =>
  documents.map(getDocumentStableId).sort().join('|');

export const entriesOf = <Document extends Identified>(documents: Document[]): Entry<Document>[] =>
  documents.map((document, index) => ({
    ...document,
    _uniqueId: `${getDocumentStableId(document)}-${index}`,
    _initialIndex: index,
  }));

export const positionsOf = (entries: Entry<Identified>[]): Positions =>
  Object.fromEntries(entries.map(({ _uniqueId }, index) => [_uniqueId, index]));

/** Shifts the cards in between. Answers nothing when nothing moves. */
export function withCardMoved(positions: Positions, id: string, to: number) {
  'worklet';
  const from = positions[id];
  if (from === undefined || from === to) return undefined;

  const moved: Positions = {};
  for (const [other, slot] of Object.entries(positions)) {
    const isPassed = slot >= Math.min(from, to) && slot <= Math.max(from, to);
    moved[other] = isPassed ? slot + Math.sign(from - to) : slot;
  }
  moved[id] = to;
  return moved;
}

export function slotAt(offsetY: number, cardSpacing: number, cardCount: number) {
  'worklet';
  return Math.max(0, Math.min(Math.round(offsetY / cardSpacing), cardCount - 1));
}

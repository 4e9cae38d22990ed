/** The valet texts write a line break out, as a backslash and an "n". */
const MARK = '\\n';

const splitAt = (text: string, separator: string) => text.split(separator).filter((piece) => piece.trim());

const trimmed = (pieces: string[]) => pieces.map((piece) => piece.trim());

export const withLineBreaks = (text: string) => text.replaceAll(MARK, '\n');

export const noteParagraphsOf = (text: string) =>
  trimmed(splitAt(text, MARK + MARK).map(withLineBreaks)).filter(Boolean);

/** Each block is a heading followed by its lines. */
export const blocksOf = (text: string) => splitAt(text, MARK + MARK).map((block) => splitAt(block, MARK));

/** Published translations break the lines of the two numbered items in the wrong places. */
export function amendParagraphsOf(text: string) {
  const mended = text
    .replace('1.\n', '1. ')
    .replace('2.\n', '2. ')
    .replace('\n1.', ' 1.')
    .replace(`${MARK}2.`, '\n2.');
  return trimmed(splitAt(mended, MARK + MARK));
}

export const linesOf = (text: string) => trimmed(splitAt(withLineBreaks(text), '\n'));

/** The text has a place for a link that the enquiry form replaces. */
export const withoutLinkSlot = (text: string) => text.replace('%s ', '').replaceAll(MARK, '');

/** "Vehicle drop-off point: Zone 4" gives "Zone 4". */
export const pointNameOf = (text: string) => text.split(/[:：]\s*/)[1] ?? text;

/**
 * Swaps the anchor's first occurrence and throws if there is none; the function form keeps any $
 * in the replacement literal.
 */
export function replaceOnce(text: string, anchor: string, replacement: string) {
  if (!text.includes(anchor)) throw new Error(`The native project has no "${anchor}"`);
  return text.replace(anchor, () => replacement);
}

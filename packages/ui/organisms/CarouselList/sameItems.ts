/**
 * Tells whether two lists hold the same cards in the same order, by a shared id or else by
 * identity.
 */
function isRecord(item: unknown): item is Record<string, unknown> {
  return typeof item === 'object' && item !== null;
}

function isSameItem(a: unknown, b: unknown) {
  if (!isRecord(a) || !isRecord(b)) return a === b;
  // `identifier` goes first: 'a' and 'a' match though `uniqueId` is 1 and 2.
  const idKey = ['identifier', 'uniqueId'].find((key) => key in a && key in b);
  return idKey ? a[idKey] === b[idKey] : a === b;
}

export function hasSameItems(before: readonly unknown[], after: readonly unknown[]) {
  return before.length === after.length && before.every((item, index) => isSameItem(item, after[index]));
}

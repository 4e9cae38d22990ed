export const deduplicate = <T>(items: readonly T[]): T[] => [...new Set(items)];

/** Gives back the very same list when the item is not in it, so that state set from it does not change. */
export function removeItem<T>(items: T[], item: T): T[] {
  const position = items.indexOf(item);
  return position < 0 ? items : items.filter((_, index) => index !== position);
}

export const toggleItem = <T>(items: T[], item: T): T[] =>
  items.includes(item) ? removeItem(items, item) : [...items, item];

export const limitedItems = <T>(count: number, items: readonly T[]): T[] =>
  items.slice(0, Math.max(0, count));

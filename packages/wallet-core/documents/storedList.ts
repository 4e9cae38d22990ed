import { configuration } from '../configuration';

/** A list kept as JSON under one key of the storage adapter. */
export function storedList<Item>(key: string, isItem: (entry: unknown) => entry is Item) {
  let lastUpdate: Promise<unknown> = Promise.resolve();

  async function readEntries(): Promise<unknown[]> {
    const text = await configuration().storageAdapter.getItem(key);
    try {
      const entries: unknown = JSON.parse(text || '[]');
      if (Array.isArray(entries)) return entries;
    } catch {
      // The parser's own error quotes the text, which must not reach a log.
    }
    throw new Error(`The wallet entry ${key} is damaged`);
  }

  async function applyUpdate(change: (items: Item[]) => Item[]) {
    const entries = await readEntries();
    // Entries in another version's format are not shown, but never thrown away.
    const foreign = entries.filter((entry) => !isItem(entry));
    const changed = change(entries.filter(isItem));
    await configuration().storageAdapter.setItem(key, JSON.stringify([...changed, ...foreign]));
  }

  return {
    read: async () => (await lastUpdate.then(readEntries)).filter(isItem),
    /** Updates run one after the other, so that none overwrites another's. */
    update(change: (items: Item[]) => Item[]) {
      const update = lastUpdate.then(() => applyUpdate(change));
      lastUpdate = update.catch(() => undefined);
      return update;
    },
  };
}

export const hasFields = (entry: unknown, fields: string[]) =>
  typeof entry === 'object' && entry !== null && fields.every((field) => field in entry);

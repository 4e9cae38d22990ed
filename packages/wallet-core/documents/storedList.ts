import { configuration } from '../configuration';
import { loadSchema, type Shape } from '../services/parseAnswer';

/** A text that is no list is kept as the one entry of a list, so that it is set aside like any other such entry. */
function parseEntries(text: string): unknown[] {
  try {
    const entries: unknown = JSON.parse(text);
    return Array.isArray(entries) ? entries : [text];
  } catch {
    return [text];
  }
}

/** A list kept as JSON under one key of the storage adapter. */
export function storedList<Item>(key: string, shape: Shape<Item>) {
  let lastUpdate: Promise<unknown> = Promise.resolve();

  async function load() {
    const text = await configuration().storageAdapter.getItem(key);
    const items: Item[] = [];
    // What another version wrote, or what is damaged, is not shown, but never thrown away.
    const unreadable: unknown[] = [];
    if (!text) return { items, unreadable };

    const schema = await loadSchema(shape);
    const isItem = (entry: unknown): entry is Item => schema.safeParse(entry).success;
    for (const entry of parseEntries(text)) {
      if (isItem(entry)) items.push(entry);
      else unreadable.push(entry);
    }
    return { items, unreadable };
  }

  async function applyUpdate(change: (items: Item[]) => Item[]) {
    const { items, unreadable } = await load();
    await configuration().storageAdapter.setItem(key, JSON.stringify([...change(items), ...unreadable]));
  }

  return {
    read: async () => (await lastUpdate.then(load)).items,
    /** Updates run one after the other, so that none overwrites another's. */
    update(change: (items: Item[]) => Item[]) {
      const update = lastUpdate.then(() => applyUpdate(change));
      lastUpdate = update.catch(() => undefined);
      return update;
    },
  };
}

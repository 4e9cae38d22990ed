const TABLE = 'values';

const values = new Map<string, string>();
let database: IDBDatabase | undefined;

const outcome = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

const table = (mode: IDBTransactionMode) => database?.transaction(TABLE, mode).objectStore(TABLE);

/** Values too large for `localStorage`: read from memory, and written behind to IndexedDB. */
export const largeValues = {
  /** Must have ended before the app first reads. Without IndexedDB the values last for one visit. */
  async load() {
    try {
      const opening = indexedDB.open('app-storage');
      opening.onupgradeneeded = () => opening.result.createObjectStore(TABLE, { keyPath: 'key' });
      database = await outcome(opening);
      const rows = await outcome(database.transaction(TABLE).objectStore(TABLE).getAll());
      for (const { key, value } of rows) values.set(key, value);
    } catch (error) {
      console.warn('Large values will not survive a reload', error);
    }
  },
  keys: () => [...values.keys()],
  get: (key: string) => values.get(key),
  set(key: string, value: string) {
    values.set(key, value);
    table('readwrite')?.put({ key, value });
  },
  remove(key: string) {
    if (values.delete(key)) table('readwrite')?.delete(key);
  },
};

const inMemory = new Map<string, string>();

const memoryStorage: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> = {
  getItem: (key) => inMemory.get(key) ?? null,
  setItem: (key, value) => void inMemory.set(key, value),
  removeItem: (key) => void inMemory.delete(key),
};

/** False under Jest, where the stand-ins serve too. */
export const hasDom = typeof document !== 'undefined';

/** `localStorage` where there is one, else memory. */
export const browserStorage = {
  storage: hasDom ? localStorage : memoryStorage,
  keys: () => (hasDom ? Object.keys(localStorage) : [...inMemory.keys()]),
};

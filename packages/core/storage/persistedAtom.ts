import { atom, type SetStateAction } from 'jotai';
import { atomWithLazy, RESET } from 'jotai/utils';
import { createJSONStorage } from './createJSONStorage';

const isUpdater = <Value>(update: SetStateAction<Value>): update is (current: Value) => Value =>
  typeof update === 'function';

/**
 * An atom that survives a restart. It loads at its first read, on a screen or not: an updater that started from the
 * initial value would overwrite what is stored. Setting it to `RESET` deletes its key.
 */
export function persistedAtom<Value>(key: string, initial: Value, storage = createJSONStorage<Value>()) {
  const load = () => storage.getItem(key, initial);
  const valueAtom = atomWithLazy(load);
  valueAtom.onMount = (setValue) => setValue(load());

  return atom(
    (get) => get(valueAtom),
    (get, set, update: SetStateAction<Value> | typeof RESET) => {
      if (update === RESET) {
        set(valueAtom, initial);
        storage.removeItem(key);
        return;
      }
      const value = isUpdater(update) ? update(get(valueAtom)) : update;
      set(valueAtom, value);
      storage.setItem(key, value);
    },
  );
}

import type { Mend } from '@tarvo/api/mend';
import { mmkvStorage } from './mmkvStorage';

/** Valid JSON of the wrong kind, such as `null` for a list, would crash its first reader. */
function isSameKind(stored: unknown, initial: unknown) {
  if (typeof initial !== 'object' || initial === null) return true;
  return typeof stored === 'object' && stored !== null && Array.isArray(stored) === Array.isArray(initial);
}

/**
 * Keeps one atom's value as JSON text. A text that cannot be read counts as absent. What holds the backend's records
 * needs a `mend`, since an older version of the app may have stored them with gaps.
 */
export function createJSONStorage<Value>(mend: Mend = () => true) {
  // An unchanged text gives the same object again, so re-reading a large store costs no parse and no render.
  let last: { text: string; value: Value } | undefined;

  return {
    getItem(key: string, initial: Value): Value {
      const text = mmkvStorage.getItem(key);
      if (text === null) return initial;
      if (text === last?.text) return last.value;
      try {
        const value: Value = JSON.parse(text);
        if (!isSameKind(value, initial) || !mend(value)) return initial;
        last = { text, value };
        return value;
      } catch {
        return initial;
      }
    },
    setItem(key: string, value: Value) {
      if (value === undefined) return mmkvStorage.removeItem(key);
      last = { text: JSON.stringify(value), value };
      mmkvStorage.setItem(key, last.text);
    },
    removeItem: mmkvStorage.removeItem,
  };
}

import { isEqual } from 'es-toolkit';
import type { SetStateAction, WritableAtom } from 'jotai';
import type { BackendLanguage } from '../language/languages';
import { globalStore } from '../storage/globalStore';

/** The shape of every reference-data atom. */
export type PerLanguage<Value> = Partial<Record<BackendLanguage, Value>>;

/** One kind of reference data: where it comes from, and where it is kept. */
export interface ReferenceSource<Data> {
  /** The loader's name in the debug log. */
  name: string;
  /** Nothing when the answer holds nothing worth storing. */
  request(language: BackendLanguage): Promise<Data | undefined>;
  holds(language: BackendLanguage): boolean;
  /** Gets only the languages that answered; the others must keep what they hold. */
  store(answers: PerLanguage<Data>): void;
  /** Where pages find it. */
  kept?: unknown;
}

type PerLanguageAtom<Value> =
  | WritableAtom<PerLanguage<Value>, [SetStateAction<PerLanguage<Value>>], void>
  | WritableAtom<PerLanguage<Value> | undefined, [SetStateAction<PerLanguage<Value> | undefined>], void>;

/** Most answers repeat what is held. Storing them would serialise all five languages and redraw every reader. */
export function storeIfChanged<Value>(atom: WritableAtom<unknown, [Value], void>, value: Value) {
  if (!isEqual(globalStore.get(atom), value)) globalStore.set(atom, value);
}

/** The `holds` and `store` of a source that keeps its answers, as they are, in one atom. */
export function keptIn<Value>(
  atom: PerLanguageAtom<Value>,
): Omit<ReferenceSource<Value>, 'name' | 'request'> {
  const held = (): PerLanguage<Value> | undefined => globalStore.get(atom);
  const writable: WritableAtom<unknown, [PerLanguage<Value>], void> = atom;
  return {
    kept: atom,
    holds: (language) => Boolean(held()?.[language]),
    store: (answers) => storeIfChanged(writable, { ...held(), ...answers }),
  };
}

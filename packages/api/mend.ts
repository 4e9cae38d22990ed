import { RECORDS } from './generated/shapes.gen';

/** Hears which field a left-out record lacked. */
type Note = (field: string) => void;

/** Mends a value in place, and says whether it is of any use. */
export type Mend = (value: unknown, note?: Note) => boolean;

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const mendScalar: Mend = (value) => value !== null && value !== undefined;

const mendList =
  (mendItem: Mend): Mend =>
  (value, note) => {
    if (!Array.isArray(value)) return false;
    for (let index = value.length; index--; ) if (!mendItem(value[index], note)) value.splice(index, 1);
    return true;
  };

export const mendMap =
  (mendItem: Mend): Mend =>
  (value, note) => {
    if (!isObject(value)) return false;
    for (const key in value) if (!mendItem(value[key], note)) delete value[key];
    return true;
  };

function fieldOf([key, rule]: [string, string]) {
  const defaultText = rule.match(/^="(.*)"$/)?.[1];
  const shape = defaultText === undefined ? rule.replace(/^[!=]/, '') : '';
  return {
    key,
    mend: shape ? mendAs(shape) : undefined,
    isNeeded: rule[0] === '!',
    hasDefault: rule[0] === '=',
    createDefault: () => defaultText ?? (shape.endsWith('[]') ? [] : {}),
  };
}

/**
 * For a record of these fields. "!" before a field's shape makes it necessary, and "=" lets it be empty. A text's
 * default stands in quotes.
 */
export function mendRecord(rules: Record<string, string>): Mend {
  const fields = Object.entries(rules).map(fieldOf);

  return (value, note) => {
    if (!isObject(value)) return false;
    for (const { key, mend, isNeeded, hasDefault, createDefault } of fields) {
      const held = value[key];
      if (mend ? mend(held, (field) => note?.(`${key}.${field}`)) : held !== null && held !== undefined)
        continue;
      if (isNeeded) {
        note?.(key);
        return false;
      }
      if (hasDefault) {
        const empty = createDefault();
        // A record that was absent has blank texts of its own.
        mend?.(empty, note);
        value[key] = empty;
      } else if (held !== undefined) delete value[key];
    }
    return true;
  };
}

const mends = new Map<string, Mend>();

function createMend(shape: string): Mend {
  const inner = shape.replace(/(\?|\[\]|\{\})$/, '');
  if (shape === '') return mendScalar;
  if (shape.endsWith('?')) {
    const mend = mendAs(inner);
    return (value, note) => value === null || mend(value, note);
  }
  if (shape.endsWith('[]')) return mendList(mendAs(inner));
  if (shape.endsWith('{}')) return mendMap(mendAs(inner));
  const rules = RECORDS[shape];
  if (!rules) throw new Error(`The description has no record "${shape}"`);
  return mendRecord(rules);
}

/**
 * Closes off what an answer lacks against the description, so that no reader has to. A null that is not described
 * counts as absent. Of what is required, an absent list or map is empty, and a field with a default gets that; a record
 * that lacks anything else is of no use, and is left out of its list or map. Unknown fields and values stay.
 *
 * A shape is the name of a record, or nothing for a plain value, followed by "[]" for a list of such, "{}" for a map,
 * and "?" where null is allowed.
 */
export function mendAs(shape: string): Mend {
  const known = mends.get(shape);
  if (known) return known;
  const mend = createMend(shape);
  mends.set(shape, mend);
  return mend;
}

const GROUPS = 3;

const isHolder = (value: unknown) => typeof value === 'object' && value !== null;

/**
 * A payload as a careless content system sends it. Every second record of a list or map lacks a third of its fields,
 * others for each of three seeds: some are missing, some null. The payload's own lists and records stay, since without
 * them there would be nothing to see.
 */
export function withGaps(value: unknown, seed: number, place = 1, isPayload = true): unknown {
  if (Array.isArray(value)) return value.map((item, index) => withGaps(item, seed, index, false));
  if (typeof value !== 'object' || value === null) return value;

  const isLost = (held: unknown, field: number) =>
    place % 2 === 1 && (field + seed + (place >> 1)) % GROUPS === 0 && !(isPayload && isHolder(held));
  return Object.fromEntries(
    Object.entries(value).flatMap(([key, held], field) => {
      if (!isLost(held, field)) return [[key, withGaps(held, seed, field, false)]];
      return place % 4 === 1 ? [[key, null]] : [];
    }),
  );
}

const THINNING_THRESHOLD = 40;

/** Leaves out enough of a long index for each entry to fit with a dot after it. The ends always stay. */
export function thinIndex<Entry>(entries: Entry[], height: number, entryHeight: number) {
  if (entries.length < THINNING_THRESHOLD) return entries;
  const room = Math.floor(height / (2 * entryHeight)) - 2;
  const step = Math.ceil(entries.length / Math.max(room, 1));
  return entries.filter(
    (_, index) => index === 0 || index === entries.length - 1 || (index - 1) % step === 0,
  );
}

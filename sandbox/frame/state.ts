const resets: (() => void)[] = [];

/** State that lives in memory until the sandbox is reset. It is seeded on first use, by the clock of that moment. */
export function defineState<T extends object>(seed: () => T): () => T {
  let state: T | undefined;
  resets.push(() => {
    state = undefined;
  });
  return () => {
    state ??= seed();
    return state;
  };
}

export function resetState() {
  for (const reset of resets) reset();
}

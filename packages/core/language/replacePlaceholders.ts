/** A placeholder whose argument has no value stays as written. */
export type PlaceholderValue = string | number | null | undefined;

const PLACEHOLDER = /%(?:(\d)\$)?[sd@]/g;

/** Fills `%s`, `%d` and `%@` with the next unused argument, and `%1$s` and its like with the one they name. */
export function replacePlaceholders(text: string, ...values: PlaceholderValue[]) {
  const unused = new Set(values.keys());

  return text.replace(PLACEHOLDER, (placeholder, position?: string) => {
    const [next = -1] = unused;
    const index = position ? Number(position) - 1 : next;
    unused.delete(index);
    return String(values[index] ?? placeholder);
  });
}

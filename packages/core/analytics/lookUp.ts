/** Own keys only: names come from content, and a page titled "constructor" must find no row. */
export function isKeyOf<Table extends object>(
  table: Table,
  key: string | undefined,
): key is keyof Table & string {
  return key !== undefined && Object.hasOwn(table, key);
}

/** The row for a key that is known only at run time, if there is one. */
export function lookUp<Table extends object>(table: Table, key: string | undefined) {
  return isKeyOf(table, key) ? table[key] : undefined;
}

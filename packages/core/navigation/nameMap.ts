/** A record in which every name is its own key. */
export function nameMap<const Name extends string>(...names: Name[]): { readonly [Key in Name]: Key };
export function nameMap(...names: string[]) {
  return Object.fromEntries(names.map((name) => [name, name]));
}

/** The keys of a table by name, which `Object.keys` calls mere texts. */
export function namesIn<Name extends string>(table: { [Key in Name]?: unknown }): Name[];
export function namesIn(table: object) {
  return Object.keys(table);
}

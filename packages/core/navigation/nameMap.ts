/** A record in which every name is its own key. */
export function nameMap<const Name extends string>(...names: Name[]): { readonly [Key in Name]: Key };
export function nameMap(...names: string[]) {
  return Object.fromEntries(names.map((name) => [name, name]));
}

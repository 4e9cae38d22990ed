/** Works a result out once for each record, which must never change in place, and forgets it with the record. */
export function weakMemo<Source extends object, Result extends object>(compute: (source: Source) => Result) {
  const results = new WeakMap<Source, Result>();
  return (source: Source) => {
    const result = results.get(source) ?? compute(source);
    results.set(source, result);
    return result;
  };
}

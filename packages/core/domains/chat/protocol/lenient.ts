// What the platform sends is partly written by a language model, and it is stored and drawn at every opening.
// So a field of the wrong kind counts as missing, and an unreadable member leaves its list.
// Not zod: a library that two lazy screens share moves into the start-up bundle, and the wallet has it already.

type Reader<Value> = (received: unknown) => Value | undefined;

export type Read<R extends Reader<unknown>> = NonNullable<ReturnType<R>>;

export const string: Reader<string> = (received) => (typeof received === 'string' ? received : undefined);
export const number: Reader<number> = (received) => (typeof received === 'number' ? received : undefined);
export const flag: Reader<boolean> = (received) => (typeof received === 'boolean' ? received : undefined);

/** Takes a number too, such as a gate's. */
export const text: Reader<string> = (received) => string(received) ?? number(received)?.toString();

/** A web address or a path. Other schemes could run a script in the view that opens them. */
export const address: Reader<string> = (received) =>
  typeof received === 'string' && /^(https?:\/\/|\/|[^:]*$)/i.test(received) ? received : undefined;

export const listOf =
  <Member>(member: Reader<Member>): Reader<Member[]> =>
  (received) =>
    Array.isArray(received) ? received.map(member).filter((value) => value !== undefined) : undefined;

/** Keeps the fields that it has readers for. */
export const record =
  <Fields extends object>(
    readers: { [Name in keyof Fields]: Reader<Fields[Name]> },
  ): Reader<Partial<Fields>> =>
  (received) => {
    if (typeof received !== 'object' || !received || Array.isArray(received)) return undefined;
    const fields: Partial<Fields> = {};
    for (const name in readers)
      if (name in received) fields[name] = readers[name](Reflect.get(received, name));
    return fields;
  };

import { z } from 'zod';

// What the platform sends is partly written by a language model, and it is stored and drawn at every opening.
// So a field of the wrong kind counts as missing, and an unreadable member leaves its list.

export const maybe = <Schema extends z.ZodType>(schema: Schema) => schema.optional().catch(undefined);

export const listOf = <Schema extends z.ZodType>(schema: Schema) =>
  z.array(z.unknown()).transform((members) =>
    members.flatMap((member): z.output<Schema>[] => {
      const result = schema.safeParse(member);
      return result.success ? [result.data] : [];
    }),
  );

export const text = maybe(z.union([z.string(), z.number().transform(String)]));

export const number = maybe(z.number());

/** A web address or a path. Other schemes could run a script in the view that opens them. */
export const address = maybe(z.string().regex(/^(https?:\/\/|\/|[^:]*$)/i));

/*
 * Builds a complete sample for each answer in the generated description, then checks the mending
 * rules against the contracts. The description, ANSWERS and CONTRACTS are joined per operation. A
 * complete sample must pass through mendAs unchanged, while a gapped one that mendAs still accepts
 * must satisfy its contract.
 */
import description from '@tarvo/api/generated/openapi.json';
import { ANSWERS } from '@tarvo/api/generated/shapes.gen';
import { CONTRACTS } from '@tarvo/sandbox/frame/contract';
import { withGaps } from '@tarvo/sandbox/frame/gaps';
import { mendAs } from './mend';

interface Schema {
  description?: string;
  $ref?: string;
  type?: string | string[];
  enum?: unknown[];
  pattern?: string;
  oneOf?: Schema[];
  allOf?: Schema[];
  items?: Schema;
  properties?: Record<string, Schema>;
  additionalProperties?: Schema | boolean;
}

const PATHS: Record<
  string,
  Record<string, { operationId: string; 'x-payload'?: Schema }>
> = description.paths;
const SCHEMAS: Record<string, Schema> = description.components.schemas;
const PLAIN: Record<string, unknown> = { string: 'text', number: 1, integer: 1, boolean: true };
const EIGHT = [...'abcdefgh'];

/** A value with every field that the schema knows, and eight entries in every list and map. */
function sampleOf(schema: Schema): unknown {
  // The last path segment names the schema, so "#/components/schemas/Flight" looks up "Flight".
  // The recursion has no depth limit, so it relies on schemas that don't lead back to themselves.
  if (schema.$ref) return sampleOf(SCHEMAS[schema.$ref.replace(/.*\//, '')] ?? {});
  if (schema.allOf) return Object.assign({}, ...schema.allOf.map(sampleOf));
  if (schema.oneOf) return sampleOf(schema.oneOf[0] ?? {});
  if (schema.enum) return schema.enum[0];
  // Takes the number just before the first closing brace: "^\d{4}$" gives "1111", and "{2,8}"
  // gives eight ones. Without such a number the result is an empty text.
  if (schema.pattern) return '1'.repeat(Number(schema.pattern.match(/\d+(?=\})/)?.[0]));
  // Each entry is sampled anew, because mending works in place and shared objects would change
  // together.
  if (schema.items) return EIGHT.map(() => sampleOf(schema.items ?? {}));
  if (schema.properties)
    return Object.fromEntries(
      Object.entries(schema.properties).map(([key, field]) => [key, sampleOf(field)]),
    );
  const entry = schema.additionalProperties;
  if (typeof entry === 'object') return Object.fromEntries(EIGHT.map((key) => [key, sampleOf(entry)]));
  // A type list counts by its first member, so ["string", "null"] gives "text", as does a missing
  // type. An "object" without known fields gives {}.
  return PLAIN[[schema.type].flat()[0] ?? 'string'] ?? {};
}

const answers = Object.entries(PATHS).flatMap(([path, methods]) =>
  Object.entries(methods).flatMap(([method, { operationId, 'x-payload': payload }]) => {
    // The key must be spelled as generate.mts writes it, with the method in capitals, a space and
    // the path.
    const shape = ANSWERS[`${method.toUpperCase()} ${path}`];
    const contract = CONTRACTS.find(({ id }) => id === operationId);
    return shape && contract && payload ? [{ operationId, shape, contract, sample: sampleOf(payload) }] : [];
  }),
);

// The join above silently drops an operation that lacks a contract or payload, so without this
// count it would simply go untested.
test('every answer that is described is known', () =>
  expect(answers.length).toBe(Object.keys(ANSWERS).length));

test.each(answers)(
  '$operationId: a sound payload stays, and one with gaps becomes sound',
  ({ shape, sample, contract }) => {
    const check = (data: unknown) => contract.checkAnswer({ status: { code: 200 }, data });
    // Mending changes its argument, and the untouched sample is needed for the comparison and for
    // the gaps below.
    const sound = structuredClone(sample);
    expect(mendAs(shape)(sound)).toBe(true);
    expect(sound).toEqual(sample);
    expect(check(sound)).toBeUndefined();

    for (const seed of [0, 1, 2]) {
      const payload = withGaps(sample, seed);
      // A refusal is a valid outcome, since a payload may lack something necessary; only accepted
      // payloads must meet the contract.
      if (mendAs(shape)(payload)) expect(check(payload)).toBeUndefined();
    }
  },
);

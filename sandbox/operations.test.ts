/*
 * Calls every operation in the API description once, as a signed-in member, and checks that the
 * sandbox keeps to the description. While the module loads, each path and method becomes a test
 * case whose parameters and body are made up from the schemas. Each test then sets the clock,
 * opens a session, sends the request and looks at the breaches, the request log and the status.
 */
import description from '@tarvo/api/generated/openapi.json';
import { SAMPLE_TAGS } from '@tarvo/sandbox/services/tags/sampleTags';
import { sandbox } from '@tarvo/testing/sandbox';
import { mapValues, pick } from 'es-toolkit';
import { get } from 'es-toolkit/compat';

interface Schema {
  $ref?: string;
  type?: string | string[];
  enum?: unknown[];
  allOf?: Schema[];
  oneOf?: Schema[];
  properties?: Record<string, Schema>;
  required?: string[];
  items?: Schema;
}

interface Parameter {
  name: string;
  in: string;
  required?: boolean;
  schema: Schema;
}

interface Operation {
  operationId: string;
  parameters?: (Parameter | { $ref: string })[];
  requestBody?: { content: Record<string, { schema: Schema } | undefined> };
}

/**
 * Follows a local reference: '#/paths' becomes the key list ['paths'], the leading '#' being
 * dropped.
 */
const referent = (ref: string) => get(description, ref.split('/').slice(1));
const paths: Record<string, Record<string, Operation>> = referent('#/paths');

/**
 * The dates in `VALUES` count from this moment: `scheduledTimestamp` becomes
 * '1797465600..1797469200', the hour that starts here, and the entry dates lie five days later.
 */
const NOW = '2026-12-17T00:00:00Z';
/**
 * Doubles as a marker: a request that contains it may be refused, as the test below allows.
 */
const INVENTED = 'invented';

/** For the fields whose form the description or a handler reads. */
const VALUES: Record<string, unknown> = {
  lang: 'en',
  language: 'en',
  tagId: SAMPLE_TAGS.linked.id,
  scheduledTimestamp: `${Date.parse(NOW) / 1000}..${Date.parse(NOW) / 1000 + 3600}`,
  entryDate: '20261222',
  exitDate: '20261224',
  entryDateTime: '202612221000',
  exitDateTime: '202612241000',
  newEntryDateTime: '202612221000',
  newExitDateTime: '202612241000',
};
const BY_TYPE: Record<string, unknown> = { string: INVENTED, integer: 1, number: 1, boolean: true };

/** The least that a schema accepts, but with one entry in every list. */
function sampleOf(schema: Schema = {}, name = ''): unknown {
  // `name` is the field or parameter being filled, handed down through references and lists so
  // that `VALUES` can still be looked up at the end.
  const { $ref, allOf, oneOf, properties = {}, required = [] } = schema;
  // Copes with a single type, a list or none: ['string', 'null'] gives 'string', and a missing
  // type counts as 'object'.
  const [type = 'object'] = [schema.type].flat();
  if ($ref) return sampleOf(referent($ref), name);
  if (allOf) return Object.assign({}, ...allOf.map((part) => sampleOf(part)));
  if (oneOf) return sampleOf(oneOf[0], name);
  if (type === 'array') return [sampleOf(schema.items, name)];
  // `mapValues` hands over each key as the second argument, which becomes `name`. Leaving out
  // optional fields also ends the recursion where a schema refers to itself through one.
  if (type === 'object') return mapValues(pick(properties, required), sampleOf);
  // An enum goes first, since a value from the other tables might not be among those it allows.
  return schema.enum?.[0] ?? VALUES[name] ?? BY_TYPE[type];
}

function requestOf(template: string, { parameters = [], requestBody }: Operation) {
  const query = new URLSearchParams();
  let path = template.slice(1);
  for (const entry of parameters) {
    const parameter: Parameter = '$ref' in entry ? referent(entry.$ref) : entry;
    const value = String(sampleOf(parameter.schema, parameter.name));
    // Optional query parameters are sent only if `VALUES` has an entry for them, and header
    // parameters not at all.
    if (parameter.in === 'path') path = path.replace(`{${parameter.name}}`, value);
    else if (parameter.in === 'query' && (parameter.required || parameter.name in VALUES))
      query.set(parameter.name, value);
  }
  const schema = requestBody?.content['application/json']?.schema;
  return { url: `${path}?${query}`, body: schema && JSON.stringify(sampleOf(schema)) };
}

const operations = Object.entries(paths).flatMap(([template, methods]) =>
  Object.entries(methods).map(([method, operation]) => ({
    id: operation.operationId,
    method: method.toUpperCase(),
    ...requestOf(template, operation),
  })),
);

/** Not found until the member has stored some. */
const EMPTY_AT_FIRST = ['bookmarkControllerGetBookmarks', 'subscriptionControllerGetSubscriptionSettings'];

test.each(operations)('$id answers a member within the description', async ({ id, method, url, body }) => {
  await sandbox.control('clock', { time: NOW });
  const session = await sandbox.control('identity/session', { member: 'mira' });
  const headers = { Authorization: `Bearer ${session.accessToken}`, 'Salesforce-ID': session.id };
  const { status } = await sandbox.call(url, { method, headers, body });
  // A made-up string may name nothing that exists, so a 4xx answer is fine for it, but a 5xx never
  // is.
  const mayBeRefused = `${url}${body}`.includes(INVENTED) || EMPTY_AT_FIRST.includes(id);

  expect(sandbox.takeBreaches()).toEqual([]);
  // The list must match in length too, so the two control calls above may not appear in the log.
  expect(sandbox.requests()).toMatchObject([{ operation: id }]);
  expect(status).toBeLessThan(mayBeRefused ? 500 : 300);
});

/*
 * Turns the OpenAPI description into a list of contracts, one per path and method, each with a
 * route, a success status and checks for path, query, body and answer. The description is read
 * once, when the module loads, while a schema is compiled when its check first runs. JSON bodies
 * and answers must already have the right types; path and query values are converted. A check
 * returns undefined for a valid value and otherwise a text that says what is wrong.
 */
import { readFileSync } from 'node:fs';
import Ajv, { type Options, type ValidateFunction } from 'ajv';
import type { OperationId } from './service';

type Content = { content?: { 'application/json'?: { schema: object } } };
type Parameter = { name: string; in: string; required?: boolean; schema: object };

interface DescribedOperation {
  operationId: OperationId;
  parameters?: (Parameter | { $ref: string })[];
  requestBody?: Content;
  responses: Record<string, Content>;
}

const description: {
  paths: Record<string, Record<string, DescribedOperation>>;
  components: { parameters: Record<string, Parameter> };
} = JSON.parse(readFileSync(require.resolve('@tarvo/api/generated/openapi.json'), 'utf8'));

/** Makes checks that answer with what is wrong, if anything. A schema is compiled on first use. */
function createChecker(options: Options) {
  const ajv = new Ajv({ strict: false, validateFormats: false, validateSchema: false, ...options });
  // A part without a schema falls back to {}, which accepts any value.
  return (name: string, schema: object = {}) => {
    let validate: ValidateFunction | undefined;
    return (value: unknown) => {
      // The components are added at the root of the schema, because a reference that starts with
      // #/components is resolved from there and would otherwise find nothing.
      validate ??= ajv.compile({ ...schema, components: description.components });
      return validate(value) ? undefined : ajv.errorsText(validate.errors, { dataVar: name });
    };
  };
}

const jsonCheck = createChecker({});
/** Everything in an address is text, so this check also converts the values to their types. */
const addressCheck = createChecker({ coerceTypes: 'array' });

function parametersSchema({ parameters = [] }: DescribedOperation, place: 'path' | 'query') {
  // A shared parameter is a reference, cut down to the name after its last slash and looked up in
  // the components; a name that is not found adds nothing.
  const own = parameters
    .flatMap((parameter) =>
      '$ref' in parameter
        ? (description.components.parameters[parameter.$ref.replace(/.*\//, '')] ?? [])
        : parameter,
    )
    .filter((parameter) => parameter.in === place);
  // Names that the description does not list are refused, so a new query parameter has to be
  // described before a request may use it.
  return {
    type: 'object',
    properties: Object.fromEntries(own.map(({ name, schema }) => [name, schema])),
    required: own.filter(({ required }) => required).map(({ name }) => name),
    additionalProperties: false,
  };
}

const jsonSchema = (part: Content | undefined) => part?.content?.['application/json']?.schema;

function contractOf(template: string, method: string, operation: DescribedOperation) {
  // Takes the first 2xx status, or 200 if there is none: an operation that lists 201 and 404
  // answers with 201 and is checked against that schema.
  const success = Object.keys(operation.responses).find((status) => status.startsWith('2')) ?? '200';
  return {
    id: operation.operationId,
    method,
    route: template.replace(/\{(\w+)\}/g, ':$1'),
    successStatus: Number(success),
    checkPath: addressCheck('path', parametersSchema(operation, 'path')),
    checkQuery: addressCheck('query', parametersSchema(operation, 'query')),
    checkBody: jsonCheck('body', jsonSchema(operation.requestBody)),
    checkAnswer: jsonCheck('answer', jsonSchema(operation.responses[success])),
  };
}

export type Contract = ReturnType<typeof contractOf>;

/**
 * Counts the pieces between colons, one more than the placeholders: "/a/b" gives 1 and "/a/:id"
 * gives 2, so the literal path sorts first. Equal counts keep the description's order.
 */
const placeholderCount = ({ route }: Contract) => route.split(':').length;

/** Every operation of the description; literal paths first, so that no template takes their requests. */
export const CONTRACTS = Object.entries(description.paths)
  .flatMap(([template, methods]) =>
    Object.entries(methods).map(([method, operation]) => contractOf(template, method, operation)),
  )
  .sort((a, b) => placeholderCount(a) - placeholderCount(b));

import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parse } from 'yaml';

interface Operation {
  operationId: string;
  responses?: object;
  /** Schema of the JSON request body. */
  'x-body'?: object;
  /** Schema of the envelope's `data`. */
  'x-payload'?: object;
  /** An answer without `data` is one too: "there is none", or a write that was merely accepted. */
  'x-may-lack-payload'?: boolean;
  /** HTTP status of a success, when it is not 200. */
  'x-status'?: number;
  /** Anybody may ask it, and gets the same or can do without the rest. Stands at the top of a file, for all in it. */
  'x-public'?: boolean;
}

type Paths = Record<string, Record<string, Operation>>;

interface ServiceFile {
  'x-public'?: boolean;
  paths?: Paths;
  components?: { schemas?: Record<string, object>; parameters?: Record<string, object> };
}

const STATUS = { $ref: '#/components/schemas/ResponseStatus' };
const json = (description: string, schema: object) => ({
  description,
  content: { 'application/json': { schema } },
});

/** All bodies are JSON and all answers share one envelope, so the service files give only what goes inside. */
function spellOut({ 'x-body': body, 'x-payload': data, 'x-status': status = 200, ...operation }: Operation) {
  const envelope = { type: 'object', required: ['status'], properties: { status: STATUS, data: data ?? {} } };
  const failure = json('Failure', { $ref: '#/components/schemas/FailureBody' });
  const successes = operation.responses ?? { [status]: json('Success', envelope) };
  const requestBody = body && { required: true, ...json('Request', body) };
  return {
    ...operation,
    'x-payload': data,
    ...(requestBody && { requestBody }),
    responses: { ...successes, '4XX': failure, '5XX': failure },
  };
}

function addOnce<T>(target: Record<string, T>, entries: Record<string, T> | undefined, file: string) {
  for (const [name, value] of Object.entries(entries ?? {})) {
    if (name in target) throw new Error(`${file}: "${name}" is declared twice`);
    target[name] = value;
  }
}

/** Joins the service files into one OpenAPI document. */
export function readDescription() {
  const folder = join(import.meta.dirname, 'services');
  const paths: Paths = {};
  const schemas: Record<string, object> = {};
  const parameters: Record<string, object> = {};

  for (const file of globSync('**/*.yaml', { cwd: folder }).sort()) {
    const service: ServiceFile = parse(readFileSync(join(folder, file), 'utf8'), { merge: true });
    for (const methods of Object.values(service.paths ?? {}))
      for (const [method, operation] of Object.entries(methods))
        methods[method] = spellOut({ 'x-public': service['x-public'], ...operation });
    addOnce(paths, service.paths, file);
    addOnce(schemas, service.components?.schemas, file);
    addOnce(parameters, service.components?.parameters, file);
  }
  const info = { title: 'Tarvo backend', version: '2.2.0' };
  return { openapi: '3.1.0', info, paths, components: { schemas, parameters } };
}

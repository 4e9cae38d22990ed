import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { createClient } from '@hey-api/openapi-ts';
import { readDescription } from './description.mts';
import { createShapes } from './shapes.mts';

const output = join(import.meta.dirname, 'generated');
const description = readDescription();

await createClient({
  input: structuredClone(description),
  output: { path: output, entryFile: false },
  logs: { level: 'silent', file: false },
  parser: {
    // The flight list's `before` and `after` are counts around an anchor, not cursors.
    pagination: { keywords: ['page'] },
    // Several reads are POST operations, so those get query factories too.
    hooks: { operations: { isQuery: (operation) => (operation.method === 'post' ? true : undefined) } },
  },
  plugins: [
    { name: '@hey-api/client-axios', throwOnError: true },
    '@hey-api/typescript',
    '@hey-api/sdk',
    '@tanstack/react-query',
  ],
});

const operationTypes = Object.values(description.paths)
  .flatMap((methods) => Object.values(methods))
  .map(({ operationId: id }) => {
    const type = `Wire.${id.charAt(0).toUpperCase()}${id.slice(1)}`;
    return `  ${id}: { request: ${type}Data; response: ${type}Response };\n`;
  });

const { records, shapeOf } = createShapes(description.components.schemas);
const placeholderCount = (path: string) => path.split('{').length;
// Literal paths come first, so that no template takes their answers.
const answers = Object.entries(description.paths)
  .sort(([a], [b]) => placeholderCount(a) - placeholderCount(b))
  .flatMap(([path, methods]) =>
    Object.entries(methods).flatMap(
      ([method, { 'x-payload': payload, 'x-may-lack-payload': mayLackPayload }]) =>
        payload ? [[`${method.toUpperCase()} ${path}`, shapeOf(payload) + (mayLackPayload ? '?' : '')]] : [],
    ),
  );
// The id in a request, not the operation, says which of these its answer holds.
shapeOf({ $ref: '#/components/schemas/RemoteConfigs' });

writeFileSync(
  join(output, 'shapes.gen.ts'),
  `export const ANSWERS: Record<string, string> = ${JSON.stringify(Object.fromEntries(answers))};
export const RECORDS: Record<string, Record<string, string>> = ${JSON.stringify(records)};
`,
);

// An address begins with its resource, such as "/api/meta/inbox", and an operation's name with its controller.
const personal = Object.entries(description.paths).flatMap(([path, methods]) =>
  Object.values(methods).flatMap(({ operationId, 'x-public': isPublic }) =>
    isPublic
      ? []
      : { resource: path.split('/', 4).join('/'), controller: operationId.split('Controller')[0] },
  ),
);
const anyOf = (key: 'resource' | 'controller') => [...new Set(personal.map((names) => names[key]))].join('|');
writeFileSync(
  join(output, 'personal.gen.ts'),
  `export const PERSONAL_ADDRESS = ${new RegExp(`(${anyOf('resource')})([/?]|$)`)};
export const PERSONAL_OPERATION = ${new RegExp(`^(${anyOf('controller')})Controller`)};
`,
);
writeFileSync(join(output, 'openapi.json'), JSON.stringify(description));
writeFileSync(
  join(output, 'operations.gen.ts'),
  `import type * as Wire from './types.gen';\n\nexport interface Operations {\n${operationTypes.join('')}}\n`,
);

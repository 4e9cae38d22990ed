import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { createClient } from '@hey-api/openapi-ts';
import { readDescription } from './description.mts';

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
  plugins: ['@hey-api/client-axios', '@hey-api/typescript', '@hey-api/sdk', '@tanstack/react-query'],
});

const operationTypes = Object.values(description.paths)
  .flatMap((methods) => Object.values(methods))
  .map(({ operationId: id }) => {
    const type = `Wire.${id.charAt(0).toUpperCase()}${id.slice(1)}`;
    return `  ${id}: { request: ${type}Data; response: ${type}Response };\n`;
  });

writeFileSync(join(output, 'openapi.json'), JSON.stringify(description));
writeFileSync(
  join(output, 'operations.gen.ts'),
  `import type * as Wire from './types.gen';\n\nexport interface Operations {\n${operationTypes.join('')}}\n`,
);

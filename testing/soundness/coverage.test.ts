/*
 * Searches the app's source text for the known operations and fails if one of them is in no
 * scene's uses or needs, the lists from which the fault runs are made.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { OPERATIONS } from './operations';
import { SCENES } from './scenes/all';

const SOURCES = ['app/shell', 'app/features', 'packages/core', 'packages/ui'].map(
  (folder) => `${__dirname}/../../${folder}`,
);

function operationsInTheApp() {
  const source = SOURCES.flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
      .map((file) => readFileSync(`${folder}/${file}`, 'utf8')),
  ).join();
  // For an operation getX, getXOptions and getXMutation count too, but getXList does not.
  return OPERATIONS.filter((operation) => new RegExp(`\\b${operation}(Options|Mutation)?\\b`).test(source));
}

test('every operation that the app calls is made to fail in some scene', () => {
  const failed: string[] = Object.values(SCENES).flatMap(({ uses = [], needs = [] }) => [...uses, ...needs]);
  const called = operationsInTheApp();

  // If the pattern stopped matching, the next check would pass on an empty list.
  expect(called.length).toBeGreaterThan(100);
  expect(called.filter((operation) => !failed.includes(operation))).toEqual([]);
});

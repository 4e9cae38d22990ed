import { readdirSync, readFileSync } from 'node:fs';
import { OPERATIONS } from './operations';
import { CAR_PARK } from './scenes/carPark';
import { MEMBER } from './scenes/member';
import { MESSAGES } from './scenes/messages';
import { START } from './scenes/start';
import { TAGS } from './scenes/tags';
import { TRAVEL } from './scenes/travel';
import { VALET } from './scenes/valet';
import { WALLET } from './scenes/wallet';

const SOURCES = ['app/shell', 'app/features', 'packages/core', 'packages/ui'].map(
  (folder) => `${__dirname}/../../${folder}`,
);

function operationsInTheApp() {
  const source = SOURCES.flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
      .map((file) => readFileSync(`${folder}/${file}`, 'utf8')),
  ).join();
  return OPERATIONS.filter((operation) => new RegExp(`\\b${operation}(Options|Mutation)?\\b`).test(source));
}

test('every operation that the app calls is made to fail in some scene', () => {
  const scenes = [START, TRAVEL, MEMBER, MESSAGES, TAGS, CAR_PARK, VALET, WALLET].flatMap((area) =>
    Object.values(area),
  );
  const failed: string[] = scenes.flatMap(({ uses = [], needs = [] }) => [...uses, ...needs]);
  const called = operationsInTheApp();

  expect(called.length).toBeGreaterThan(100);
  expect(called.filter((operation) => !failed.includes(operation))).toEqual([]);
});

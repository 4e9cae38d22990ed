// Run by hand, to move the search's character classes to the Unicode version of the Node that runs it.
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT } from './run.mjs';

const LAST_CODE_POINT = 0x10ffff;

function boundsOf(characterClass) {
  const bounds = [];
  for (let codePoint = 0; codePoint <= LAST_CODE_POINT; codePoint++) {
    const isInRange = bounds.length % 2 === 1;
    if (characterClass.test(String.fromCodePoint(codePoint)) !== isInRange) bounds.push(codePoint);
  }
  return bounds;
}

writeFileSync(
  join(ROOT, 'packages/core/text/unicodeTables.json'),
  JSON.stringify({
    unicodeVersion: process.versions.unicode,
    letterOrNumber: boundsOf(/[\p{L}\p{N}]/u),
    han: boundsOf(/\p{Script=Han}/u),
  }),
);

/*
 * Turns the text files, kept per language and area, into one table per language, a module of lazy
 * loaders and a type of all keys. English is the reference: its table alone supplies the type.
 */
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT } from './run.mjs';

const LOCALES = join(ROOT, 'i18n/locales');
const OUTPUT = join(ROOT, 'i18n/generated');

const readJson = (path) => JSON.parse(readFileSync(path, 'utf8'));
/**
 * Skips hidden files such as .DS_Store, which would otherwise count as a language or an area.
 */
const visibleNames = (folder) => readdirSync(folder).filter((name) => !name.startsWith('.'));

function mergeAreas(language) {
  const table = {};
  // Sorted, so that the same area wins a repeated key on every system: the last one by name.
  for (const area of visibleNames(join(LOCALES, language)).sort()) {
    for (const [key, text] of Object.entries(readJson(join(LOCALES, language, area)))) {
      if (key in table) console.warn(`${language}/${area} repeats the key "${key}" of another area.`);
      table[key] = text;
    }
  }
  return table;
}

mkdirSync(OUTPUT, { recursive: true });

const languages = visibleNames(LOCALES);
const loaders = languages.map(
  (language) => `\n  ${JSON.stringify(language)}: () => import('./${language}.json'),`,
);
// Each language is a chunk of its own, loaded on first use.
writeFileSync(join(OUTPUT, 'loaders.ts'), `export const LOADERS = {${loaders.join('')}\n};\n`);

for (const language of languages) {
  const table = mergeAreas(language);
  // Spread before the table, so a real text replaces an unread one. The unread keys stay out of
  // `TranslationKey`, which is built from the table alone.
  const unread = language === 'en' ? readJson(join(ROOT, 'i18n/unreadTexts.json')) : {};
  writeFileSync(join(OUTPUT, `${language}.json`), JSON.stringify({ ...unread, ...table }));

  if (language === 'en') {
    const keys = Object.keys(table).map((key) => `\n  | ${JSON.stringify(key)}`);
    writeFileSync(join(OUTPUT, 'keys.ts'), `export type TranslationKey =${keys.join('')};\n`);
  }
}

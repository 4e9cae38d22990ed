import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const LOCALES = join(__dirname, 'locales');
const TRANSLATED = readdirSync(LOCALES).filter((language) => language !== 'en');

function entriesOf(language: string) {
  const folder = join(LOCALES, language);
  return readdirSync(folder).flatMap((area) =>
    Object.entries<string>(JSON.parse(readFileSync(join(folder, area), 'utf8'))),
  );
}

/** Which arguments a text takes. A translation may put them in another order. */
function argumentsOf(text: string) {
  const placeholders = [...text.matchAll(/%(?:(\d)\$)?[sd@]/g)];
  return placeholders.map(([, position], index) => Number(position ?? index + 1)).sort();
}

const english = new Map(entriesOf('en'));

test.each(['en', ...TRANSLATED])('no key lies in two areas of %s', (language) => {
  const seen = new Set<string>();
  const repeated = entriesOf(language).filter(([key]) => seen.size === seen.add(key).size);
  expect(repeated).toEqual([]);
});

describe.each(TRANSLATED)('%s', (language) => {
  const texts = new Map(entriesOf(language));

  test('has the same keys as English', () => {
    expect({
      missing: [...english.keys()].filter((key) => !texts.has(key)),
      extra: [...texts.keys()].filter((key) => !english.has(key)),
    }).toEqual({ missing: [], extra: [] });
    expect(texts.get('language_key')).toBe(language);
  });

  test('takes the same arguments as English', () => {
    // The Chinese, Japanese and Korean greetings add the family name.
    const differsOnPurpose = 'home_header_welcome_message_personalized';
    const differing = [...texts].filter(
      ([key, text]) =>
        key !== differsOnPurpose && `${argumentsOf(text)}` !== `${argumentsOf(english.get(key) ?? text)}`,
    );
    expect(differing).toEqual([]);
  });
});

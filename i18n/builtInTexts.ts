type Texts = Record<string, string>;

/** Each language is a chunk of its own, loaded on first use. */
const TABLES: Partial<Record<string, () => Promise<{ default: Texts }>>> = {
  en: () => import('./generated/en.json'),
  'zh-Hant': () => import('./generated/zh-Hant.json'),
  'zh-Hans': () => import('./generated/zh-Hans.json'),
  ja: () => import('./generated/ja.json'),
  ko: () => import('./generated/ko.json'),
};

/** The texts that ship inside the app; nothing for a language that it does not speak. */
export async function loadBuiltInTexts(language: string) {
  return (await TABLES[language]?.())?.default;
}

import { LOADERS } from './generated/loaders';

/** The languages that have a folder under `locales`. */
export type TranslatedLanguage = keyof typeof LOADERS;

const isTranslated = (language: string): language is TranslatedLanguage => Object.hasOwn(LOADERS, language);

/** The texts that ship inside the app; nothing for a language that it does not speak. */
export async function loadBuiltInTexts(language: string): Promise<Record<string, string> | undefined> {
  return isTranslated(language) ? (await LOADERS[language]()).default : undefined;
}

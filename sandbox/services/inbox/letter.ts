import type { LanguageCode } from '@tarvo/api/records';
import { inLanguage, type Translated } from '../../frame/languages';

/** In five languages, or one text for all. */
export type Wording = Translated | string;

/** What a service has to tell a traveller. */
export interface Letter {
  /** The server's message type, such as "flight" or "luggo". */
  type: string;
  title: Wording;
  /** Markdown. */
  body: Wording;
  links?: { title: Wording; url: string; useInternalBrowser: boolean }[];
  /** Where the push leads, if not to the message. */
  deepLink?: string;
}

export const worded = (text: Wording, lang?: LanguageCode) =>
  typeof text === 'string' ? text : inLanguage(text, lang);

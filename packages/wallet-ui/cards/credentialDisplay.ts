/*
 * Picks the texts and artwork for a document's card in one language. `getCredentialDisplay` does
 * the work and can be called outside React; the hook wraps it with the locale from `useLocale`.
 * `documentNameOf` then builds the title from the result.
 */
import type { TravelDocument } from '@tarvo/wallet-core';
import { getCurrentLocale, useLocale } from '../texts/locale';
import { inLocale } from '../texts/translate';

/** What a document's card shows. It holds nothing personal, so it needs no authentication. */
export function getCredentialDisplay(
  { credentialInfo: { display } }: TravelDocument,
  locale = getCurrentLocale(),
) {
  return {
    svgUri: display.svgUri,
    backgroundColor: display.backgroundColor,
    credentialVctDisplayInfo: {
      name: inLocale(display.name, locale),
      description: inLocale(display.description, locale),
    },
    country: inLocale(display.country, locale),
  };
}

export type CredentialDisplay = ReturnType<typeof getCredentialDisplay>;

export function useCredentialDisplay({ credential }: { credential: TravelDocument }) {
  return { displayData: getCredentialDisplay(credential, useLocale().locale) };
}

/**
 * Matches a blank between two characters of the main block of Chinese characters, capturing both
 * neighbours so that they can be put back.
 */
const BLANK_IN_CHINESE = /([\u4e00-\u9fff]) ([\u4e00-\u9fff])/;

/**
 * An empty country or name is dropped before joining, so no stray blank remains. '中国' and '护照'
 * join to '中国 护照' and become '中国护照', while 'Utopia' and 'Passport' keep their blank.
 */
export const documentNameOf = ({ country, credentialVctDisplayInfo }: CredentialDisplay) =>
  [country, credentialVctDisplayInfo.name].filter(Boolean).join(' ').replace(BLANK_IN_CHINESE, '$1$2');

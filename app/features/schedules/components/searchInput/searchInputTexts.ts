/*
 * Shortens texts for the search bar. Chips get a label by kind of suggestion, either a name, a
 * code or a cut display text, and the placeholder is trimmed to an estimated width.
 */
import type { useFlightMetaUtil } from '@tarvo/core/domains/flights/useFlightMetaUtil';
import type { FlightSuggestion } from '@tarvo/core/domains/schedules/suggestions';
import type { LanguageCode } from '@tarvo/core/language/languages';
import { sumBy } from 'es-toolkit';

type Names = Pick<ReturnType<typeof useFlightMetaUtil>, 'getAirline' | 'getAirport'>;

const ELLIPSIS = '...';
const LONGEST_LABEL = 5;

/** Their names are short enough for a chip. The other languages get the codes. */
const LANGUAGES_WITH_NAMES: readonly LanguageCode[] = ['zh-Hant', 'zh-Hans', 'ja'];

/**
 * The dots come on top of the five characters: "Cancelled" becomes "Cance...", while a text of
 * five stays whole.
 */
const cut = (text: string) => (text.length > LONGEST_LABEL ? text.slice(0, LONGEST_LABEL) + ELLIPSIS : text);

export function getTagLabel(
  chip: FlightSuggestion,
  language: LanguageCode,
  { getAirline, getAirport }: Names,
) {
  const { type, display, airline, airport } = chip;
  // Falls back to the code when no name is known, whatever the language.
  const nameOr = (name: string | null | undefined, code: string) =>
    name && LANGUAGES_WITH_NAMES.includes(language) ? cut(name) : code;

  switch (type) {
    case 'airline': {
      // A blank code counts as missing, and the first two characters of the display text stand in:
      // "AB123" gives "AB".
      const code = airline?.iata?.trim() || display.slice(0, 2);
      return nameOr(getAirline(code)?.name, code);
    }
    case 'airport':
      if (chip.isCountrySuggestion) return cut(display);
      return nameOr(getAirport(airport?.iata)?.city, airport?.iata?.trim() || display.slice(0, 3));
    case 'terminal':
      // The label comes from the id and not from the display text: "terminal-T1" gives "T1".
      return chip.id.replace(/^terminal-/, '');
    case 'time':
    case 'status':
    case 'operationalStatus':
      return cut(display);
    default:
      return display;
  }
}

/**
 * Characters above code 255 count as wide, the rest as narrow, so "ab" measures 12.32.
 */
const getCharWidth = (character: string) => (character.charCodeAt(0) > 255 ? 14 : 6.16);
const widthOf = (text: string) => sumBy([...text], getCharWidth);

/** Android wraps a placeholder that is too long, and a browser cuts it in the middle of a letter. */
export function fitPlaceholder(label: string, room: number) {
  if (widthOf(label) <= room) return label;
  let kept = label;
  // The dots are measured along with the text. For a room of 50, "Search flight" is shortened to
  // "Searc...", 8 characters or 49.28 wide. An empty `kept` ends the loop, so a very small room
  // still yields the dots.
  while (kept && widthOf(kept + ELLIPSIS) > room) kept = kept.slice(0, -1);
  return kept + ELLIPSIS;
}

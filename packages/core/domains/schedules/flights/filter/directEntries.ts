/*
 * Turns typed text straight into filter values, without a picked suggestion. One reader accepts a
 * pair of clock times, the other a complete item name or code; both normalize the text first and
 * give null when nothing fits.
 */
import { normalizeString } from '../../../../text/wordSearch';
import type { FlightFilterKey, FlightFilterSection } from '../../filterSections';
import { minutesOf } from '../../timeOfDay';

const TIME = '(?:[01]?\\d|2[0-3]):[0-5]\\d';
/**
 * The anchors reject a single time or any extra text, and 24:00 fails because hours end at 23.
 */
const TIME_RANGE = new RegExp(`^(${TIME})\\s*-\\s*(${TIME})$`);

/** Reads "9:00 - 12:00" as the filter's time range. */
export function parseTimeRangeInput(text: string) {
  const ends = TIME_RANGE.exec(normalizeString(text))?.slice(1);
  // "8:30-10:00" becomes ['510', '600']. An end before the start is kept as typed.
  return ends?.map((time) => String(minutesOf(time))) ?? null;
}

const SEARCHED_SECTIONS: readonly FlightFilterKey[] = [
  'airports',
  'airlines',
  'terminals',
  'operationalStatus',
  'status',
];

/** The first filter item that goes by exactly this name or code, in any language. */
export function matchFilterSectionExact(text: string, sections: readonly FlightFilterSection[]) {
  const wanted = normalizeString(text);
  if (!wanted) return null;
  // The order of this list settles a name that occurs in two sections.
  for (const filterKey of SEARCHED_SECTIONS) {
    const match = sections
      .find((section) => section.filterKey === filterKey)
      ?.items.find(({ label, code, subCode, searchMatchTexts = [] }) =>
        [label, code, subCode, ...searchMatchTexts].some((name) => normalizeString(name) === wanted),
      );
    if (match) return { filterKey, code: match.code };
  }
  return null;
}

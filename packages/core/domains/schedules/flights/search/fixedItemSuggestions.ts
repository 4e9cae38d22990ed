/*
 * Suggests terminals, statuses and operational statuses from a fixed list of items. The text is
 * looked for in each item's label in all the app's languages, and a hit is shown in the current
 * one.
 */
import { translate } from '../../../../language/engine';
import { LANGUAGES_CODES } from '../../../../language/languages';
import type { Translate } from '../../../../language/useSprintfTranslation';
import { normalizeCode } from '../../../../text/codes';
import { hasChineseCharacter, indexOfQueryAtWordStart, normalizeString } from '../../../../text/wordSearch';
import { atStart, NO_MATCH } from '../../ranking';
import type { FlightSuggestion } from '../../suggestions';
import type { FixedFilterItem } from '../filter/filterItems';

const KANA = /[\u3040-\u30ff]/;

/** Chinese and Japanese labels have no gaps, so there the query may stand anywhere: 取消 means 已取消. */
const placeInLabel = (label: string, query: string) =>
  hasChineseCharacter(query) || KANA.test(query)
    ? normalizeString(label).indexOf(query)
    : indexOfQueryAtWordStart(label, query);

export function findFixedItems(
  text: string,
  type: 'terminal' | 'status' | 'operationalStatus',
  items: readonly FixedFilterItem[],
  t: Translate,
): FlightSuggestion[] {
  const query = normalizeString(text);
  if (!query) return [];

  return items.flatMap(({ code, label }) => {
    // A terminal can also be found by its code, so "t2" gives Terminal 2 whatever its label says.
    const positions = [
      ...LANGUAGES_CODES.map((language) => placeInLabel(translate(label, language), query)),
      type === 'terminal' ? atStart(normalizeCode(code), normalizeCode(text)) : NO_MATCH,
    ].filter((position) => position !== NO_MATCH);
    if (positions.length === 0) return [];
    // The earliest place in any language counts. "取消" stands at index 1 of 已取消 and gets priority
    // 5; a label that begins with the query gets 1.
    const queryMatchIndex = Math.min(...positions);
    const priority = queryMatchIndex === 0 ? 1 : 5;
    return { id: code, filterCode: code, type, display: t(label), priority, queryMatchIndex };
  });
}

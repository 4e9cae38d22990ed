import { translate } from '../../../../language/engine';
import { LANGUAGES_CODES } from '../../../../language/languages';
import type { Translate } from '../../../../language/useSprintfTranslation';
import { normalizeCode } from '../../../../text/codes';
import { indexOfQueryAtWordStart, normalizeString } from '../../../../text/wordSearch';
import { atStart, NO_MATCH } from '../../ranking';
import type { FlightSuggestion } from '../../suggestions';
import type { FixedFilterItem } from '../filter/filterItems';

export function findFixedItems(
  text: string,
  type: 'terminal' | 'status' | 'operationalStatus',
  items: readonly FixedFilterItem[],
  t: Translate,
): FlightSuggestion[] {
  const query = normalizeString(text);
  if (!query) return [];

  return items.flatMap(({ code, label }) => {
    const positions = [
      ...LANGUAGES_CODES.map((language) => indexOfQueryAtWordStart(translate(label, language), query)),
      type === 'terminal' ? atStart(normalizeCode(code), normalizeCode(text)) : NO_MATCH,
    ].filter((position) => position !== NO_MATCH);
    if (positions.length === 0) return [];
    const queryMatchIndex = Math.min(...positions);
    const priority = queryMatchIndex === 0 ? 1 : 5;
    return { id: code, filterCode: code, type, display: t(label), priority, queryMatchIndex };
  });
}

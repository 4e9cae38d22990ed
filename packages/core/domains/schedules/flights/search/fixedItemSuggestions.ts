import { translate } from '../../../../language/engine';
import type { Translate } from '../../../../language/useSprintfTranslation';
import { indexOfQueryAtWordStart, normalizeString } from '../../../../text/wordSearch';
import { NO_MATCH } from '../../ranking';
import type { FlightSuggestion } from '../../suggestions';
import type { FixedFilterItem } from '../filter/filterItems';

const SEARCHED_LANGUAGES = ['en', 'zh-Hant', 'zh-Hans'] as const;

export function findFixedItems(
  text: string,
  type: 'terminal' | 'status' | 'operationalStatus',
  items: readonly FixedFilterItem[],
  t: Translate,
): FlightSuggestion[] {
  const query = normalizeString(text);

  return items.flatMap(({ code, label }) => {
    const labels = SEARCHED_LANGUAGES.map((language) => translate(label, language));
    const positions = (type === 'terminal' ? [...labels, code] : labels)
      .map((searched) => indexOfQueryAtWordStart(searched, query))
      .filter((position) => position !== NO_MATCH);
    if (positions.length === 0) return [];
    const queryMatchIndex = Math.min(...positions);
    const priority = queryMatchIndex === 0 ? 1 : 5;
    return { id: code, filterCode: code, type, display: t(label), priority, queryMatchIndex };
  });
}

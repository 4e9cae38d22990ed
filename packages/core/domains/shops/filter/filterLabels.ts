/*
 * Gives category codes a readable label and tells, by area code, whether a store lies in an area.
 */
import type { ShopAndDineResponse, ShopStore } from '@tarvo/api/records';
import { lookUp } from '../../../analytics/lookUp';
import type { Translate } from '../../../language/useSprintfTranslation';
import { CATEGORY_TRANSLATION_MAPPING as KEYS } from './categoryKeys';

export function categoryLabel(
  t: Translate,
  response: ShopAndDineResponse | null,
  kind: 'shopping' | 'dining',
  id: string,
) {
  const key = lookUp(KEYS, id);
  // An empty translation also falls through to the response's own label, and a code known to
  // neither is shown as it stands.
  return (key && t(key)) || response?.kind?.[kind]?.cat?.[id] || id;
}

export const AREAS = new Map<string, (store: ShopStore) => boolean>([
  ['t1', ({ term }) => term === 'T1'],
  ['t2', ({ term }) => term === 'T2'],
  ['sp', ({ term }) => term === 'SP'],
  ['ra', ({ restricted }) => Boolean(restricted)],
  ['nr', ({ restricted }) => !restricted],
]);

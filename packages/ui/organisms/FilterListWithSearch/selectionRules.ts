/*
 * Turns a press into a new selection, and a selection into the header text and the row order.
 * These are pure functions over lists of codes, with `Choices` saying what is on offer. In what
 * `toggleCode` returns, the "all" code stands alone.
 */
import type { FilterListItem } from '@tarvo/core/domains/schedules/filterSections';
import { isAllSelected } from '@tarvo/core/domains/schedules/flights/filter/filterState';
import { difference, partition, union, xor } from 'es-toolkit';

export interface Choices {
  items: FilterListItem[];
  /** Missing in a list that does not offer "all". */
  allOption?: FilterListItem;
  disableAutoSelectAll?: boolean;
}

const codesOf = (items: FilterListItem[]) => items.map(({ code }) => code);

/** No item and every item both mean "all". */
function normalizeSelectedCodes(codes: string[], { items, allOption, disableAutoSelectAll }: Choices) {
  if (!allOption) return codes;
  // Order does not matter: SUA, NOA, NOB leave no difference from three such items and become
  // "all". With OLD added, OLD is left over and the codes stay.
  const isEveryItem = !disableAutoSelectAll && xor(codes, codesOf(items)).length === 0;
  return codes.length === 0 || isEveryItem ? [allOption.code] : codes;
}

/**
 * `forceSelect` only adds, so a code already picked stays.
 */
export function toggleCode(selected: string[], code: string, choices: Choices, forceSelect = false) {
  const allCode = choices.allOption?.code;
  if (code === allCode) return [code];
  // Picking an item while "all" is selected leaves just that item.
  const picked = selected.filter((other) => other !== allCode);
  const isRemoved = picked.includes(code) && !forceSelect;
  return normalizeSelectedCodes(isRemoved ? difference(picked, [code]) : union(picked, [code]), choices);
}

/** A selected code that no item has is shown as it is, since it still filters. */
export function getHeaderSummary(selected: string[], { items, allOption }: Choices) {
  if (allOption && isAllSelected(selected, allOption.code)) return allOption.label;
  const labels = items.filter(({ code }) => selected.includes(code)).map(({ label }) => label);
  const unknown = difference(selected, codesOf(items)).filter((code) => code !== allOption?.code);
  return [...labels, ...unknown].join(', ');
}

export function arrangeRows(shown: FilterListItem[], codesOnTop: string[], allOption?: FilterListItem) {
  const [top, rest] = partition(shown, ({ code }) => codesOnTop.includes(code));
  return allOption && shown.length > 0 ? [...top, allOption, ...rest] : [...top, ...rest];
}

/*
 * Typed text flows through narrowItems into the shown list, and a lone remaining item is selected
 * after a pause, or at once by submit.
 */
import type { FilterListItem } from '@tarvo/core/domains/schedules/filterSections';
import { useEffect, useEffectEvent, useState } from 'react';
import { findExactMatch, narrowItems } from './searchRules';

const AUTO_PICK_MS = 2000;

/** Narrows the items to a typed text, and selects the one that the text singles out, unless the user ticks first. */
export function useFilterSearch(
  items: FilterListItem[],
  minLength: number,
  selected: string[],
  select: (code: string) => void,
) {
  const [text, setText] = useState('');
  const shownItems = narrowItems(items, text, minLength);
  const singleMatch = shownItems.length === 1 ? shownItems[0]?.code : undefined;
  const currentSelection = useEffectEvent(() => selected);
  const autoPick = useEffectEvent(select);

  useEffect(() => {
    if (!text || singleMatch === undefined) return;
    // The selection is compared by reference, so a new array arriving within the two seconds
    // counts as a tick and cancels the pick.
    const before = currentSelection();
    const timer = setTimeout(() => {
      if (currentSelection() === before) autoPick(singleMatch);
    }, AUTO_PICK_MS);
    return () => clearTimeout(timer);
  }, [text, singleMatch]);

  function submit() {
    // An exact match among all items wins even while several are shown.
    const code = findExactMatch(items, text)?.code ?? singleMatch;
    if (code !== undefined) select(code);
  }

  return { text, shownItems, submit, changeText: (typed: string) => setText(typed.trimStart()) };
}

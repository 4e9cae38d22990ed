/*
 * Connects a search input to the stored text and overlay flag of its transport type. Changes of
 * text pass through `changeText`, which stores or commits them and resets the header, and losing
 * the screen's focus closes the search.
 */
import { getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import { closeSearch, commitSearch } from '@tarvo/core/domains/schedules/searchActions';
import type { TransportType } from '@tarvo/core/domains/timetables/scheduleStore';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useOnFocusChange } from '@tarvo/core/navigation/useOnFocusChange';
import { useAtom } from 'jotai';

const PLACEHOLDERS = {
  flight: 'flight_search_placeholder',
  coach: 'coach_list_search_placeholder',
  ship: 'ferry_list_search_placeholder',
} as const;

/** What the search of every type does with the text in its input. */
export function useTypedText(type: TransportType, resetHeader: () => void) {
  const { t } = useSprintfTranslation();
  const { userInputAtom, isShowOverlayAtom } = getTransportFilterAtoms(type);
  const [text, setText] = useAtom(userInputAtom);
  const [isOverlayShown, setOverlayShown] = useAtom(isShowOverlayAtom);

  useOnFocusChange({ onBlur: () => closeSearch(type, { keepsKeyboard: type !== 'flight' }) });

  /** Blanks alone are no search. */
  function changeText(newText: string) {
    const hasWords = newText.trim() !== '';
    // Text with words is stored as typed, spaces included. "  " is committed as an empty search
    // instead, so the blanks never reach the atom.
    if (hasWords) setText(newText);
    else commitSearch(type, '');
    resetHeader();
    // For flights the flag is left alone, and the caller can set it through the returned
    // `setOverlayShown`.
    if (type !== 'flight') setOverlayShown(hasWords);
  }

  return { text, changeText, isOverlayShown, setOverlayShown, placeholder: t(PLACEHOLDERS[type]) };
}

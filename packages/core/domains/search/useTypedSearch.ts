import { useEffect, useEffectEvent, useState } from 'react';
import { logError } from '../../logging/crashLog';
import { normalizeString } from '../../text/wordSearch';
import { isSearchable } from './limits';
import type { SearchFunction, UniversalSearchRow } from './rows';
import { PromiseTimeoutError, usePromiseTimeout } from './usePromiseTimeout';

const PAUSE_MS = 1000;

/** Runs all the sources on the typed text, once the typing pauses. `results` holds a list for each source. */
export function useTypedSearch(sources: SearchFunction[], timeoutSeconds = 0) {
  const [text, setText] = useState('');
  /** The text whose pause has not run out yet. */
  const [waitingText, setWaitingText] = useState<string | null>(null);
  const [needsMoreText, setNeedsMoreText] = useState(false);
  const [query, setQuery] = useState('');
  const [isSearching, setIsSearching] = useState(false);
  const [results, setResults] = useState<UniversalSearchRow[][]>([]);
  const { observePromiseTimeout, resetPromiseTimeout, isTimeout } = usePromiseTimeout();

  function changeText(typed: string) {
    if (typed === text) return;
    setText(typed);
    setWaitingText(typed);
    if (typed.length !== 1) setNeedsMoreText(false);
    if (isSearchable(typed)) return;
    setQuery('');
    setIsSearching(false);
    setResults([]);
    resetPromiseTimeout();
  }

  function endPause() {
    setWaitingText(null);
    setNeedsMoreText(text.length === 1);
    if (text === query || !isSearchable(text)) return;
    setQuery(text);
    setIsSearching(true);
  }

  const onPauseOver = useEffectEvent(endPause);
  useEffect(() => {
    if (waitingText === null) return;
    const timer = setTimeout(() => onPauseOver(), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [waitingText]);

  const searchAll = useEffectEvent((wanted: string) => {
    const answers = Promise.all(sources.map(async (search) => search(normalizeString(wanted))));
    return timeoutSeconds > 0 ? observePromiseTimeout(answers, timeoutSeconds * 1000) : answers;
  });

  useEffect(() => {
    if (!query) return;
    let isCurrent = true;
    searchAll(query).then(
      (lists) => {
        if (!isCurrent) return;
        setResults(lists);
        setIsSearching(false);
      },
      (error) => {
        if (!isCurrent) return;
        if (error instanceof PromiseTimeoutError) setResults([]);
        else logError(error);
        setIsSearching(false);
      },
    );
    // A newer query or an emptied box makes this answer worthless.
    return () => {
      isCurrent = false;
    };
  }, [query]);

  return {
    text,
    changeText,
    searchNow: endPause,
    results,
    isTimeout,
    isLoading: isSearching || (waitingText !== null && isSearchable(text)),
    needsMoreText,
  };
}

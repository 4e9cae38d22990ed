/*
 * Holds the text of a search box and runs the sources on it. Each change starts a pause, and when
 * that runs out or the user submits, the normalised query goes into `wanted`. An effect on that
 * object asks the sources and stores what they find. Replacing the object with an equal one
 * repeats the search, which is done after a time-out, for unanswered sources and when a late
 * answer comes.
 */
import { noop } from 'es-toolkit';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAnotherTry } from '../../device/useAnotherTry';
import { logError } from '../../logging/crashLog';
import { normalizeString } from '../../text/wordSearch';
import { isSearchable } from './limits';
import type { SearchFunction, UniversalSearchRow } from './rows';
import { PromiseTimeoutError, usePromiseTimeout } from './usePromiseTimeout';

const PAUSE_MS = 1000;

/** What a source finds. An unanswered one knows only what the phone holds. */
interface Finds {
  rows: UniversalSearchRow[];
  isUnanswered: boolean;
  late?: Promise<unknown>;
}

async function ask(search: SearchFunction, query: string): Promise<Finds> {
  const known: Omit<Finds, 'rows'> = { isUnanswered: false };
  // `known` is copied only after the rows are there, so a source must report before it resolves. A
  // second report without a promise keeps the one given earlier.
  const rows = await search(query, (late = known.late) => Object.assign(known, { isUnanswered: true, late }));
  return { ...known, rows };
}

/** Runs all the sources on the typed text, once the typing pauses. `finds` has an entry for each source. */
export function useTypedSearch(sources: SearchFunction[], timeoutSeconds = 0) {
  const [text, setText] = useState('');
  /** The text whose pause has not run out yet. */
  const [waitingText, setWaitingText] = useState<string | null>(null);
  const [needsMoreText, setNeedsMoreText] = useState(false);
  /** A new object for each search, also of the same text. */
  const [wanted, setWanted] = useState({ query: '' });
  const [isSearching, setIsSearching] = useState(false);
  const [finds, setFinds] = useState<Finds[]>([]);
  const { observePromiseTimeout, resetPromiseTimeout, isTimeout } = usePromiseTimeout();

  function changeText(typed: string) {
    if (typed === text) return;
    setText(typed);
    setWaitingText(typed);
    if (typed.trim().length !== 1) setNeedsMoreText(false);
    if (isSearchable(typed)) return;
    // The new object makes the effect clean up, so a search still running can no longer bring its
    // rows back.
    setWanted({ query: '' });
    setIsSearching(false);
    setFinds([]);
    resetPromiseTimeout();
  }

  function endPause() {
    setWaitingText(null);
    const query = normalizeString(text);
    setNeedsMoreText(text.trim().length === 1);
    // Typing "Cafés" and going back to "Café" gives the same query, so nothing is asked again
    // unless that query timed out.
    if ((query === wanted.query && !isTimeout) || !isSearchable(text)) return;
    setWanted({ query });
    setIsSearching(true);
  }

  function searchAgain() {
    setWanted(({ query }) => ({ query }));
    // What was found stays in sight meanwhile.
    if (finds.every(({ rows }) => rows.length === 0)) setIsSearching(true);
  }
  useAnotherTry(isTimeout || finds.some(({ isUnanswered }) => isUnanswered), searchAgain);

  // Reads the text of the latest render, so the effect can depend on the waiting text alone.
  const onPauseOver = useEffectEvent(endPause);
  useEffect(() => {
    if (waitingText === null) return;
    const timer = setTimeout(() => onPauseOver(), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [waitingText]);

  // The sources succeed or fail together: one rejection fails the search, and one deadline covers
  // them all. Zero seconds means no deadline.
  const searchAll = useEffectEvent((query: string) => {
    const answers = Promise.all(sources.map((search) => ask(search, query)));
    return timeoutSeconds > 0 ? observePromiseTimeout(answers, timeoutSeconds * 1000) : answers;
  });

  const onLateAnswer = useEffectEvent(searchAgain);
  useEffect(() => {
    if (!wanted.query) return;
    let isCurrent = true;
    searchAll(wanted.query).then(
      (found) => {
        if (!isCurrent) return;
        setFinds(found);
        setIsSearching(false);
        // Asks again only while this search is still the current one. A late promise that rejects
        // is ignored.
        for (const { late } of found) late?.then(() => isCurrent && onLateAnswer(), noop);
      },
      (error) => {
        if (!isCurrent) return;
        // A time-out clears the earlier rows, while other errors are logged and leave them in
        // sight.
        if (error instanceof PromiseTimeoutError) setFinds([]);
        else logError(error);
        setIsSearching(false);
      },
    );
    // A newer query or an emptied box makes this answer worthless.
    return () => {
      isCurrent = false;
    };
  }, [wanted]);

  return {
    text,
    changeText,
    searchNow: endPause,
    finds,
    searchAgain,
    isTimeout,
    isLoading: isSearching || (waitingText !== null && isSearchable(text)),
    needsMoreText,
  };
}

/*
 * Drives the typed search with fake timers through pauses, submits, late answers, time-outs and
 * repeated tries. Most tests use one mock source that answers with a single row named after its
 * query, so the ids found tell which search is on show. The last two bring their own sources,
 * which first report that they are unanswered and later change their answer.
 */
import { act, renderHook } from '@testing-library/react-native';
import { delay } from 'es-toolkit';
import { createRow } from './rows';
import { useTypedSearch } from './useTypedSearch';

/** A source that takes as long as the table says, and answers with its query. */
async function openSearch(delays: Record<string, number> = {}, timeoutSeconds?: number) {
  jest.useFakeTimers();
  const source = jest.fn(async (query: string) => {
    await delay(delays[query] ?? 0);
    if (query === 'broken') throw new Error('No answer');
    return [createRow({ id: query, type: 'shop', display: query })];
  });
  const { result } = await renderHook(() => useTypedSearch([source], timeoutSeconds));
  // The asynchronous form lets promises settle between timers, so an answer and the state it sets
  // are both through when this ends.
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const type = (text: string) => act(() => result.current.changeText(text));
  // Typing and submitting need an `act` each: `searchNow` reads the text of its own render, so it
  // must be taken from the result after the new text is rendered.
  async function submit(text: string) {
    await type(text);
    await act(() => result.current.searchNow());
    await wait(10);
  }
  const found = () => result.current.finds.flatMap(({ rows }) => rows).map(({ id }) => id);
  return { source, result, wait, type, submit, found };
}

test('one letter asks for more, and one normalised search follows the last key', async () => {
  const { source, result, wait, type, found } = await openSearch();
  await type('C');
  // The hint waits for the pause to run out, so it does not flash up at the first letter of a
  // word.
  expect(result.current.needsMoreText).toBe(false);
  await wait(1000);
  expect(result.current).toMatchObject({ needsMoreText: true, isLoading: false });

  await type('Ca');
  expect(result.current).toMatchObject({ needsMoreText: false, isLoading: true });
  // The next key comes 900 ms into the pause and starts it anew. The search is therefore due 1000
  // ms after "Café", and 999 ms must not be enough.
  await wait(900);
  await type('Café');
  await wait(999);
  expect(source).not.toHaveBeenCalled();
  await wait(1);
  await wait(10);
  expect(found()).toEqual(['cafe']);

  // The text ends up as "cafe" again once normalised, which has already been searched, so the
  // source is not called a second time.
  await type('Cafés');
  await type('Café ');
  await wait(1000);
  expect(result.current.isLoading).toBe(false);
  expect(source).toHaveBeenCalledTimes(1);
});

// A new query replaces the old one, while a text that is too short clears the finds. Either way
// the answer for "slow" arrives during the last wait and must not show.
test.each([
  ['gate', ['gate']],
  ['s', []],
  ['', []],
])('a late answer is dropped once the text is "%s"', async (text, expected) => {
  const { result, wait, submit, found } = await openSearch({ slow: 5000 });
  await submit('slow');
  await submit(text);
  await wait(5000);
  expect(found()).toEqual(expected);
  expect(result.current.isLoading).toBe(false);
});

// The pause ends on the query that is already running. No new search starts, and the loading must
// last until the running one answers, after 5000 ms.
test('a letter typed and taken back does not end the loading of a running search', async () => {
  const { result, wait, type, submit } = await openSearch({ slow: 5000 });
  await submit('slow');
  await type('slowe');
  await type('slow');
  await wait(1000);
  expect(result.current.isLoading).toBe(true);
});

test('a time-out holds against the late answer, until the text changes', async () => {
  const { result, wait, type, submit, found } = await openSearch({ slow: 6000 }, 3);
  await submit('gate');
  await submit('slow');
  await wait(3000);
  expect(result.current).toMatchObject({ isTimeout: true, isLoading: false });
  // The source answers at 6000 ms, twice the deadline, and that answer is ignored. The rows of
  // "gate" are gone as well, since a time-out empties the finds.
  await wait(3000);
  expect(found()).toEqual([]);
  // Asked again by itself, which must not read as an answer without rows.
  await wait(57_000);
  // The time-out came 3000 ms after the submit and the next try is due 60,000 ms later, at 63,000.
  // The clock now stands at 63,010, because `submit` itself waits 10 ms.
  expect(result.current).toMatchObject({ isTimeout: false, isLoading: true });
  await wait(3000);
  expect(result.current).toMatchObject({ isTimeout: true, isLoading: false });
  // The same query is normally not searched twice, but after a time-out it may be.
  await submit('slow');
  expect(result.current).toMatchObject({ isTimeout: false, isLoading: true });

  // The wait passes the moment at which the abandoned "slow" would have timed out, and its
  // deadline must be off by then.
  await submit('gate');
  await wait(3000);
  expect([result.current.isTimeout, found()]).toEqual([false, ['gate']]);

  await submit('slow');
  // Emptying the box takes the deadline off too, so no time-out shows up over an empty search.
  await type('');
  await wait(6000);
  expect(result.current).toMatchObject({ isTimeout: false, isLoading: false });
});

test('a failed search ends the loading and leaves the earlier rows', async () => {
  const { result, submit, found } = await openSearch();
  await submit('gate');
  await submit('broken');
  expect([result.current.isLoading, found()]).toEqual([false, ['gate']]);
});

test('what comes late is shown as soon as it comes', async () => {
  jest.useFakeTimers();
  const answer = delay(5000);
  let isLate = true;
  // Registered before the hook attaches its own handler, so the flag has changed by the time the
  // source is asked again.
  void answer.then(() => {
    isLate = false;
  });
  const { result } = await renderHook(() =>
    useTypedSearch([
      (_query, onUnanswered) => {
        if (isLate) onUnanswered(answer);
        return [createRow({ id: isLate ? 'stored' : 'found', type: 'shop', display: '' })];
      },
    ]),
  );
  await act(() => result.current.changeText('gate'));
  await act(() => result.current.searchNow());
  expect(result.current.finds).toMatchObject([{ rows: [{ id: 'stored' }] }]);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(result.current.finds).toMatchObject([{ isUnanswered: false, rows: [{ id: 'found' }] }]);
});

test('a source without an answer is asked again by itself, while its rows stay', async () => {
  jest.useFakeTimers();
  let isSilent = true;
  const { result } = await renderHook(() =>
    useTypedSearch([
      (query, onUnanswered) => {
        // No promise is handed over here, so only the repeated try after 60 seconds can bring the
        // new answer.
        if (isSilent) onUnanswered();
        return [createRow({ id: isSilent ? 'stored' : query, type: 'shop', display: query })];
      },
    ]),
  );
  await act(() => result.current.changeText('gate'));
  await act(() => result.current.searchNow());
  expect(result.current.finds).toMatchObject([{ isUnanswered: true, rows: [{ id: 'stored' }] }]);

  isSilent = false;
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(result.current.finds).toMatchObject([{ isUnanswered: false, rows: [{ id: 'gate' }] }]);
});

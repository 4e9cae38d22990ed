/*
 * Drives useReferenceLoader with a simulated network, app state and clock, and checks which
 * languages it requests, what the atom then holds and which flags it returns. startLoading mounts
 * the hook over a source kept in namesAtom and calls initialize. runBackgroundStep then moves the
 * clock, without which the languages other than the current one are not requested.
 */
import { simulatedAppState } from '@tarvo/platform/appState/index.web';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { act, renderHook } from '@testing-library/react-native';
import { atom } from 'jotai';
import type { LanguageCode } from '../language/languages';
import { globalStore } from '../storage/globalStore';
import { keptIn, type PerLanguage } from './referenceSource';
import { useReferenceLoader } from './useReferenceLoader';

const namesAtom = atom<PerLanguage<string>>({ en: 'held en', ja: 'held ja', ko: 'held ko' });

async function startLoading(answer: (language: LanguageCode) => string | undefined, isConnected = true) {
  jest.useFakeTimers();
  simulatedNetwork.set(isConnected);
  const request = jest.fn(async (language: LanguageCode) => answer(language));
  const source = { name: 'useInitializeNames', request, ...keptIn(namesAtom) };
  const { result } = await renderHook(() => useReferenceLoader(source));
  // The promise of initialize is not awaited, since it can depend on a background step that needs
  // the clock to move.
  await act(async () => void result.current[2](isConnected));
  return { request, flags: () => result.current.slice(0, 2) };
}

/**
 * Equals the default delay of the task manager, so a single waiting task starts.
 */
const runBackgroundStep = () => act(() => jest.advanceTimersByTimeAsync(500));

test('loads the current language first, and a language that fails keeps what it held', async () => {
  const { request, flags } = await startLoading((language) => {
    if (language === 'ja') throw new Error('no answer');
    // An error and an empty answer are two ways to fail, and both must leave the held name alone.
    return language === 'ko' ? undefined : `new ${language}`;
  });
  expect(request.mock.calls).toEqual([['en']]);
  expect(flags()).toEqual([true, false]);

  await runBackgroundStep();
  // The second flag turns true although ja and ko brought nothing: it tells that the background
  // step is over.
  expect(flags()).toEqual([true, true]);
  expect(globalStore.get(namesAtom)).toEqual({
    en: 'new en',
    'zh-Hant': 'new zh-Hant',
    'zh-Hans': 'new zh-Hans',
    ja: 'held ja',
    ko: 'held ko',
  });
});

// The first pause before another try is 15 seconds, so 20 seconds cover it together with the
// background step that follows.
test.each<[string, () => unknown]>([
  ['after a pause', () => jest.advanceTimersByTimeAsync(20_000)],
  [
    'when the line is back',
    () => {
      simulatedNetwork.set(false);
      simulatedNetwork.set(true);
    },
  ],
  [
    'when the app comes back',
    () => {
      simulatedAppState.set('background');
      simulatedAppState.set('active');
    },
  ],
])('what was lost is asked for again %s, and only that', async (_, happen) => {
  let isLost = true;
  const { request } = await startLoading((language) => (isLost && language === 'ja' ? undefined : 'new'));
  await runBackgroundStep();
  isLost = false;
  request.mockClear();

  await act(async () => void (await happen()));
  await runBackgroundStep();
  expect(request.mock.calls).toEqual([['ja']]);
  expect(globalStore.get(namesAtom).ja).toBe('new');
});

test('an outage loses nothing', async () => {
  await startLoading(() => undefined);
  await runBackgroundStep();

  expect(globalStore.get(namesAtom)).toEqual(namesAtom.init);
});

test('offline, a held language counts as loaded, and nothing is requested until the line is back', async () => {
  const { request, flags } = await startLoading(() => 'new', false);
  await runBackgroundStep();

  expect(request).not.toHaveBeenCalled();
  expect(flags()).toEqual([true, false]);

  await act(() => simulatedNetwork.set(true));
  // The clock has not moved since the line came back, so the other four languages still wait for
  // their background step.
  expect(request.mock.calls).toEqual([['en']]);
});

test('an answer that repeats what is held is not stored again', () => {
  const listsAtom = atom<PerLanguage<string[]>>({ en: ['held'] });
  // An equal list in a new array: toBe below passes only if the store kept the old object.
  keptIn(listsAtom).store({ en: ['held'] });
  expect(globalStore.get(listsAtom)).toBe(listsAtom.init);
});

test('slow answers take three turns at the most, and a failure frees its own', async () => {
  jest.useFakeTimers();
  const request = jest.fn(() => new Promise<string>((_, reject) => setTimeout(reject, 5000)));
  for (let loader = 0; loader < 6; loader++) {
    const { result } = await renderHook(() =>
      useReferenceLoader({ name: 'slow', request, ...keptIn(namesAtom) }),
    );
    await act(async () => void result.current[2](true));
  }
  expect(request).toHaveBeenCalledTimes(3);

  // The first three fail after 5 seconds and hand their turns to the other three. The earliest
  // retry comes 15 seconds after a failure, so 10 seconds bring no seventh call.
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(request).toHaveBeenCalledTimes(6);
});

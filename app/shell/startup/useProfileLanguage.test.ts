/*
 * Checks that language changes reach the backend in order, and that the last one wins after a slow
 * request and a lost connection.
 */
import { userControllerGetProfile } from '@tarvo/api/operations';
import { setLanguage } from '@tarvo/core/language/setLanguage';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { startAs } from '@tarvo/testing/member';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { useProfileLanguage } from './useProfileLanguage';

test('the backend keeps the last language, though it was slow with the first and the line was gone', async () => {
  const operation = 'userControllerPatchProfile';
  await startAs('mira');
  // Slows only the first update by 200 ms, so the later changes can arrive while it is under way.
  sandbox.fault({ operation, delayMs: 200, times: 1 });
  await renderHookInApp(() => useProfileLanguage(true));
  await act(() => simulatedNetwork.set(false));
  await act(() => setLanguage('ja'));
  await act(() => setLanguage('ko'));
  await act(() => simulatedNetwork.set(true));
  // Exactly two requests may exist: 'ja' was replaced by 'ko' while offline and is never sent.
  await waitFor(() =>
    expect(sandbox.requests(operation)).toMatchObject([
      { body: { language: 'en' }, status: 200 },
      { body: { language: 'ko' }, status: 200 },
    ]),
  );
  // Asks the backend itself, since the request list shows only what was sent.
  const { data } = await userControllerGetProfile();
  expect(data.data).toMatchObject({ language: 'ko' });
});

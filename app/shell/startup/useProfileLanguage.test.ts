import { setLanguage } from '@tarvo/core/language/setLanguage';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { startAs } from '@tarvo/testing/member';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { useProfileLanguage } from './useProfileLanguage';

test('the backend hears of a language that was chosen offline once the line is back', async () => {
  await startAs('mira');
  await renderHookInApp(() => useProfileLanguage(true));
  await act(() => simulatedNetwork.set(false));
  await act(() => setLanguage('ja'));
  await act(() => setLanguage('ko'));
  await act(() => simulatedNetwork.set(true));
  await waitFor(() =>
    expect(sandbox.requests('userControllerPatchProfile').map(({ body }) => body)).toEqual([
      { language: 'en' },
      { language: 'ko' },
    ]),
  );
});

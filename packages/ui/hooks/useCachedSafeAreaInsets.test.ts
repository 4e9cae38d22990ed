/*
 * Checks that the insets are remembered side by side, not as a whole set.
 */
import { simulatedInsets } from '@tarvo/platform/safeArea/index.web';
import { renderHookInApp } from '@tarvo/testing/render';
import { act } from '@testing-library/react-native';
import { useCachedSafeAreaInsets } from './useCachedSafeAreaInsets';

test('each inset grows with the platform, but never shrinks', async () => {
  simulatedInsets.set({ top: 47, right: 0, bottom: 20, left: 0 });
  const { result } = await renderHookInApp(useCachedSafeAreaInsets);
  await act(() => simulatedInsets.set({ top: 0, right: 0, bottom: 34, left: 0 }));
  // The top keeps 47 although the platform now reports 0, while the bottom follows from 20 to 34.
  expect(result.current).toEqual({ top: 47, right: 0, bottom: 34, left: 0 });
});

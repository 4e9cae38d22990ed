/*
 * Checks that a second send during the first does no work, and that the stage still ends as
 * stored.
 */
import { renderHookInApp } from '@tarvo/testing/render';
import { act } from '@testing-library/react-native';
import { useHoldStage } from './useHoldStage';

test('two presses store the details once', async () => {
  const { result } = await renderHookInApp(() => useHoldStage(async () => 'renewed'));
  const store = jest.fn(async () => true);
  // Taken once, so both calls use the same function with no redraw between them.
  const send = result.current[2];
  await act(() => Promise.all([send(store), send(store)]));
  expect(store).toHaveBeenCalledTimes(1);
  expect(result.current[0]).toBe('stored');
});

/*
 * Runs the hook in a started app whose member is already stored, to show which changes count as a
 * login or logout.
 */
import { startAs } from '@tarvo/testing/member';
import { renderHookInApp } from '@tarvo/testing/render';
import { act, waitFor } from '@testing-library/react-native';
import { useAuth } from './authContext';
import { useOnLoginChange } from './useOnLoginChange';

test('the arrival of a member’s profile is no login, and a logout is told once', async () => {
  await startAs('mira');
  const callback = jest.fn();
  const { result } = await renderHookInApp(() => {
    useOnLoginChange(callback);
    return useAuth();
  });
  // By now the profile has arrived, while the stored member id has stayed the same since the
  // mount.
  await waitFor(() => expect(result.current.isLoggedIn).toBe(true));
  expect(callback).not.toHaveBeenCalled();
  await act(() => result.current.logout());
  expect(callback).toHaveBeenCalledTimes(1);
});

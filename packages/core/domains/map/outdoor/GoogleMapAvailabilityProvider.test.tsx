/*
 * Switches the simulated network off and on and waits for the availability to follow.
 */
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { GoogleMapAvailabilityProvider, useGoogleMapAvailability } from './GoogleMapAvailabilityProvider';

test('the map service is tested again at every change of the network', async () => {
  const { result } = await renderHook(useGoogleMapAvailability, { wrapper: GoogleMapAvailabilityProvider });

  // Offline comes first because the provider starts out as available: only a real check can turn
  // it to false.
  for (const isConnected of [false, true]) {
    await act(() => simulatedNetwork.set(isConnected));
    await waitFor(() => expect(result.current.isGoogleMapAvailable).toBe(isConnected), { timeout: 10_000 });
  }
}, 30_000);

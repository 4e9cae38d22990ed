/*
 * Lets the weather request fail, leaves the app and returns, and expects a temperature to appear.
 */
import { testQueryClient } from '@tarvo/testing/queryClient';
import { renderScreen } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { leaveAndReturn } from '@tarvo/testing/steps';
import { screen, waitFor } from '@testing-library/react-native';
import { WeatherView } from './WeatherView';

test('weather that could not be had is asked for again when the app returns', async () => {
  sandbox.fault({ operation: 'weatherControllerGetWeatherData', status: 500 });
  await renderScreen('Home', () => <WeatherView />);
  const [query] = testQueryClient().getQueryCache().getAll();
  // The failure must be settled before the faults are cleared, or a late retry could succeed
  // without the return.
  await waitFor(() => expect(query?.state.status).toBe('error'), { timeout: 5000 });

  sandbox.clearFaults();
  await leaveAndReturn();
  // Matches a reading such as 31˚C, but not the dash shown without data.
  await screen.findByText(/^\d+˚C$/);
});

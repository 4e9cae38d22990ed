/*
 * Tests the nearby cards hook against a simulated indoor map whose answer and delay are set by
 * each test. Covered are unusable answers and a slow answer that is overtaken by a newer one.
 */
import { simulatedIndoorMap } from '@tarvo/platform/indoorMap/index.web';
import { failDeviceCall } from '@tarvo/platform/simulator/deviceLog';
import { renderHookInApp } from '@tarvo/testing/render';
import { lateInTheEvening, storeShops } from '@tarvo/testing/shops';
import { act, waitFor } from '@testing-library/react-native';
import { useNearbyCards } from './useNearbyCards';

const CAROUSEL = { carouselItemType: 'Shop', maxWalkingDistanceInMinutes: 5 };

/**
 * Walking times fall as the index rises, 200 then 199 seconds, so sorting by time would reverse
 * the list and be noticed.
 */
const answerWith = (...ids: string[]) =>
  simulatedIndoorMap.placesAnswer.set(
    JSON.stringify(ids.map((externalId, index) => ({ externalId, walkingDurationInSeconds: 200 - index }))),
  );

const open = () =>
  renderHookInApp((option: string) => useNearbyCards(CAROUSEL, option), { initialProps: 'gate_5' });

beforeEach(() => {
  lateInTheEvening();
  storeShops();
});

// The undefined case makes the device call itself fail instead of returning a bad answer.
test.each(['null', '{}', '[null]', 'oops', undefined])('the answer %s gives no cards', async (answer) => {
  if (answer) simulatedIndoorMap.placesAnswer.set(answer);
  else failDeviceCall('indoorMap');
  const { result } = await open();
  await waitFor(() => expect(result.current).toEqual([]));
});

test('the latest option keeps its cards, in the order of the answer', async () => {
  simulatedIndoorMap.placesDelayMs.set(60_000);
  const { result, rerender } = await open();
  simulatedIndoorMap.placesDelayMs.set(0);
  answerWith('cedar_0', 'aster_0');
  await rerender('your_location');

  answerWith('dome_0');
  // Lets the delayed lookup for gate_5 finish. Its Dome card must not replace those of
  // your_location.
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(result.current?.map(({ title }) => title)).toEqual(['Cedar', 'Aster']);
});

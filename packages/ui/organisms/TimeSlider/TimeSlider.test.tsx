/*
 * Checks the slider through its label and its onRangeChange calls, with simulated pan gestures and
 * an accessibility action.
 */
import { renderInApp } from '@tarvo/testing/render';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import type { Thumb } from './sliderRules';
import { TimeSlider } from './TimeSlider';

/**
 * BEGAN must come first, since the thumb records there the minutes that the translation is added
 * to.
 */
const drag = (thumb: Thumb, translationX: number) =>
  act(() =>
    fireGestureHandler(getByGestureTestId(`timeSlider_${thumb}`), [
      { state: State.BEGAN },
      { state: State.ACTIVE, translationX: 0 },
      { translationX },
      { state: State.END, translationX },
    ]),
  );

test.each([
  [0, 1439, '00:00-23:59'],
  [600, 610, '10:00-10:30'],
  [1440, 1440, '23:30-23:59'],
  [900, 300, '05:00-15:00'],
  [44, 46, '00:30-01:00'],
])('new initial values %d and %d show as %s', async (start, end, shown) => {
  // Starts from another range and renders again, so the values pass through the hook's effect and
  // not its initial state.
  await renderInApp(<TimeSlider initialStartMinutes={120} initialEndMinutes={180} />);
  await screen.rerender(<TimeSlider initialStartMinutes={start} initialEndMinutes={end} />);
  expect(screen.getByText(shown)).toBeOnTheScreen();
});

test('thumbs move in half hours, stop short of each other, and report once for each drag', async () => {
  const onRangeChange = jest.fn();
  await renderInApp(<TimeSlider onRangeChange={onRangeChange} />);
  // Until a layout arrives the track has no width, and even a short drag would run to the limit.
  const trackArea = screen.getByLabelText('Start time').parent;
  if (trackArea)
    await fireEvent(trackArea, 'layout', {
      nativeEvent: { layout: { width: 288 + 28 } },
    });

  await drag('start', 10);
  await drag('end', 50);
  await drag('end', -144);
  await drag('start', 500);
  await fireEvent(screen.getByLabelText('End time'), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });

  // The track is 288 wide, so one point is 5 minutes. 10 points give 50, snapped to 60. The second
  // drag cannot pass 1440 but still reports. 500 points stop at 690, half an hour before the end.
  expect(onRangeChange.mock.calls).toEqual([
    [60, 1440],
    [60, 1440],
    [60, 720],
    [690, 720],
    [690, 750],
  ]);
});

/*
 * Checks the folding frame by feeding it layout events and reading the animated height, as nothing
 * is really laid out in a test.
 */
import { renderInApp } from '@tarvo/testing/render';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import Animated, { getAnimatedStyle } from 'react-native-reanimated';
import { useFold } from './useFold';

function OpenFrame() {
  const { frameStyle, onContentLayout } = useFold(true, 300);
  return (
    <Animated.View style={frameStyle} testID="frame">
      <View onLayout={onContentLayout} testID="content" />
    </Animated.View>
  );
}

test('a frame follows the height of its content, and stays open while its screen is covered', async () => {
  jest.useFakeTimers();
  await renderInApp(<OpenFrame />);
  const heights = [];
  // The 0 stands for a covered screen and must leave the frame at 80; the 60 shows that it can
  // still shrink.
  for (const height of [80, 0, 60]) {
    await fireEvent(screen.getByTestId('content'), 'layout', { nativeEvent: { layout: { height } } });
    // Matches the duration given to the hook, so each height is read after its animation has
    // ended.
    await act(() => jest.advanceTimersByTime(300));
    heights.push(getAnimatedStyle(screen.getByTestId('frame')).maxHeight);
  }
  expect(heights).toEqual([80, 80, 60]);
});

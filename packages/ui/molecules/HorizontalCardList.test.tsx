/*
 * Checks that the card list gives scrolling back to its parent after each drag, including one cut
 * short by unmounting.
 */
import { renderInApp } from '@tarvo/testing/render';
import { fireEvent, screen } from '@testing-library/react-native';
import { HorizontalCardList } from './HorizontalCardList';

test('lets go of the list around it after a swipe, and when it is removed in mid-swipe', async () => {
  const setEnabled = jest.fn();
  await renderInApp(
    <HorizontalCardList
      data={[1]}
      renderItem={() => null}
      setParentScrollEnabled={setEnabled}
      testID="cards"
    />,
  );
  for (const event of ['scrollBeginDrag', 'scrollEndDrag', 'scrollBeginDrag'])
    await fireEvent(screen.getByTestId('cards'), event, { nativeEvent: {} });
  // The second drag has no end event, so the last `true` can come only from the clean-up on
  // unmount.
  await screen.unmount();
  expect(setEnabled.mock.calls).toEqual([[false], [true], [false], [true]]);
});

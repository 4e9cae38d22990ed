/*
 * Checks which way and how far one frame scrolls for a held card, and that stopping ends it: the
 * 100 ms after the stop must add no scrollTo.
 */
import { renderHook } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { useTravelDocumentsAutoScroll } from './useTravelDocumentsAutoScroll';

const BOTTOM = Dimensions.get('window').height;

// Cards of 200 make the edge zone 300 high. Offset 40 and finger 250 give 290, which is inside, so
// the list goes from 40 to 30.
test.each([
  ['near the top of the stack', 40, 250, 30],
  ['at the top edge of a list that has scrolled far', 600, 50, 590],
  ['at the top edge of a list that has not scrolled', 0, 50, undefined],
  ['between the edges', 600, 250, undefined],
  ['near the bottom edge', 40, BOTTOM - 299, 50],
])('a card held %s', async (_where, offset, fingerY, expected) => {
  jest.useFakeTimers();
  const { result } = await renderHook(() => useTravelDocumentsAutoScroll({ cardHeight: 200 }));
  const scrollTo = jest.fn();
  Object.assign(result.current.scrollViewRef, { current: { scrollTo } });

  result.current.handleScroll(offset);
  result.current.handleDragPosition(fingerY);
  jest.runOnlyPendingTimers();
  result.current.handleStopAutoScroll();
  jest.advanceTimersByTime(100);
  expect(scrollTo.mock.calls).toEqual(expected ? [[{ y: expected, animated: false }]] : []);
});

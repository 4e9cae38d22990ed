/*
 * Feeds scroll positions to a list of four items and checks which pages are reported.
 */
import { renderInApp } from '@tarvo/testing/render';
import { fireEvent, screen } from '@testing-library/react-native';
import { SnapList } from './SnapList';

test('reports each page once as it comes into view, and the last one at the end of the row', async () => {
  const onPageChange = jest.fn();
  await renderInApp(
    <SnapList
      data={[0, 1, 2, 3]}
      renderItem={() => null}
      interval={100}
      onPageChange={onPageChange}
      testID="row"
    />,
  );
  // With items 100 apart: -60 and 40 give page 0, already current; 60 gives 1 and 100 repeats it;
  // 150 passes the end mark of 400 - 250 - 1 = 149, so it gives 3; 0 returns to 0.
  for (const x of [-60, 40, 60, 100, 150, 0]) {
    await fireEvent.scroll(screen.getByTestId('row'), {
      nativeEvent: {
        contentOffset: { x, y: 0 },
        contentSize: { width: 400, height: 50 },
        layoutMeasurement: { width: 250, height: 50 },
      },
    });
  }
  expect(onPageChange.mock.calls).toEqual([[1], [3], [0]]);
});

/*
 * Checks that RecyclingCell passes a layout on to its current handler only.
 */
import { render, screen } from '@testing-library/react-native';
import { RecyclingCell } from './RecyclingCell';

test('a late layout goes to the row that the cell shows now, and nowhere once the cell is gone', async () => {
  const [firstRow, secondRow] = [jest.fn(), jest.fn()];
  await render(<RecyclingCell testID="cell" onLayout={firstRow} />);
  // The handler of the first render is kept and called by hand later, in the way that a delayed
  // report would arrive.
  const reportLate = screen.getByTestId('cell').props.onLayout;

  await screen.rerender(<RecyclingCell testID="cell" onLayout={secondRow} />);
  reportLate();
  await screen.unmount();
  reportLate();

  expect(firstRow).not.toHaveBeenCalled();
  expect(secondRow).toHaveBeenCalledTimes(1);
});

/*
 * Presses the accordion's single button in each mode and compares the calls of `onToggle`. The
 * button bears the title when the whole header is pressable, and the arrow's own label when only
 * the arrow is.
 */
import { renderInApp } from '@tarvo/testing/render';
import { fireEvent, screen } from '@testing-library/react-native';
import { Accordion } from './Accordion';

// The last column lists the arguments of each call, so an empty list means that the press was
// ignored.
test.each([
  [{}, 'Charges', [[true]]],
  [{ isExpanded: true }, 'Charges', [[false]]],
  [{ isDisabled: true }, 'Charges', []],
  [{ isOnlyArrowPressable: true }, 'Details', [[true]]],
  [{ isOnlyArrowPressable: true, isDisabled: true }, 'Details', []],
])('with %j its one button is %j and reports %j', async (props, name, reports) => {
  const onToggle = jest.fn();
  await renderInApp(<Accordion title="Charges" onToggle={onToggle} {...props} />);
  expect(screen.getAllByRole('button')).toHaveLength(1);
  await fireEvent.press(screen.getByRole('button', { name }));
  expect(onToggle.mock.calls).toEqual(reports);
});

/*
 * Checks the sum that moves a bubble into the margins, and who decides whether the tooltip is
 * open.
 */
import { renderInApp } from '@tarvo/testing/render';
import { fireEvent, screen } from '@testing-library/react-native';
import { Tooltip } from './Tooltip';
import { shiftIntoMargins } from './tooltipLayout';

// The window is 390 wide with margins of 16, so a bubble of 230 may begin anywhere from 16 to 144.
test.each([
  [-105, 121],
  [40, 0],
  [200, -56],
  [Number.NaN, 0],
])('a bubble that begins at %d moves by %d', (left, shift) => {
  expect(shiftIntoMargins({ left, width: 230 }, 390, 16)).toBe(shift);
});

test('taps open and close it, unless the caller decides', async () => {
  await renderInApp(<Tooltip>Boarding starts</Tooltip>);
  await fireEvent.press(screen.getByRole('button'));
  // The bubble is mounted but still transparent, because this test reports no layout for it.
  expect(screen.getByText('Boarding starts')).not.toBeVisible();
  await fireEvent.press(screen.getByRole('button'));
  expect(screen.queryByText('Boarding starts')).toBeNull();

  await screen.rerender(<Tooltip tipShadowBoxVisible>Boarding starts</Tooltip>);
  expect(screen.getByText('Boarding starts')).toBeOnTheScreen();
});

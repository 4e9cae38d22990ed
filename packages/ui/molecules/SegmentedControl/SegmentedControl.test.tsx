/*
 * Checks that the control keeps its selection when `defaultValue` changes, and that it reports
 * presses on the selected tab as well.
 */
import { renderInApp } from '@tarvo/testing/render';
import { fireEvent, screen } from '@testing-library/react-native';
import { SegmentedControl } from './SegmentedControl';

const OPTIONS = [
  { label: 'Coupons', value: 'coupons' },
  { label: 'Gifts', value: 'gifts' },
];

test('holds its own selection, and reports every press', async () => {
  const onChange = jest.fn();
  await renderInApp(<SegmentedControl options={OPTIONS} defaultValue={OPTIONS[1]} onChange={onChange} />);
  // The first showing chose Gifts, so it must still be selected after the default becomes Coupons.
  await screen.rerender(<SegmentedControl options={OPTIONS} defaultValue={OPTIONS[0]} onChange={onChange} />);
  await fireEvent.press(screen.getByRole('tab', { name: 'Gifts', selected: true }));
  await fireEvent.press(screen.getByRole('tab', { name: 'Coupons' }));

  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Coupons');
  // The first press changes nothing on screen, yet it is reported.
  expect(onChange.mock.calls).toEqual([[OPTIONS[1]], [OPTIONS[0]]]);
});

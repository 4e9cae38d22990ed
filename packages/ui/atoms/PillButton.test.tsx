/*
 * Checks the timing of PillButton on fake timers and its colours through the rendered styles. The
 * press helper finds the button by its accessible name, which must stay the same while a spinner
 * stands in for the text.
 */
import { renderInApp } from '@tarvo/testing/render';
import { passTime } from '@tarvo/testing/steps';
import { fireEvent, screen } from '@testing-library/react-native';
import { COLORS } from '../tokens/colors';
import { PillButton, type PillButtonProps } from './PillButton';

const press = () => fireEvent.press(screen.getByRole('button', { name: 'Book' }));

beforeEach(() => jest.useFakeTimers());

test('stays busy and deaf until 300 ms after its last loading phase', async () => {
  const onPress = jest.fn();
  const button = (isLoading: boolean) => (
    <PillButton isLoading={isLoading} onPress={onPress}>
      Book
    </PillButton>
  );
  await renderInApp(button(true));
  await screen.rerender(button(false));
  await passTime(200);
  await screen.rerender(button(true));
  await screen.rerender(button(false));
  // Counted from the second end of loading, 299 ms is just short of the default 300. A wait left
  // over from the first phase would have run out after 100 of them and let the press through.
  await passTime(299);
  await press();
  expect(screen.queryByText('Book')).toBeNull();
  expect(onPress).not.toHaveBeenCalled();

  await passTime(1);
  await press();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('drops presses within the throttle, even when the first press brought a new handler', async () => {
  const onPress = jest.fn();
  // Each call makes a new arrow function around the same mock, so the handler changes with the
  // rerender while its calls are still counted together.
  const button = () => (
    <PillButton throttleMs={1000} onPress={() => onPress()}>
      Book
    </PillButton>
  );
  await renderInApp(button());
  await press();
  await screen.rerender(button());
  await passTime(500);
  await press();
  expect(onPress).toHaveBeenCalledTimes(1);
  // This is 1100 ms after the first press and so past the throttle of 1000. A throttle that
  // compared clock times would see a negative gap below and drop the press.
  await passTime(600);
  // The phone's owner, or the network, sets its clock back.
  jest.setSystemTime(0);
  await press();
  expect(onPress).toHaveBeenCalledTimes(2);
});

// The second row keeps its blue fill but still gets the grey label. In the last row textColor
// beats textStyle, so the label is red and not pink.
test.each<[PillButtonProps, fill: string, label: string]>([
  [{ variant: 'primaryBlue', disabled: true }, COLORS.lightGray, COLORS.mediumGray],
  [
    { variant: 'primaryBlue', disabled: true, isDisabledStyleEnabled: false },
    COLORS.darkBlue,
    COLORS.mediumGray,
  ],
  [{ variant: 'listFilter', isActive: true }, COLORS.yellow, COLORS.darkBlue],
  [{ variant: 'logOut', textStyle: { color: 'pink' }, textColor: 'red' }, COLORS.white, COLORS.red],
])('lays its looks over one another: %j', async (props, backgroundColor, color) => {
  await renderInApp(<PillButton {...props}>Book</PillButton>);
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor });
  expect(screen.getByText('Book')).toHaveStyle({ color });
});

/*
 * Checks when the field shows its own clear button, what a press on it reports, and which text
 * stands below the input.
 */
import { renderInApp } from '@tarvo/testing/render';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { TextInputField, type TextInputFieldProps } from './TextInputField';

// A row holds the platform, the props laid over a field with the value "A", and whether the button
// is expected after focus. The explicit undefined in the third row counts as given and turns
// clearing off, unlike the missing prop in the first.
test.each<['android' | 'ios', TextInputFieldProps, boolean]>([
  ['android', {}, true],
  ['android', { value: '' }, false],
  ['android', { isClearable: undefined }, false],
  ['android', { suffixElement: <Text>km</Text> }, false],
  ['ios', {}, false],
  ['ios', { isCustomClearButton: true }, true],
])('on %s with %p the own clear button shows while editing: %s', async (os, props, isShown) => {
  await renderInApp(<TextInputField title="Name" value="A" clearButtonTestID="clear" {...props} />, { os });
  // Without focus there is no button, even in the rows that expect one later.
  expect(screen.queryByTestId('clear')).toBeNull();
  await fireEvent(screen.getByLabelText('Name'), 'focus');
  expect(screen.queryByTestId('clear') !== null).toBe(isShown);
});

test('clearing reports the empty text, and an error replaces the description', async () => {
  const onChangeText = jest.fn();
  await renderInApp(
    <TextInputField
      title="Name"
      value="A"
      description="As in your passport"
      error="Too short"
      onChangeText={onChangeText}
    />,
  );
  await fireEvent(screen.getByLabelText('Name'), 'focus');
  await fireEvent.press(screen.getByRole('button', { name: 'Clear text' }));
  // The test leaves value at "A", so only the report is checked, not an emptied field.
  expect(onChangeText.mock.calls).toEqual([['']]);
  expect(screen.getByRole('alert')).toHaveTextContent('Too short');
  expect(screen.queryByText('As in your passport')).toBeNull();
});

import { startAs } from '@tarvo/testing/member';
import { renderScreen } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { fireEvent, screen } from '@testing-library/react-native';
import { EditPasswordScreen } from './EditPasswordScreen/EditPasswordScreen';
import { MeScreen } from './MeScreen/MeScreen';

beforeEach(() => startAs('mira'));

test('without its carousel and its balance, the member’s page still offers the logout', async () => {
  sandbox.fault({ operation: 'issControllerGetMemberBalances', status: 500 });
  await renderScreen('Me', MeScreen);
  expect(await screen.findByText('Log out')).toBeOnTheScreen();
  expect(await screen.findAllByText('-')).toHaveLength(2);
  expect(screen.getByRole('button', { name: 'Use now' })).toBeDisabled();
}, 30_000);

test('a password is checked while it is typed, and kept when the change fails', async () => {
  const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);
  const submit = () => screen.getByRole('button', { name: 'Submit' });
  sandbox.fault({ operation: 'userControllerChangePassword', status: 500 });
  await renderScreen('EditPasswordScreen', EditPasswordScreen);

  await type('Confirm New Password', 'Abcdefg1');
  await type('New Password', 'abcdefg1');
  expect(screen.getByText('Invalid password format.')).toBeOnTheScreen();
  expect(screen.getByText('Does not match with the new password.')).toBeOnTheScreen();
  expect(submit()).toBeDisabled();

  await type('New Password', 'Abcdefg1');
  await fireEvent.press(submit());
  await screen.findByText('Sorry! Please try again.');
  expect(screen.getAllByDisplayValue('Abcdefg1')).toHaveLength(2);
});

/*
 * Runs the member's screens against sandboxed services, logged in as the same member each time.
 * Faults make an operation fail, and holds keep its answer back until the test releases it, which
 * fixes the order of events in the tests about late answers. The checks look at what is on screen,
 * what was requested, what reached the wallet and where navigation stands.
 */
import { getUserCredentialsStore } from '@tarvo/core/auth/credentials';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { memberNamed } from '@tarvo/sandbox/services/identity/members';
import { startAs } from '@tarvo/testing/member';
import { renderScreen } from '@tarvo/testing/render';
import { renderInStack } from '@tarvo/testing/renderStack';
import { sandbox } from '@tarvo/testing/sandbox';
import { drawAnswers, pressButton } from '@tarvo/testing/steps';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { EditPasswordScreen } from './EditPasswordScreen/EditPasswordScreen';
import { MeScreen } from './MeScreen/MeScreen';

const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);
const submit = () => screen.getByRole('button', { name: 'Submit' });

beforeEach(() => startAs('mira'));

test('without its carousel and its balance, the member’s page still offers the logout', async () => {
  sandbox.fault({ operation: 'issControllerGetMemberBalances', status: 500 });
  await renderScreen('Me', MeScreen);
  expect(await screen.findByText('Log out')).toBeOnTheScreen();
  // One dash is for the points and one for the dollars. The dashes in the reward card would not
  // count, as they stand inside longer texts.
  expect(await screen.findAllByText('-')).toHaveLength(2);
  expect(screen.getByRole('button', { name: 'Use now' })).toBeDisabled();
}, 30_000);

test('the points are asked for once the member’s number is known', async () => {
  await renderScreen('Me', MeScreen);
  await screen.findByText('Hi Mira,');
  await drawAnswers();
  const asked = sandbox.requests('issControllerGetMemberBalances').map(({ query }) => query?.memberNumber);
  // Comparing the whole list also proves the count: a request sent before the number was known
  // would add a second entry.
  expect(asked).toEqual([memberNamed('mira').id]);
});

test('a pass that comes after its card was closed stays out of the wallet', async () => {
  const operation = 'userControllerGenerateGoogleMembershipCard';
  sandbox.fault({ operation, status: 500 });
  await renderScreen('Me', MeScreen);
  await screen.findByText('Hi Mira,');
  await drawAnswers();
  // From here the answer waits until answer() is called, so the card is surely closed before the
  // pass arrives.
  const answer = sandbox.hold({ operation });
  await pressButton('Membership card');
  await pressButton('Add to wallet');
  await pressButton('Close');
  answer();
  await drawAnswers();
  // An empty log means that the wallet was not even asked whether it can take passes.
  expect(deviceLog('phoneWallet')).toEqual([]);
});

test('a password is checked while it is typed, and kept when the change fails', async () => {
  sandbox.fault({ operation: 'userControllerChangePassword', status: 500 });
  await renderScreen('EditPasswordScreen', EditPasswordScreen);

  // The confirmation goes in first, so that the new password can break both rules at once:
  // abcdefg1 has no capital letter and differs from Abcdefg1.
  await type('Confirm New Password', 'Abcdefg1');
  await type('New Password', 'abcdefg1');
  expect(screen.getByText('Invalid password format.')).toBeOnTheScreen();
  expect(screen.getByText('Does not match with the new password.')).toBeOnTheScreen();
  expect(submit()).toBeDisabled();

  await type('New Password', 'Abcdefg1');
  await fireEvent.press(submit());
  await screen.findByText('Sorry! Please try again.');
  // Two matches, one for the new password and one for its confirmation: the failure has emptied
  // neither field.
  expect(screen.getAllByDisplayValue('Abcdefg1')).toHaveLength(2);
});

test('who was elsewhere while the password changed does not come back to the member’s pages', async () => {
  const answer = sandbox.hold({ operation: 'userControllerChangePassword' });
  await renderInStack('EditPasswordScreen', EditPasswordScreen, { leadsTo: ['SettingsScreen', 'BottomTab'] });
  await type('New Password', 'Abcdefg1');
  await type('Confirm New Password', 'Abcdefg1');
  await fireEvent.press(submit());
  // The member moves on while the change is still pending, so the answer meets a screen that is no
  // longer in front.
  await act(() => navigationRef.navigate('SettingsScreen'));
  answer();
  // Empty credentials show that the change went through and ended the session. Going back before
  // that would test nothing.
  await waitFor(async () => expect(await getUserCredentialsStore()).toEqual({}));
  await act(() => navigationRef.goBack());
  // The way back from the settings must skip the password screen and end at the tabs.
  expect(navigationRef.getCurrentRoute()?.name).toBe('BottomTab');
});

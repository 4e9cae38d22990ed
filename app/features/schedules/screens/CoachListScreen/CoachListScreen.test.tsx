/*
 * Checks on the rendered coach list how a search without results is undone, by typing a blank or
 * by leaving the screen. Both tests start from searchInVain, which waits for the coaches before it
 * types.
 */
import { StackActions } from '@react-navigation/native';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { renderInStack } from '@tarvo/testing/renderStack';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { CoachListScreen } from './CoachListScreen';

const input = () => screen.getByTestId('transportSearch_search_inputText');

async function searchInVain() {
  await renderInStack('CoachListScreen', CoachListScreen, {
    params: { refetchOnFocus: false },
    leadsTo: ['PlaceholderScreen'],
  });
  await screen.findAllByText('Counters 01-16');
  await fireEvent.changeText(input(), 'zzzz');
  // While typing, the suggestions report the miss. The list itself does so after the submit.
  expect(screen.getByText(/No results found/)).toBeOnTheScreen();
  await fireEvent(input(), 'submitEditing');
  await screen.findByText('No results');
}

test('a blank in place of a search shows every coach', async () => {
  await searchInVain();
  await fireEvent.changeText(input(), ' ');
  await screen.findAllByText('Counters 01-16');
});

test('a search that was cleared on leaving no longer narrows the list on the return', async () => {
  await searchInVain();
  // Leaving blurs the list, which clears the search. The pop then returns to the same mounted
  // screen.
  await act(() => navigationRef.navigate('PlaceholderScreen'));
  await act(() => navigationRef.dispatch(StackActions.pop()));
  await screen.findAllByText('Counters 01-16');
  expect(input()).toHaveDisplayValue('');
  // One request in all, as refetchOnFocus is false and the return reuses the loaded day.
  expect(sandbox.requests('coachControllerGetCoachByFilter')).toHaveLength(1);
});

import { StackActions } from '@react-navigation/native';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { renderInStack } from '@tarvo/testing/renderStack';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { CoachListScreen } from './CoachListScreen';

test('a search that was cleared on leaving no longer narrows the list on the return', async () => {
  await renderInStack('CoachListScreen', CoachListScreen, {
    params: { refetchOnFocus: false },
    leadsTo: ['PlaceholderScreen'],
  });
  const input = () => screen.getByTestId('transportSearch_search_inputText');
  await screen.findAllByText('Counters 01-16');
  await fireEvent.changeText(input(), 'zzzz');
  expect(screen.getByText(/No results found/)).toBeOnTheScreen();
  await fireEvent(input(), 'submitEditing');
  await screen.findByText('No results');

  await act(() => navigationRef.navigate('PlaceholderScreen'));
  await act(() => navigationRef.dispatch(StackActions.pop()));
  await screen.findAllByText('Counters 01-16');
  expect(input()).toHaveDisplayValue('');
  expect(sandbox.requests('coachControllerGetCoachByFilter')).toHaveLength(1);
});

import { StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import type { RouteTable } from '@tarvo/core/navigation/routes';
import { Blank } from '@tarvo/testing/Blank';
import { renderInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { CoachListScreen } from './CoachListScreen';

const Stack = createNativeStackNavigator<RouteTable>();

test('a search that was cleared on leaving no longer narrows the list on the return', async () => {
  await renderInApp(
    <Stack.Navigator>
      <Stack.Screen
        name="CoachListScreen"
        component={CoachListScreen}
        initialParams={{ refetchOnFocus: false }}
      />
      <Stack.Screen name="PlaceholderScreen" component={Blank} />
    </Stack.Navigator>,
  );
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

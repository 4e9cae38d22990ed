/*
 * Checks that the spinner starts again from zero after another screen has covered its own. The
 * first turn is broken off partway, so that an angle left over from it would show in the result.
 */
import { goBack, navigationRef } from '@tarvo/core/navigation/navigationRef';
import { renderInStack } from '@tarvo/testing/renderStack';
import { passTime } from '@tarvo/testing/steps';
import { act, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { CustomSpinner } from './CustomSpinner';

const Page = () => (
  <View testID="page">
    <CustomSpinner />
  </View>
);

function angle() {
  const [spinner] = screen.getByTestId('page').children;
  if (!spinner || typeof spinner === 'string') throw new Error('No spinner');
  return Number(/([\d.]+)deg/.exec(JSON.stringify(getAnimatedStyle(spinner)))?.[1]);
}

test('makes whole turns again when its screen has been covered', async () => {
  jest.useFakeTimers();
  await renderInStack('TravelDocumentsFlow', Page, { leadsTo: ['SettingsScreen'] });
  await passTime(700);
  await act(() => navigationRef.navigate('SettingsScreen'));
  await act(goBack);
  await passTime(1250);
  // 1250 ms make one turn of 1000 ms and a quarter, hence 90 degrees. The precision of -1 accepts
  // a difference below 5.
  expect(angle()).toBeCloseTo(90, -1);
});

/*
 * Runs the booking navigation against real stacks and reads the resulting routes from the
 * container. One case covers a landing opened from the tabs, the other a payment result shown
 * while two general stacks are open.
 */
import { StackActions } from '@react-navigation/native';
import { Blank } from '@tarvo/testing/Blank';
import { renderScreen } from '@tarvo/testing/render';
import { renderInStack } from '@tarvo/testing/renderStack';
import { act } from '@testing-library/react-native';
import { navigationRef } from '../../navigation/navigationRef';
import { goToLanding, showOverLanding } from './roadNavigation';

test('a landing that is asked for late opens over the tabs, not in their place', async () => {
  // With the tabs in front there is no general stack to replace, so the landing has to be pushed.
  await renderInStack('BottomTab', () => null, { leadsTo: ['GeneralStack'] });
  await act(async () => goToLanding('park'));
  expect(navigationRef.getRootState()?.routes[0]?.state?.routes).toMatchObject([
    { name: 'BottomTab' },
    { name: 'GeneralStack', params: { screen: 'ParkingBookingLandingScreen' } },
  ]);
});

test('a payment leaves no earlier step open in another stack', async () => {
  await renderScreen('GeneralStack', Blank);
  // The second stack covers the first, which stands for a step left open beneath; only one may
  // remain.
  await act(async () => navigationRef.dispatch(StackActions.push('GeneralStack')));
  const params = { bookingType: 'park', bookingRefNo: 'CP1' } as const;
  await act(async () => showOverLanding('park', 'PaymentResultFailedScreen', params));
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
});

import { renderInStack } from '@tarvo/testing/renderStack';
import { act } from '@testing-library/react-native';
import { navigationRef } from '../../navigation/navigationRef';
import { goToLanding } from './roadNavigation';

test('a landing that is asked for late opens over the tabs, not in their place', async () => {
  await renderInStack('BottomTab', () => null, { leadsTo: ['GeneralStack'] });
  await act(async () => goToLanding('park'));
  expect(navigationRef.getRootState()?.routes[0]?.state?.routes).toMatchObject([
    { name: 'BottomTab' },
    { name: 'GeneralStack', params: { screen: 'ParkingBookingLandingScreen' } },
  ]);
});

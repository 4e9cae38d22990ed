import { CommonActions, StackActions } from '@react-navigation/native';
import { leaveUnseen } from '../../navigation/leaveUnseen';
import { navigationRef } from '../../navigation/navigationRef';
import type { RouteName, RouteParams } from '../../navigation/routes';
import type { BookingType } from './bookingRecords';

// These go through the container, since a payment's callbacks run after their screen has left the stack.

interface Step {
  name: RouteName;
  params?: RouteParams[RouteName];
}

const LANDINGS = {
  park: 'ParkingBookingLandingScreen',
  valetPark: 'ValetParkingBookingLandingScreen',
} as const;

function generalStackInFront() {
  const front = navigationRef.getRootState()?.routes.at(-1);
  return front?.name === 'GeneralStack' ? front.state : undefined;
}

/** Takes so many screens off the general stack, or as many as it has, and shows this one, over those given. */
export function rebuildGeneralStack(dropped: number, shown: Step, beneath: Step[] = []) {
  const stack = generalStackInFront();
  if (!stack) {
    const { name: screen, params } = shown;
    return navigationRef.dispatch(CommonActions.navigate('GeneralStack', { screen, params }));
  }

  const kept = stack.routes.slice(0, -dropped).map(({ key, name, params }) => ({ key, name, params }));
  const routes = [...kept, ...beneath, shown];
  navigationRef.dispatch({
    ...CommonActions.reset({ index: routes.length - 1, routes }),
    target: stack.key,
  });
}

export function showAsOnlyScreen<Name extends RouteName>(name: Name, params: RouteParams[Name]) {
  rebuildGeneralStack(Infinity, { name, params });
}

/** Every way back ends at the landing. An earlier step would let the driver book, and pay, a second time. */
export function showOverLanding<Name extends RouteName>(
  type: BookingType,
  name: Name,
  params: RouteParams[Name],
) {
  // Such a step can also lie open beneath the map.
  const stacks = navigationRef.getRootState()?.routes.filter((route) => route.name === 'GeneralStack');
  for (const { key } of stacks?.slice(0, -1) ?? []) leaveUnseen(key);
  rebuildGeneralStack(Infinity, { name, params }, [{ name: LANDINGS[type] }]);
}

/** Swaps the whole general stack for a new one, so that the landing mounts afresh. */
export function goToLanding(type: BookingType, params?: RouteParams[(typeof LANDINGS)[BookingType]]) {
  // The driver may have gone back to the tabs meanwhile, which must not be what is replaced.
  const open = generalStackInFront() ? StackActions.replace : StackActions.push;
  navigationRef.dispatch(open('GeneralStack', { screen: LANDINGS[type], params }));
}

import { CommonActions, StackActions } from '@react-navigation/native';
import { navigationRef } from '../../navigation/navigationRef';
import type { RouteName, RouteParams } from '../../navigation/routes';

// These go through the container, since a payment's callbacks run after their screen has left the stack.

function generalStackInFront() {
  const front = navigationRef.getRootState()?.routes.at(-1);
  return front?.name === 'GeneralStack' ? front.state : undefined;
}

/** Takes so many screens off the general stack, or as many as it has, and shows this one. */
export function rebuildGeneralStack<Name extends RouteName>(
  dropped: number,
  name: Name,
  params: RouteParams[Name],
) {
  const stack = generalStackInFront();
  if (!stack) return navigationRef.dispatch(CommonActions.navigate('GeneralStack', { screen: name, params }));

  const kept = stack.routes.slice(0, -dropped).map(({ key, name, params }) => ({ key, name, params }));
  const routes = [...kept, { name, params }];
  navigationRef.dispatch({ ...CommonActions.reset({ index: kept.length, routes }), target: stack.key });
}

const BOOKING_STEPS = 3;

export function replaceBookingSteps<Name extends RouteName>(name: Name, params: RouteParams[Name]) {
  rebuildGeneralStack(BOOKING_STEPS, name, params);
}

export function showAsOnlyScreen<Name extends RouteName>(name: Name, params: RouteParams[Name]) {
  rebuildGeneralStack(Infinity, name, params);
}

/** Swaps the whole general stack for a new one, so that the screen mounts afresh. */
export function restartGeneralStack<Name extends RouteName>(screen: Name, params?: RouteParams[Name]) {
  // The driver may have gone back to the tabs meanwhile, which must not be what is replaced.
  const open = generalStackInFront() ? StackActions.replace : StackActions.push;
  navigationRef.dispatch(open('GeneralStack', { screen, params }));
}

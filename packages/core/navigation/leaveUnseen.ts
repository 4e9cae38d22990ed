import { CommonActions } from '@react-navigation/native';
import { navigationRef } from './navigationRef';

interface State {
  key?: string;
  type?: string;
  routes: Route[];
}

interface Route {
  key?: string;
  name: string;
  state?: State;
}

/** The navigators around a route, innermost first, each with its own route on the way there. */
function levelsAround(key: string, state: State = { routes: [] }): { state: State; route: Route }[] {
  for (const route of state.routes) {
    if (route.key === key) return [{ state, route }];
    const inner = levelsAround(key, route.state);
    if (inner.length > 0) return [...inner, { state, route }];
  }
  return [];
}

/**
 * Takes a screen that has done its work from beneath the one in front, lest the traveller come back to it. If it is alone
 * in its stack, that goes with it.
 */
export function leaveUnseen(key: string) {
  const levels = levelsAround(key, navigationRef.getRootState());
  const level = levels.find(({ state }) => state.type !== 'stack' || state.routes.length > 1);
  if (level?.state.type !== 'stack') return;
  const routes = level.state.routes.filter((route) => route !== level.route);
  navigationRef.dispatch({
    ...CommonActions.reset({ ...level.state, routes, index: routes.length - 1 }),
    target: level.state.key,
  });
}

const keysOf = (names: readonly string[], state?: State): string[] =>
  state?.routes.flatMap(({ key, name, state: inner }) => [
    ...(key && names.includes(name) ? [key] : []),
    ...keysOf(names, inner),
  ]) ?? [];

/** Closes these screens wherever they are open, also the one in front. */
export function leaveAll(names: readonly string[]) {
  for (const key of keysOf(names, navigationRef.getRootState())) leaveUnseen(key);
}

/**
 * Judges from the navigation state whether leaving the flight list is only a detour. The names of
 * the active routes decide first, and the list's own navigator is consulted only when they settle
 * nothing.
 */
interface StateOfNavigator {
  index?: number;
  routes: readonly { name: string; state?: StateOfNavigator }[];
  history?: readonly unknown[];
}

const FLIGHT_SCREENS = ['FlightInfoScreen', 'FlightFilterScreen', 'FlightScanScreen'];
const OTHER_STACKS = ['GeneralStack', 'MapStack'];

/**
 * Collects names from the outermost active route inwards. A state without an index counts its last
 * route as active.
 */
function activeRouteNames(state?: StateOfNavigator): string[] {
  const route = state?.routes.at(state.index ?? -1);
  return route ? [route.name, ...activeRouteNames(route.state)] : [];
}

const isFlightsEntry = (entry: unknown) =>
  typeof entry === 'object' && entry !== null && 'key' in entry && String(entry.key).startsWith('Flights');

/** Whether the list has only been covered by a screen from which the traveller returns to where they were. */
export function isNavigatingWithinFlightsContext(state?: StateOfNavigator, rootState?: StateOfNavigator) {
  const chain = activeRouteNames(rootState);
  if (chain.some((name) => FLIGHT_SCREENS.includes(name))) return true;
  // Must come after the flight screens: a chain of GeneralStack and FlightFilterScreen is a
  // detour, although it contains one of these stacks.
  if (chain.some((name) => OTHER_STACKS.includes(name))) return false;
  return isFlightsEntry(state?.history?.at(-1)) || FLIGHT_SCREENS.includes(state?.routes.at(-1)?.name ?? '');
}

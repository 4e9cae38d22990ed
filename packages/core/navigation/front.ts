import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useCallback } from 'react';
import { getRootState, navigationRef } from './navigationRef';
import { ReplacedContext } from './ReplaceablePage';

interface OpenRoute {
  key?: string;
  params?: object;
  state?: { index?: number; routes: OpenRoute[] };
}

/** The focused route of every navigator, outermost first. */
function focusedRoutes() {
  const routes: OpenRoute[] = [];
  let state: OpenRoute['state'] = getRootState();
  while (state) {
    const route: OpenRoute | undefined = state.routes[state.index ?? 0];
    if (route) routes.push(route);
    state = route?.state;
  }
  return routes;
}

let drawnRoutes: OpenRoute[] = [];
navigationRef.addListener('state', () => {
  drawnRoutes = focusedRoutes();
});

/**
 * Tells, whenever it is asked, whether the traveller is still on the screen that calls this. Outside screens they
 * always are. A handler may make several moves: it stays in front until the first of them has been drawn.
 */
export function useFrontCheck() {
  const navigation = use(NavigationContext);
  const key = use(NavigationRouteContext)?.key;
  const isReplaced = use(ReplacedContext);
  return useCallback(
    () =>
      !isReplaced?.current &&
      (!navigation || navigation.isFocused() || drawnRoutes.some((route) => route.key === key)),
    [navigation, key, isReplaced],
  );
}

/** Remembers the page in front, and tells later whether it is still there, and not for something else. */
export function rememberPage() {
  const page = focusedRoutes().at(-1);
  return () => !page || focusedRoutes().some(({ key, params }) => key === page.key && params === page.params);
}

/** Calls back each time when another page has come in front. */
export function onPageChange(callback: () => void) {
  let isStillThere = rememberPage();
  return navigationRef.addListener('state', () => {
    if (isStillThere()) return;
    isStillThere = rememberPage();
    callback();
  });
}

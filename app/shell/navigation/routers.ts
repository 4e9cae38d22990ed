import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import type { RouteName, RouteTable } from '@tarvo/core/navigation/routes';
import {
  BOTTOM_TAB_SCREEN_NAMES,
  GENERAL_SCREEN_NAMES,
  MAP_SCREEN_NAMES,
  ONBOARDING_SCREEN_NAMES,
} from '@tarvo/core/navigation/screenNames';

/** A screen that two navigators hold belongs to the first. */
const NAVIGATORS = Object.entries({
  GeneralStack: GENERAL_SCREEN_NAMES,
  BottomTab: BOTTOM_TAB_SCREEN_NAMES,
  MapStack: MAP_SCREEN_NAMES,
  OnboardingStack: ONBOARDING_SCREEN_NAMES,
});

type Payload = { name?: unknown; params?: unknown };
type Rewrite = (type: string, payload: Payload, state: NavigationState) => object | undefined;

/** A screen that is asked for by its bare name from outside its navigator is opened inside it. */
const openInItsNavigator: Rewrite = (type, { name: screen, params }) => {
  if (!['NAVIGATE', 'PUSH', 'REPLACE'].includes(type) || typeof screen !== 'string') return undefined;
  const [name] = NAVIGATORS.find(([, screens]) => Object.hasOwn(screens, screen)) ?? [];
  return name ? { name, params: { screen, params } } : undefined;
};

/** Navigating to a screen that is already in the stack returns to it, with the new parameters. */
const returnToExisting: Rewrite = (type) => (type === 'NAVIGATE' ? { pop: true } : undefined);

const STACKS = ['GeneralStack', 'MapStack'];

/** The map and the general stack open over one another, and neither throws the other away. */
const keepStacksAbove: Rewrite = (type, { name }, { routes }) => {
  const above = routes.slice(routes.findLastIndex((route) => route.name === name) + 1);
  const isCovered = STACKS.includes(String(name)) && above.some((route) => STACKS.includes(route.name));
  return type === 'NAVIGATE' && isCovered ? { pop: false } : undefined;
};

function routerWith(...rewrites: Rewrite[]) {
  return <State extends NavigationState, Action extends NavigationAction>(
    original: Router<State, Action>,
  ): Partial<Router<State, Action>> => ({
    getStateForAction(state, action, options) {
      const payload: Payload = { ...action.payload };
      for (const rewrite of rewrites) Object.assign(payload, rewrite(action.type, payload, state));
      return original.getStateForAction(state, { ...action, payload }, options);
    },
  });
}

export const nestedRouter = routerWith(returnToExisting);
export const mainRouter = routerWith(openInItsNavigator, returnToExisting, keepStacksAbove);

/** Content pages link to one another, so each page is a route of its own. */
export const getPageId = ({ params }: { params: RouteTable[RouteName] }) =>
  (params && 'pageId' in params && params.pageId) || undefined;

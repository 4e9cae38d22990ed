import { CommonActions } from '@react-navigation/native';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import type { AppNavigation } from '@tarvo/platform/simulator/controls';

export const simulatorNavigation: AppNavigation = {
  navigate: (name, params) => navigationRef.dispatch(CommonActions.navigate(name, params)),
  route() {
    const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
    return route && { name: route.name, params: route.params };
  },
  routeNames: () => (navigationRef.isReady() && navigationRef.getRootState()?.routeNames) || [],
  goBack() {
    if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  },
};

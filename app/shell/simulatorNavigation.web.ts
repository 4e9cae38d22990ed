/*
 * Lets the simulator's controls read and drive navigation through the app's shared ref. Reading
 * the route and going back check that the ref is ready first, whereas navigate dispatches straight
 * away.
 */
import { CommonActions } from '@react-navigation/native';
import { getRootState, navigationRef } from '@tarvo/core/navigation/navigationRef';
import type { AppNavigation } from '@tarvo/platform/simulator/controls';
import { union } from 'es-toolkit';
import { screenLoaders } from './navigation/screenLoaders';

export const simulatorNavigation: AppNavigation = {
  navigate: (name, params) => navigationRef.dispatch(CommonActions.navigate(name, params)),
  route() {
    const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
    return route && { name: route.name, params: route.params };
  },
  // Mounted names come first, without duplicates; before there is a root state, the loaders' names
  // stand alone.
  routeNames: () => union(getRootState()?.routeNames ?? [], Object.keys(screenLoaders)),
  goBack() {
    if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  },
};

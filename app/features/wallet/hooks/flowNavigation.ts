import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { permissionCheckAtom } from '@tarvo/core/domains/home/onboarding/permissionCheckAtom';
import { withoutExitConfirmation } from '@tarvo/core/domains/wallet/exitConfirmation';
import { rememberPage } from '@tarvo/core/navigation/front';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import type { RouteName, RouteParams } from '@tarvo/core/navigation/routes';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { atom } from 'jotai';

const latestFlowAtom = atom<symbol | undefined>(undefined);

/** Accepting the first-run terms leads to Home by itself, so whoever does that has not gone elsewhere. */
function rememberPlace() {
  const isAtTerms =
    navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === 'PersonaliseJourneyScreen';
  return isAtTerms ? () => true : rememberPage();
}

/** For a flow that is about to open: whether the traveller is still there, and has not asked for another one since. */
export function rememberFlow() {
  const flow = Symbol('flow');
  globalStore.set(latestFlowAtom, flow);
  const isStillThere = rememberPlace();
  return { isStillThere, isAwaited: () => isStillThere() && globalStore.get(latestFlowAtom) === flow };
}

/** A flow outlives the screen that started it, so it addresses the main stack and not that screen's navigator. */
function dispatchToMainStack(action: NavigationAction) {
  const target = navigationRef.getRootState()?.key;
  if (target) navigationRef.dispatch({ ...action, target });
}

export const replaceFocusedRoute = <Name extends RouteName>(name: Name, params: RouteParams[Name]) =>
  dispatchToMainStack(StackActions.replace(name, params));

export const clearExitFlag = () =>
  dispatchToMainStack(CommonActions.setParams({ exitWithConfirmation: false }));

export function popToTop() {
  if (navigationRef.getRootState()?.index)
    withoutExitConfirmation(() => dispatchToMainStack(StackActions.popToTop()));
}

/** Once the terms are accepted, no screen that asks for them may be left in the stack to go back to. */
export function popToTabs() {
  popToTop();
  if (navigationRef.getRootState()?.routes[0]?.name === 'BottomTab') return;
  withoutExitConfirmation(() => replaceFocusedRoute('BottomTab', { screen: 'Home' }));
}

export const showHome = () => navigationRef.navigate('BottomTab', { screen: 'Home', params: {} });

/** Until then a finished flow leads to Home, which makes the requests. */
export const hasAskedForPermissions = () => globalStore.get(permissionCheckAtom);

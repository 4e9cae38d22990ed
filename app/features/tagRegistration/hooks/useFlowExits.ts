import { CommonActions, useRoute } from '@react-navigation/native';
import { restartAtTagCentre } from '@tarvo/core/domains/tags/restartAtTagCentre';
import type { RouteName, RouteParams } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';

/** The ways out of a tag flow. None of them leaves its steps behind to go back to. */
export function useFlowExits() {
  const navigation = useTypedNavigation();
  const { key: ownKey, name: ownName, params: ownParams } = useRoute();

  return {
    toTagCentre() {
      // A modal opened from a tab lies on the main stack, which must not be reset.
      if (navigation.getState().routeNames.includes('LuggoCoordinatorScreen')) restartAtTagCentre(navigation);
      else navigation.replace('GeneralStack', { screen: 'LuggoCoordinatorScreen' });
    },
    /** The screen stays, over nothing but the tag centre. */
    forgetEarlierSteps() {
      const own = { key: ownKey, name: ownName, params: ownParams };
      navigation.dispatch(
        CommonActions.reset({ index: 1, routes: [{ name: 'LuggoCoordinatorScreen' }, own] }),
      );
    },
    /** Shows a screen over the one with which the stack began, or over the tag centre if that was this one. */
    overFirstScreen<Name extends RouteName>(name: Name, params: RouteParams[Name]) {
      const [first] = navigation.getState().routes;
      const base =
        first && first.key !== ownKey
          ? { key: first.key, name: first.name, params: first.params }
          : { name: 'LuggoCoordinatorScreen' };
      navigation.dispatch(CommonActions.reset({ index: 1, routes: [base, { name, params }] }));
    },
  };
}

import { StackActions } from '@react-navigation/native';
import { preserveNearbySelectionAtom } from '@tarvo/core/domains/shops/nearby/nearbyAtoms';
import type { RouteParams } from '@tarvo/core/navigation/routes';
import { useThrottledNavigation } from '@tarvo/core/navigation/useThrottledNavigation';
import { useSetAtom } from 'jotai';

/** For moves from the landing screen after which its nearby section must be found as it was left. */
export function useLeaveLanding() {
  const throttledNavigation = useThrottledNavigation();
  const setPreserved = useSetAtom(preserveNearbySelectionAtom);
  const preserve = () => setPreserved(true);

  function pushOnce<Stack extends 'GeneralStack' | 'MapStack'>(stack: Stack, params: RouteParams[Stack]) {
    preserve();
    throttledNavigation.dispatch(StackActions.push(stack, params));
  }

  return { preserve, pushOnce };
}

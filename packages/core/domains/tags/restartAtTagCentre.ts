import type { Navigation } from '../../navigation/routes';

/** Ends a flow on the general stack: nothing of it is left to go back to, and the entry chooses afresh. */
export function restartAtTagCentre(navigation: Pick<Navigation, 'reset'>) {
  navigation.reset({ index: 0, routes: [{ name: 'LuggoCoordinatorScreen' }] });
}

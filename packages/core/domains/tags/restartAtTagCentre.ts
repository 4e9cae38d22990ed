import type { Navigation } from '../../navigation/routes';

/**
 * Ends a flow on the general stack: nothing of it is left to go back to, and the entry chooses afresh. Whoever has
 * left the flow before a slow answer stays where they are.
 */
export function restartAtTagCentre(navigation: Pick<Navigation, 'isFocused' | 'reset'>) {
  if (!navigation.isFocused()) return;
  navigation.reset({ index: 0, routes: [{ name: 'LuggoCoordinatorScreen' }] });
}

import { createNavigationContainerRef } from '@react-navigation/native';
import type { RouteTable } from './routes';

/** The navigation container, for code outside screens. */
export const navigationRef = createNavigationContainerRef<RouteTable>();

export function goBack() {
  if (navigationRef.isReady()) navigationRef.goBack();
}

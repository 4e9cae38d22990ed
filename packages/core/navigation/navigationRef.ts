import { createNavigationContainerRef } from '@react-navigation/native';
import type { RouteTable } from './routes';

/** The navigation container, for code outside screens. */
export const navigationRef = createNavigationContainerRef<RouteTable>();

/** Nothing until the first navigator is drawn. */
export const getRootState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

export function goBack() {
  if (navigationRef.isReady()) navigationRef.goBack();
}

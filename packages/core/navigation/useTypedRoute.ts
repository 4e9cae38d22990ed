/*
 * Only types the route: nothing checks `Name` at run time.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RouteName, RouteTable } from './routes';

export const useTypedRoute = <Name extends RouteName = RouteName>() =>
  useRoute<RouteProp<RouteTable, Name>>();

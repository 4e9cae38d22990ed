/*
 * Returns a function that pushes the map screen, with a single point wrapped as the list that the
 * converter takes.
 */
import { convertToKDXParamPoiIds } from '@tarvo/core/indoorMap/identifiers';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';

export function useOpenMapPoint() {
  const navigation = useTypedNavigation();
  return (point: string) =>
    navigation.push('MapStack', { screen: 'MapScreen', params: convertToKDXParamPoiIds([point]) });
}

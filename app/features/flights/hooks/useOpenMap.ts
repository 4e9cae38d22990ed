import { convertToKDXParamPoiIds } from '@tarvo/core/indoorMap/identifiers';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';

/** Each call opens a new indoor map, with the given points highlighted. */
export function useOpenMap() {
  const navigation = useTypedNavigation();
  return (poiIds: string[]) =>
    navigation.push('MapStack', { screen: 'MapScreen', params: convertToKDXParamPoiIds(poiIds) });
}

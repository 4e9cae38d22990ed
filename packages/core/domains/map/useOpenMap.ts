import { useTypedNavigation } from '../../navigation/useTypedNavigation';
import { convertToKDXParamPoiIds } from './identifiers';

/** Each call opens a new indoor map, with the given points highlighted. */
export function useOpenMap() {
  const navigation = useTypedNavigation();
  return (poiIds: string[]) =>
    navigation.push('MapStack', { screen: 'MapScreen', params: convertToKDXParamPoiIds(poiIds) });
}

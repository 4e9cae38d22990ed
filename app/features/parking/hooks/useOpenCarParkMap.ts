import { lookUp } from '@tarvo/core/analytics/lookUp';
import { convertToKDXParamPoiIds } from '@tarvo/core/indoorMap/identifiers';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { CAR_PARK_LOCATION_MAP_ID_MAPPING } from '@tarvo/core/parking/carParks';

export function useOpenCarParkMap() {
  const navigation = useTypedNavigation();
  return (parkingLocation: string) => {
    const point = lookUp(CAR_PARK_LOCATION_MAP_ID_MAPPING, parkingLocation);
    if (point) navigation.push('MapStack', { screen: 'MapScreen', params: convertToKDXParamPoiIds([point]) });
  };
}

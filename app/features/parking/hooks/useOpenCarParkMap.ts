/*
 * Returns a function that opens the map at a car park's point; a location without one in the
 * mapping does nothing.
 */
import { lookUp } from '@tarvo/core/analytics/lookUp';
import { useOpenMap } from '@tarvo/core/domains/map/useOpenMap';
import { CAR_PARK_LOCATION_MAP_ID_MAPPING } from '@tarvo/core/domains/parking/carParks';

export function useOpenCarParkMap() {
  const openMap = useOpenMap();
  return (parkingLocation: string) => {
    const point = lookUp(CAR_PARK_LOCATION_MAP_ID_MAPPING, parkingLocation);
    if (point) openMap([point]);
  };
}

import { lookUp } from '@tarvo/core/analytics/lookUp';
import { CAR_PARK_LOCATION_MAP_ID_MAPPING } from '@tarvo/core/parking/carParks';
import { useOpenMapPoint } from './useOpenMapPoint';

export function useOpenCarParkMap() {
  const openPoint = useOpenMapPoint();
  return (parkingLocation: string) => {
    const point = lookUp(CAR_PARK_LOCATION_MAP_ID_MAPPING, parkingLocation);
    if (point) openPoint(point);
  };
}

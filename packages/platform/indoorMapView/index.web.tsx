import { useImperativeHandle } from 'react';
import { simulateCall } from '../simulator/deviceLog';
import type { IndoorMapViewComponent } from './types';

export const IndoorMapView: IndoorMapViewComponent = ({ mapInfos, standIn, ref }) => {
  useImperativeHandle(ref, () => ({ create: () => simulateCall('indoorMap.create', mapInfos) }));
  return standIn;
};

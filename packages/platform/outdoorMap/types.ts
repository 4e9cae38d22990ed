import type { ComponentType, ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface MapRegion {
  latitude: number;
  longitude: number;
  /** In degrees. The larger span decides the zoom. */
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface OutdoorMapProps {
  region: MapRegion;
  /** Stands on the region's centre. */
  marker?: ReactElement;
  showsTraffic?: boolean;
  /** Whether it can be moved, zoomed, turned and tilted; it can unless told otherwise. */
  hasGestures?: boolean;
  /** For screen readers. */
  label: string;
  /** Must give the map its size. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export type OutdoorMapComponent = ComponentType<OutdoorMapProps>;

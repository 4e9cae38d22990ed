import { type ComponentRef, useImperativeHandle, useRef } from 'react';
import { findNodeHandle, requireNativeComponent, StyleSheet, UIManager, type ViewProps } from 'react-native';
import type { IndoorMapViewComponent, MapRequest } from './types';

const RNMap = UIManager.hasViewManagerConfig('RNMap')
  ? requireNativeComponent<ViewProps & { mapInfos: MapRequest }>('RNMap')
  : undefined;

export const IndoorMapView: IndoorMapViewComponent = ({ mapInfos, standIn, ref }) => {
  const view = useRef<ComponentRef<NonNullable<typeof RNMap>>>(null);

  useImperativeHandle(ref, () => ({
    create() {
      const tag = findNodeHandle(view.current);
      // Without a mounted native view there is no tag, and `create` does nothing.
      if (tag) UIManager.dispatchViewManagerCommand(tag, 'create', [tag]);
    },
  }));

  return RNMap ? <RNMap ref={view} mapInfos={mapInfos} style={StyleSheet.absoluteFill} /> : standIn;
};

/*
 * Chooses once, at load, between Google map tiles and the drawn map, by whether a map key is
 * configured.
 */
import { settings } from '@tarvo/settings';
import MapView, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import { DrawnMap } from './DrawnMap';
import type { OutdoorMapComponent, OutdoorMapProps } from './types';

/**
 * With gestures the region is only the starting point, so a new render does not undo the user's
 * panning; without them the map follows the region it is given.
 */
function TiledMap({ region, marker, hasGestures = true, label, ...props }: OutdoorMapProps) {
  return (
    <MapView
      {...props}
      {...(hasGestures ? { initialRegion: region } : { region })}
      provider={PROVIDER_GOOGLE}
      accessibilityLabel={label}
      pitchEnabled={hasGestures}
      rotateEnabled={hasGestures}
      scrollEnabled={hasGestures}
      zoomEnabled={hasGestures}
    >
      {marker && (
        <Marker coordinate={{ latitude: region.latitude, longitude: region.longitude }}>{marker}</Marker>
      )}
    </MapView>
  );
}

// The library crashes without a key.
export const OutdoorMap: OutdoorMapComponent = settings.optional.outdoorMapKey ? TiledMap : DrawnMap;

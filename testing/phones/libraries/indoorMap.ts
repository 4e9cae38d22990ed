import { indoorMapEvents, simulatedIndoorMap } from '@tarvo/platform/indoorMap/index.web';
import { simulatedPermissions } from '@tarvo/platform/permissions/index.web';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { settings } from '@tarvo/settings';
import ExpoLocation from 'expo-location/build/ExpoLocation';
import { isAndroid, sendNativeEvent } from '../nativeModule';

indoorMapEvents.subscribe(({ type, message }) => sendNativeEvent(type, { message }));

const { south, west } = settings.airportArea;

Object.assign(ExpoLocation, {
  async getCurrentPositionAsync({ mayShowUserSettingsDialog = true }) {
    if (simulatedPermissions.location.get() !== 'granted')
      throw new Error('Not authorized to use location services');
    if (isAndroid && mayShowUserSettingsDialog)
      simulatedDialogs.show({ title: 'Improve location accuracy?', buttons: [] });
    const latitude = simulatedIndoorMap.isAtAirport.get() ? south : -south;
    return { coords: { latitude, longitude: west }, timestamp: Date.now() };
  },
});

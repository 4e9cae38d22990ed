import { DeviceEventEmitter, NativeEventEmitter, NativeModules, Platform } from 'react-native';
import { INDOOR_MAP_EVENTS, type IndoorMapEvent, type IndoorMapEvents, type IndoorMapPort } from './types';

/** Without the native module nothing knows where the phone is, so no place is near and it is never at the airport. */
const withoutPositioning: IndoorMapPort = {
  mapInit() {},
  registerUserId() {},
  setEnableMonitoring() {},
  isAtAirportByGps: async () => false,
  cleanupMapFragment: async () => {},
  getKDXPoisWithLocation: async () => 'null',
  getKDXPoisWithFlightGate: async () => 'null',
};

export const IndoorMapModule: IndoorMapPort = NativeModules.IndoorMapModule ?? withoutPositioning;

const iosSource = Platform.OS === 'ios' ? NativeModules.MapNativeToRnModule : undefined;
const emitter = iosSource ? new NativeEventEmitter(iosSource) : DeviceEventEmitter;

export const indoorMapEvents: IndoorMapEvents = {
  subscribe(listener) {
    const subscriptions = INDOOR_MAP_EVENTS.map((type) =>
      emitter.addListener(type, (payload?: Pick<IndoorMapEvent, 'message'>) =>
        listener({ type, message: payload?.message }),
      ),
    );
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
  emit: ({ type, ...payload }) => emitter.emit(type, payload),
};

import { DeviceEventEmitter, NativeEventEmitter, NativeModules, Platform } from 'react-native';
import { isInAirportArea } from './airportArea';
import { INDOOR_MAP_EVENTS, type IndoorMapEvent, type IndoorMapEvents, type IndoorMapPort } from './types';

const iosSource = Platform.OS === 'ios' ? NativeModules.MapNativeToRnModule : undefined;
const emitter = iosSource ? new NativeEventEmitter(iosSource) : DeviceEventEmitter;

/** The last arrival or departure that a build without the native module saw. */
let lastMove: IndoorMapEvent['type'] | undefined;

/** Without the native module nothing knows a place within the airport, so none is near. */
const withoutPositioning: IndoorMapPort = {
  mapInit() {},
  registerUserId() {},
  setEnableMonitoring() {},
  async isAtAirportByGps() {
    const isInside = await isInAirportArea();
    lastMove = isInside ? 'EventType_EnterAirport' : 'EventType_ExitAirport';
    // As the native map does, and iOS learns of it in no other way.
    emitter.emit(lastMove);
    return isInside;
  },
  cleanupMapFragment: async () => {},
  getKDXPoisWithLocation: async () => 'null',
  getKDXPoisWithFlightGate: async () => 'null',
};

export const IndoorMapModule: IndoorMapPort = NativeModules.IndoorMapModule ?? withoutPositioning;

export const indoorMapEvents: IndoorMapEvents = {
  subscribe(listener) {
    const subscriptions = INDOOR_MAP_EVENTS.map((type) =>
      emitter.addListener(type, (payload?: Pick<IndoorMapEvent, 'message'>) =>
        listener({ type, message: payload?.message }),
      ),
    );
    // The first position may be known before anyone listens.
    if (lastMove) listener({ type: lastMove });
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
  emit: ({ type, ...payload }) => emitter.emit(type, payload),
};

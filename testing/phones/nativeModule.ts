import { screen } from '@testing-library/react-native';
import { DeviceEventEmitter, NativeModules, Platform } from 'react-native';

declare const expo: { modules: Record<string, object> };

export const isAndroid = Platform.OS === 'android';

/** A small phone of each kind, in points. */
export const SCREEN = isAndroid ? { width: 360, height: 640 } : { width: 390, height: 844 };

/** The calls that every native module with events has. */
const LISTENING = { addListener() {}, removeListeners() {} };

/**
 * Puts a native module where its library looks for it. It holds only the calls that the app makes: as on a phone, any
 * other throws.
 */
export function addNativeModule(name: string, module: object) {
  const value = { ...LISTENING, ...module };
  Object.defineProperty(NativeModules, name, { value, configurable: true, enumerable: true });
}

/** The same for a library that is an Expo module. */
export function addExpoModule(name: string, module: object) {
  expo.modules[name] = module;
}

/** An event from a native module. It arrives later, as everything does that crosses over from native code. */
export const sendNativeEvent = (name: string, event?: unknown) =>
  queueMicrotask(() => DeviceEventEmitter.emit(name, event));

/** What ended the app's process during this test: faults that no script can catch. */
export const crashes: string[] = [];

export function endProcess(reason: string): never {
  crashes.push(reason);
  throw new Error(reason);
}

/** The properties of the native view in front, of those of one kind. */
export const frontView = (type: string) =>
  screen.container.queryAll((view) => view.type === type).at(-1)?.props;

/*
 * Passes firmware updates to the native module and relays its progress and state events.
 */
import { NativeEventEmitter, NativeModules } from 'react-native';
import { updateFailure } from './errorCodes';
import type { FirmwareUpdatePort } from './types';

const { FirmwareUpdateModule } = NativeModules;
/**
 * Without the module there is no emitter: listen still returns a function to unsubscribe, but its
 * listener is never called. On iOS, NativeEventEmitter throws when it is given no module.
 */
const emitter = FirmwareUpdateModule ? new NativeEventEmitter(FirmwareUpdateModule) : undefined;

function listen<Event>(name: string, listener: (event: Event) => void) {
  const subscription = emitter?.addListener(name, listener);
  return () => subscription?.remove();
}

export const firmwareUpdate: FirmwareUpdatePort = {
  async start(request) {
    // A build without the module must not pretend that a tag was updated.
    if (!FirmwareUpdateModule) throw updateFailure('UnknownError');
    return FirmwareUpdateModule.start(request);
  },
  onProgress: (listener) => listen('FirmwareUpdateProgress', listener),
  onStateChange: (listener) => listen('FirmwareUpdateState', listener),
};

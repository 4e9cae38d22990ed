/*
 * Simulates a firmware update of a Bluetooth tag, from a downloaded package to a tag with a new
 * version. start takes the version from the file in simulatedFiles, then waits in steps, looking
 * for a failure before it reports each one. A failure rejects with a raw code and leaves the tag's
 * version as it was.
 */
import { simulatedBluetooth } from '../bluetooth/simulatedBluetooth.web';
import { simulatedFiles } from '../fileDownload/index.web';
import { simulateCall } from '../simulator/deviceLog';
import { simulatedEvent, simulatedValue } from '../simulator/simulatedValue';
import { type RawDFUErrorType, updateFailure } from './errorCodes';
import type { FirmwareUpdatePort } from './types';

const STEPS = 5;

export const simulatedFirmwareUpdate = {
  failsWith: simulatedValue<RawDFUErrorType | null>(null),
  durationMs: simulatedValue(3000),
};

const progress = simulatedEvent<{ percent?: number }>();
const states = simulatedEvent<{ state: string }>();

/** The sandbox's packages are not compressed, so their manifest can be read as it lies. */
function versionInPackage(filePath: string) {
  const text = new TextDecoder().decode(simulatedFiles.get(filePath.replace('file://', '')));
  return text.startsWith('PK') ? /"version":"([^"]+)"/.exec(text)?.[1] : undefined;
}

/**
 * The state of Bluetooth outranks the failure chosen in the panel. As this is asked at every step,
 * a tag that disconnects halfway ends the update.
 */
function currentFailure(deviceAddress: string): RawDFUErrorType | null {
  if (simulatedBluetooth.adapter.get() !== 'poweredOn') return 'DFUErrorBluetoothDisabled';
  if (!simulatedBluetooth.connected.get().includes(deviceAddress)) return 'DFUErrorDeviceDisconnected';
  return simulatedFirmwareUpdate.failsWith.get();
}

export const firmwareUpdate: FirmwareUpdatePort = {
  async start(request) {
    simulateCall('firmwareUpdate.start', request);
    const { deviceAddress, filePath } = request;
    const version = versionInPackage(filePath);
    if (!version) throw updateFailure('DFUErrorFileInvalid');

    states.emit({ state: 'UPLOADING' });
    for (let step = 1; step <= STEPS; step++) {
      // The duration is read again for each step; 3000 ms makes five waits of 600 ms, after which
      // 20, 40, 60, 80 and 100 percent are reported.
      await new Promise((resolve) => setTimeout(resolve, simulatedFirmwareUpdate.durationMs.get() / STEPS));
      const failure = currentFailure(deviceAddress);
      if (failure) throw updateFailure(failure);
      progress.emit({ percent: (100 * step) / STEPS });
    }

    // COMPLETED comes last, so its listeners run after the version has been changed and the tag
    // told to disconnect.
    simulatedBluetooth.changeTag(deviceAddress, { version });
    simulatedBluetooth.disconnect(deviceAddress);
    states.emit({ state: 'COMPLETED' });
    return { deviceAddress };
  },
  onProgress: progress.subscribe,
  onStateChange: states.subscribe,
};

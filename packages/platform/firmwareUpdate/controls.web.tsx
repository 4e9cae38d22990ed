/*
 * Adds a choice to the "Bluetooth tags" section that decides how a simulated firmware update ends.
 */
import { defineControls } from '../simulator/controls';
import { Choice } from '../simulator/panelInputs';
import { RAW_DFU_ERROR_TYPES } from './errorCodes';
import { simulatedFirmwareUpdate } from './index.web';

declare module '../simulator/controls' {
  interface DeviceHandle {
    firmwareUpdate: typeof simulatedFirmwareUpdate;
  }
}

export default defineControls({
  section: 'Bluetooth tags',
  handle: { firmwareUpdate: simulatedFirmwareUpdate },
  // Options and names are paired by position, with null as "succeeds", so both must come from the
  // same list in the same order.
  Panel: () => (
    <Choice
      label="Firmware update"
      value={simulatedFirmwareUpdate.failsWith}
      options={[null, ...RAW_DFU_ERROR_TYPES]}
      names={['succeeds', ...RAW_DFU_ERROR_TYPES.map((code) => code.replace('DFUError', ''))]}
    />
  ),
});

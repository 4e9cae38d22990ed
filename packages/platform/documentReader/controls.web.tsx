/*
 * Adds the NFC switch to the panel's "Hardware" section and puts the simulated reader on the
 * device handle.
 */
import { defineControls } from '../simulator/controls';
import { Switch } from '../simulator/panelInputs';
import { simulatedDocumentReader } from './index.web';

declare module '../simulator/controls' {
  interface DeviceHandle {
    documentReader: typeof simulatedDocumentReader;
  }
}

export default defineControls({
  section: 'Hardware',
  handle: { documentReader: simulatedDocumentReader },
  Panel: () => <Switch label="Reads passport chips (NFC)" value={simulatedDocumentReader.hasNfc} />,
});

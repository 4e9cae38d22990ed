/*
 * Adds a switch for whether the simulated wallet takes passes, bound to the value that the web
 * port's canAddPasses reads.
 */
import { defineControls } from '../simulator/controls';
import { Switch } from '../simulator/panelInputs';
import { simulatedPhoneWallet } from './index.web';

declare module '../simulator/controls' {
  interface DeviceHandle {
    phoneWallet: typeof simulatedPhoneWallet;
  }
}

export default defineControls({
  section: 'Hardware',
  handle: { phoneWallet: simulatedPhoneWallet },
  Panel: () => <Switch label="Wallet takes passes (Android)" value={simulatedPhoneWallet.canAddPasses} />,
});

/*
 * Lets the simulated app state be set from the panel, through the device handle or by the browser
 * tab.
 */
import { defineControls } from '../simulator/controls';
import { Choice } from '../simulator/panelInputs';
import { simulatedAppState } from './index.web';

declare module '../simulator/controls' {
  interface DeviceHandle {
    appState: typeof simulatedAppState;
  }
}

export default defineControls({
  section: 'Phone',
  handle: { appState: simulatedAppState },
  // Hiding the tab gives "background" and showing it gives "active", which overwrites a choice
  // made in the panel.
  install() {
    document.addEventListener('visibilitychange', () =>
      simulatedAppState.set(document.hidden ? 'background' : 'active'),
    );
  },
  Panel: () => (
    <Choice label="App" value={simulatedAppState} options={['active', 'inactive', 'background']} />
  ),
});

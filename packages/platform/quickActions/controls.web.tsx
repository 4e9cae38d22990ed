/*
 * Offers one panel button for each current icon shortcut, and pressing it chooses that shortcut by
 * its type. The buttons follow the simulated items, whose types must differ because they serve as
 * React keys.
 */
import { defineControls } from '../simulator/controls';
import { Action } from '../simulator/panelInputs';
import { useSimulatedValue } from '../simulator/simulatedValue';
import { simulatedQuickActions } from './index.web';

declare module '../simulator/controls' {
  interface DeviceHandle {
    quickActions: typeof simulatedQuickActions;
  }
}

function Shortcuts() {
  return useSimulatedValue(simulatedQuickActions.items).map(({ type, title }) => (
    <Action key={type} label={`Icon shortcut: ${title}`} onPress={() => simulatedQuickActions.choose(type)} />
  ));
}

export default defineControls({
  section: 'Open',
  handle: { quickActions: simulatedQuickActions },
  Panel: Shortcuts,
});

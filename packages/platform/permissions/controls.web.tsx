/*
 * Lets the status of each simulated permission be set by hand; one list of choices serves both as
 * the panel section and as the settings view.
 */
import { defineControls } from '../simulator/controls';
import { Choice } from '../simulator/panelInputs';
import { simulatedPermissions } from './index.web';
import { PERMISSION_NAMES } from './types';

declare module '../simulator/controls' {
  interface DeviceHandle {
    permissions: typeof simulatedPermissions;
  }
}

/**
 * Turns a camel-case name into a label: backgroundLocation becomes "Background location".
 */
const labelOf = (name: string) =>
  name.charAt(0).toUpperCase() + name.slice(1).replace(/[A-Z]/g, (letter) => ` ${letter.toLowerCase()}`);

const Permissions = () =>
  PERMISSION_NAMES.map((name) => (
    <Choice
      key={name}
      label={labelOf(name)}
      value={simulatedPermissions[name]}
      options={['granted', 'limited', 'denied', 'blocked', 'unavailable']}
    />
  ));

export default defineControls({
  section: 'Permissions',
  handle: { permissions: simulatedPermissions },
  Panel: Permissions,
  Settings: Permissions,
});

/*
 * Brings the simulated phone up in a fixed order: the controls of the platform modules are found
 * and installed, the page-wide input behaviour follows, and only then does the app start. What the
 * app returns is joined with the handles of the controls into `window.device`. The same list of
 * controls then feeds the system views and, where there is a panel, the control panel.
 */
import './simulator.css';
import { createRoot } from 'react-dom/client';
import { ControlPanel } from './ControlPanel';
import type { AppNavigation, Controls } from './controls';
import { claimPanel, hasRoomForDesk, showDesk } from './desk';
import { deviceLog, failDeviceCall } from './deviceLog';
import { simulatedDialogs } from './dialogs';
import { installDragScrolling } from './dragScrolling';
import { keepFocusBesideInputs } from './inputFocus';
import { allowNestedButtons } from './nestableButtons';
import { SystemViews } from './SystemViews';
import { followBrowserBack, pressSystemBack } from './systemBack';

function findControls() {
  // Takes files exactly one folder below `packages/platform`, such as
  // `./urlOpener/controls.web.tsx`.
  const files = require.context<{ default: Controls }>('..', true, /^\.\/\w+\/controls\.web\.tsx$/);
  return files.keys().map((file) => files(file).default);
}

/** Sets up the simulated phone, then starts the app on it. */
export async function startSimulator(startApp: () => AppNavigation) {
  if (hasRoomForDesk()) return showDesk();

  const controls = findControls();
  // The app may use a port as soon as it starts, so the installs have to finish first. One that
  // rejects ends the start here.
  await Promise.all(controls.map(({ install }) => install?.()));
  installDragScrolling();
  allowNestedButtons();
  keepFocusBesideInputs();

  // The benchmarks count from here.
  performance.mark('app start');
  const { goBack, ...navigation } = startApp();
  const back = () => pressSystemBack(goBack);
  followBrowserBack(back);
  // On equal names a later handle replaces an earlier one, and also the entries listed first.
  window.device = Object.assign(
    { ...navigation, back, dialogs: simulatedDialogs, log: deviceLog, fail: failDeviceCall },
    ...controls.map(({ handle }) => handle),
  );

  createRoot(document.body.appendChild(document.createElement('div'))).render(
    <SystemViews controls={controls} />,
  );
  const panel = claimPanel();
  if (panel) createRoot(panel).render(<ControlPanel controls={controls} />);
}

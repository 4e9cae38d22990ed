/*
 * Draws the system's views over the app: overlays, then the settings page, then the front dialog.
 * What is open is held in shared simulated values, not in these components. A press changes those
 * values, and the subscription then redraws or removes the view.
 */
import { device } from '../device/index.web';
import { areSettingsOpen, returnFromSettings } from '../systemSettings/index.web';
import type { Controls } from './controls';
import { openDialogs, simulatedDialogs } from './dialogs';
import { Action } from './panelInputs';
import { useSimulatedValue } from './simulatedValue';

/**
 * Shows only the first of the open dialogs; when it closes, the next takes its place. Button texts
 * must differ within a dialog, as each serves both as the React key and as the name by which the
 * press finds its button.
 */
function FrontDialog() {
  const [dialog] = useSimulatedValue(openDialogs);
  if (!dialog) return null;
  // Only a press on the scrim itself dismisses, not one that bubbles up from the dialog. A dialog
  // without onDismiss stays open.
  return (
    <div
      className="sim-scrim"
      onPointerDown={(event) => event.target === event.currentTarget && simulatedDialogs.dismiss()}
    >
      <div
        role="alertdialog"
        aria-label={dialog.title || dialog.message}
        className={`sim-dialog sim-${device.os()}`}
      >
        {dialog.title && <h2>{dialog.title}</h2>}
        {dialog.message && <p>{dialog.message}</p>}
        {dialog.content}
        <footer>
          {dialog.buttons.map(({ text, style }) => (
            <button key={text} type="button" data-style={style} onClick={() => simulatedDialogs.press(text)}>
              {text}
            </button>
          ))}
        </footer>
      </div>
    </div>
  );
}

function SettingsPage({ controls }: { controls: Controls[] }) {
  // The rows are mounted only while the settings are open, so state of their own starts anew at
  // each opening.
  if (!useSimulatedValue(areSettingsOpen)) return null;
  return (
    <section className="sim-page" aria-label="System settings">
      <h2>Settings › Tarvo</h2>
      {controls.map(({ Settings }, index) => Settings && <Settings key={index} />)}
      <Action label="Back to Tarvo" onPress={returnFromSettings} />
    </section>
  );
}

/** What the operating system draws over an app. */
export function SystemViews({ controls }: { controls: Controls[] }) {
  return (
    <>
      {controls.map(({ Overlay }, index) => Overlay && <Overlay key={index} />)}
      <SettingsPage controls={controls} />
      <FrontDialog />
    </>
  );
}

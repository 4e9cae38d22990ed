/*
 * Draws the simulated tray in the panel, and the latest notification over the app. Both read the
 * shared tray state and hand gestures back to it by the entry's id, so the tray alone changes its
 * entries and tells of what happened.
 */
import { type PropsWithChildren, useEffect } from 'react';
import { defineControls } from '../simulator/controls';
import { Action } from '../simulator/panelInputs';
import { useSimulatedValue } from '../simulator/simulatedValue';
import { headsUp, simulatedTray, type TrayEntry } from './tray.web';

declare module '../simulator/controls' {
  interface DeviceHandle {
    tray: typeof simulatedTray;
  }
}

const HEADS_UP_MS = 6000;

function Entry({ entry, children }: PropsWithChildren<{ entry: TrayEntry }>) {
  return (
    <div className="sim-notification">
      <button type="button" onClick={() => simulatedTray.press(entry.id)}>
        <small>Tarvo</small>
        <b>{entry.title}</b>
        {entry.body}
      </button>
      {children}
    </div>
  );
}

function HeadsUp() {
  const entry = useSimulatedValue(headsUp);
  // A new entry clears the timer of the one before, and so gets its full six seconds. When the
  // time is up only the heads-up goes; the entry stays in the tray.
  useEffect(() => {
    if (!entry) return;
    const timer = setTimeout(() => headsUp.set(null), HEADS_UP_MS);
    return () => clearTimeout(timer);
  }, [entry]);
  return (
    entry && (
      <aside className="sim-heads-up" aria-label="Notification">
        <Entry entry={entry} />
      </aside>
    )
  );
}

/**
 * The press has to be stored before the reload, which ends this page: the next start then finds it
 * as the notification that launched the app.
 */
function launchFrom(id: string) {
  simulatedTray.pressWhileClosed(id);
  location.reload();
}

function Tray() {
  const entries = useSimulatedValue(simulatedTray.entries);
  return (
    <>
      <p className="sim-row">
        Badge on the app’s icon{' '}
        <output className="sim-badge">{useSimulatedValue(simulatedTray.badge)}</output>
      </p>
      {entries.map((entry) => (
        <Entry key={entry.id} entry={entry}>
          <Action label="Dismiss" onPress={() => simulatedTray.dismiss(entry.id)} />
          <Action label="Launch the app from it" onPress={() => launchFrom(entry.id)} />
        </Entry>
      ))}
    </>
  );
}

export default defineControls({
  section: 'Notifications',
  handle: { tray: simulatedTray },
  Panel: Tray,
  Overlay: HeadsUp,
});

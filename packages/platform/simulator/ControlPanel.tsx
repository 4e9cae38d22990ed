/*
 * Builds the simulator's control panel. It merges the controls passed in with its own and groups
 * their panels by section title, so that several of them can fill one section. The buttons act
 * through window.device or reload the page, and the log at the end follows the device calls as
 * they are recorded.
 */
import type { PropsWithChildren } from 'react';
import type { Controls } from './controls';
import { deviceCalls } from './deviceLog';
import { Action, Command } from './panelInputs';
import { SampleList } from './SampleList';
import { resetSimulator, useSimulatedValue } from './simulatedValue';

const SAMPLES = 'Sample logins and codes';
/** What a first visit needs. These stand open, above the rest. */
const FIRST_SECTIONS = [SAMPLES, 'Phone', 'Notifications', 'Open'];
const LOG_LINES = 60;
/** Long enough for IndexedDB to finish deleting. */
const ERASE_MS = 200;

/**
 * For a given title isOpen stays the same at each render, so React leaves alone what the user
 * folds or unfolds later.
 */
function Section({ title, isOpen, children }: PropsWithChildren<{ title: string; isOpen?: boolean }>) {
  return (
    <details className="sim-section" open={isOpen}>
      <summary>{title}</summary>
      {children}
    </details>
  );
}

/**
 * The reset comes first, since a reload reads back whatever is still stored. The reload is needed
 * as well, because a reset does not tell the listeners and the running app would go on showing old
 * values.
 */
function erasePhone() {
  resetSimulator();
  setTimeout(() => location.reload(), ERASE_MS);
}

const OWN_CONTROLS: Controls[] = [
  { section: SAMPLES, Panel: SampleList },
  {
    section: 'Phone',
    // window.device is read when the panel renders, not when this module loads, so the handle must
    // be in place by then.
    Panel: () => (
      <>
        <Action label="Back" onPress={window.device.back} />
        <Action label="Restart the app" onPress={() => location.reload()} />
        <Action label="Erase the phone" onPress={erasePhone} />
      </>
    ),
  },
  {
    section: 'Open',
    Panel: () => (
      <>
        <Command
          label="Route"
          action="Open"
          placeholder="SettingsScreen"
          suggestions={window.device.routeNames()}
          onRun={window.device.navigate}
        />
        <Action label="Open the chat" onPress={() => window.device.navigate('ChatRoomScreen')} />
        <Action
          label="Pair a Pro tag"
          onPress={() => window.device.openLink('tarvo://luggopro/instructions')}
        />
      </>
    ),
  },
];

function DeviceLog() {
  // Calls are recorded oldest first. Of 100 calls this takes numbers 41 to 100 and shows number
  // 100 at the top.
  const latest = useSimulatedValue(deviceCalls).slice(-LOG_LINES).reverse();
  return (
    <ol className="sim-log">
      {latest.map(({ call, detail }, index) => (
        <li key={index}>
          <b>{call}</b> {JSON.stringify(detail)}
        </li>
      ))}
    </ol>
  );
}

export function ControlPanel({ controls }: { controls: Controls[] }) {
  // Own controls come last, so in a shared section the panels of the others stand above them.
  const all = [...controls, ...OWN_CONTROLS];
  // A Set keeps the order of first insertion, so the first sections lead and a repeated title is
  // drawn once. Controls without a section add no title.
  const titles = new Set([...FIRST_SECTIONS, ...all.flatMap(({ section }) => section ?? [])]);
  return (
    <>
      <h1>Tarvo simulator</h1>
      <p className="sim-hint">
        The mouse is your finger: click to tap, drag to swipe, as with the tiles on Home. Enter is the
        keyboard’s search key.
      </p>
      {[...titles].map((title) => (
        <Section key={title} title={title} isOpen={FIRST_SECTIONS.includes(title)}>
          {all.map(({ section, Panel }, index) => section === title && Panel && <Panel key={index} />)}
        </Section>
      ))}
      <Section title="Device log">
        <DeviceLog />
      </Section>
    </>
  );
}

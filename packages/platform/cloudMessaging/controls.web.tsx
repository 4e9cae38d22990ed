/*
 * Connects the simulated phone to the sandbox's pushes and draws the panel's notification buttons.
 * Once installed, it keeps an event stream open under the current push token and delivers each
 * message to simulatedPush. The buttons ask the sandbox to send something, so the resulting push
 * comes back over that stream; failures appear as a toast.
 */
import { latestToast } from '../alerts/index.web';
import { simulatedNetwork } from '../network/index.web';
import { defineControls } from '../simulator/controls';
import { Action } from '../simulator/panelInputs';
import { useSandboxList } from '../simulator/useSandboxList';
import { simulatedPush } from './pushFeed.web';

declare module '../simulator/controls' {
  interface DeviceHandle {
    push: typeof simulatedPush;
  }
}

/** The sandbox holds a phone's pushes back for as long as it does not listen. */
function listenToSandbox() {
  let feed: EventSource | undefined;
  function connect() {
    // Closing first leaves one stream at most. It also ends the old one when the token is cleared
    // or the network goes, where the next check returns early. Renewing the token clears it and
    // then sets a new one, so this runs for both.
    feed?.close();
    const token = simulatedPush.token.get();
    if (!token || simulatedNetwork.get() === false) return;
    feed = new EventSource(`/__control/push/feed/${token}`);
    feed.onmessage = ({ data }) => simulatedPush.deliver(JSON.parse(data));
  }
  simulatedPush.token.subscribe(connect);
  simulatedNetwork.subscribe(connect);
  // The subscriptions tell of changes; this call covers a token that is already there.
  connect();
}

async function askForPush(type: string) {
  const response = await fetch('/__control/inbox/send', { method: 'POST', body: JSON.stringify({ type }) });
  const { pushes } = await response.json();
  // The request itself succeeded, so an empty list is the only sign that no phone was addressed.
  if (pushes.length === 0) throw new Error('No phone takes this push. Are notifications allowed?');
}

async function askForGateChange() {
  const response = await fetch('/__control/flights/moveTracked', { method: 'POST' });
  if (!response.ok) throw new Error((await response.json()).status.message);
}

const showFailure = ({ message }: Error) => latestToast.set({ message });

function SamplePushes() {
  const types = useSandboxList<string>('inbox/sampleTypes');
  return types.map((type) => (
    <Action key={type} label={type} onPress={() => askForPush(type).catch(showFailure)} />
  ));
}

export default defineControls({
  section: 'Notifications',
  handle: { push: simulatedPush },
  install: listenToSandbox,
  Panel: () => (
    <>
      <Action
        label="Change the gate of tracked departures"
        onPress={() => askForGateChange().catch(showFailure)}
      />
      <p className="sim-row">Send a sample push</p>
      <SamplePushes />
      <Action label="Renew the push token" onPress={simulatedPush.refreshToken} />
    </>
  ),
});

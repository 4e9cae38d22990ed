/*
 * Puts the simulated tags and adapter under manual control, so that failures and slow answers can
 * be tried without hardware. The controls write straight into the values of `simulatedBluetooth`,
 * and the device handle exposes that same object. The tag list follows both the tags and the
 * connections, so it redraws when either changes.
 */
import { defineControls } from '../simulator/controls';
import { Action, Choice, Switch } from '../simulator/panelInputs';
import { useSimulatedValue } from '../simulator/simulatedValue';
import { simulatedBluetooth } from './simulatedBluetooth.web';
import { ADAPTER_STATES } from './types';

declare module '../simulator/controls' {
  interface DeviceHandle {
    bluetooth: typeof simulatedBluetooth;
  }
}

function TagsInRange() {
  // Holds tag names, not their `tagId`, so a row is matched by `name` while its label shows
  // `tagId`.
  const connected = useSimulatedValue(simulatedBluetooth.connected);
  return useSimulatedValue(simulatedBluetooth.tags).map(({ name, tagId, version, isInRange }) => (
    <label key={name} className="sim-row">
      {`${tagId} v${version} ${connected.includes(name) ? 'connected' : 'in range'}`}
      <input
        type="checkbox"
        checked={isInRange}
        onChange={({ target }) => simulatedBluetooth.changeTag(name, { isInRange: target.checked })}
      />
    </label>
  ));
}

export default defineControls({
  section: 'Bluetooth tags',
  handle: { bluetooth: simulatedBluetooth },
  // Names go with options by position, so both lists must keep the same order and length:
  // "01000100" is "two fail", with two ones among eight digits, "000" is "cut short", and a delay
  // of null is "never".
  Panel: () => (
    <>
      <Choice label="Adapter" value={simulatedBluetooth.adapter} options={ADAPTER_STATES} />
      <TagsInRange />
      <Switch label="Refuse connections" value={simulatedBluetooth.refusesConnections} />
      <Switch label="Wrong key" value={simulatedBluetooth.hasWrongKey} />
      <Choice label="Activation" value={simulatedBluetooth.activationWord} options={['YS', 'NO']} />
      <Choice
        label="Self-test"
        value={simulatedBluetooth.selfTest}
        options={['00000000', '01000100', '11111111', '000']}
        names={['all pass', 'two fail', 'all fail', 'cut short']}
      />
      <Choice
        label="Answers"
        value={simulatedBluetooth.answerDelayMs}
        options={[50, 2000, 7000, null]}
        names={['at once', 'after 2 s', 'after 7 s', 'never']}
      />
      <Action label="Disconnect now" onPress={() => simulatedBluetooth.disconnect()} />
    </>
  ),
});

/*
 * Stands in for the phone's Bluetooth in the browser, over the state in simulatedBluetooth.
 * Adapter power, the tag list and the connected names decide what a scan reports and which
 * connects succeed. A write goes through answersTo, and the frames it gives come back later
 * through the shared notifications event to whoever subscribed for that tag. Callers therefore
 * connect and subscribe before they write, or the answers reach nobody. Most calls are also passed
 * to simulateCall under their own name.
 */
import { bytesToHex } from '@noble/ciphers/utils.js';
import { simulateCall } from '../simulator/deviceLog';
import { assertPermitted } from './assertPermitted';
import { notifications, type SimulatedTag, simulatedBluetooth } from './simulatedBluetooth.web';
import { answersTo, TAG_CHARACTERISTIC, TAG_SERVICE } from './tagFirmware.web';
import type { BluetoothPort } from './types';

const { adapter, tags, connected } = simulatedBluetooth;

const deviceOf = ({ name }: SimulatedTag) => ({ id: name, name });
const isConnected = (name: string) => connected.get().includes(name);
/**
 * With the adapter off this is empty, whatever the tags' own range says.
 */
const reachableTags = () => tags.get().filter(({ isInRange }) => isInRange && adapter.get() === 'poweredOn');
const advertisingTags = () => reachableTags().filter(({ name }) => !isConnected(name));

function connectedTag(name: string) {
  const tag = tags.get().find((candidate) => candidate.name === name);
  if (!tag || !isConnected(name)) throw new Error(`${name} is not connected`);
  return tag;
}

/** Reports soon after subscribing, as a phone does, and then at every change. */
function follow(subscribe: (report: () => void) => () => void, report: () => void) {
  let isFollowing = true;
  const unsubscribe = subscribe(report);
  // Deferred by a microtask, so the caller already holds the stop function when the first report
  // comes. The flag drops that report if the caller stopped in between.
  void Promise.resolve().then(() => isFollowing && report());
  return () => {
    isFollowing = false;
    unsubscribe();
  };
}

function onAdvertisement(listener: () => void) {
  // Connections count too: a tag that drops its connection starts advertising again.
  const stops = [tags.subscribe(listener), connected.subscribe(listener)];
  return () => {
    for (const stop of stops) stop();
  };
}

function onDisconnect(name: string, listener: () => void) {
  // The list changes for other tags as well, so only the step from connected to not connected
  // counts. When ["A", "B"] becomes ["B"], A's listener runs and B's does not.
  let wasConnected = isConnected(name);
  return connected.subscribe(() => {
    const hasDropped = wasConnected && !isConnected(name);
    wasConnected = isConnected(name);
    if (hasDropped) listener();
  });
}

export const bluetooth: BluetoothPort = {
  start: async () => simulateCall('bluetooth.start'),
  state: async () => adapter.get(),
  onStateChange: (listener, { reportsCurrent } = {}) =>
    reportsCurrent ? follow(adapter.subscribe, () => listener(adapter.get())) : adapter.subscribe(listener),
  scan(service, onDevice, onError) {
    let isWanted = true;
    let stop: (() => void) | undefined;
    async function start() {
      await assertPermitted();
      // The caller may have stopped the scan while the permission check was pending; nothing has
      // been started by then.
      if (!isWanted) return;
      simulateCall('bluetooth.scan', service);
      const unfollow = follow(onAdvertisement, () => {
        // Every change reports all advertising tags afresh, so onDevice must cope with repeats.
        if (service === TAG_SERVICE) for (const tag of advertisingTags()) onDevice(deviceOf(tag));
      });
      stop = () => {
        unfollow();
        simulateCall('bluetooth.stopScan');
      };
    }
    // The stop function is returned at once, so a refused permission can only surface through
    // onError.
    start().catch(onError);
    return () => {
      isWanted = false;
      stop?.();
    };
  },
  async connectedDevices(service) {
    await assertPermitted();
    simulateCall('bluetooth.connectedDevices');
    return service === TAG_SERVICE ? connected.get().map((name) => deviceOf(connectedTag(name))) : [];
  },
  async isConnected(name) {
    await assertPermitted();
    return isConnected(name);
  },
  async connect(name) {
    await assertPermitted();
    simulateCall('bluetooth.connect', name);
    if (simulatedBluetooth.refusesConnections.get() || !reachableTags().some((tag) => tag.name === name))
      throw new Error(`Could not connect to ${name}`);
    // The set keeps a name single when a connected tag is connected again.
    connected.set([...new Set([...connected.get(), name])]);
  },
  async disconnect(name) {
    simulateCall('bluetooth.disconnect', name);
    simulatedBluetooth.disconnect(name);
  },
  onDisconnect,
  async discover(deviceId) {
    simulateCall('bluetooth.discover', deviceId);
    // Called only for its throw when the tag is not connected.
    connectedTag(deviceId);
    return [{ deviceId, service: TAG_SERVICE, uuid: TAG_CHARACTERISTIC }];
  },
  async subscribe({ deviceId }, listener) {
    simulateCall('bluetooth.subscribe', deviceId);
    // One event carries the frames of all tags.
    return notifications.subscribe(({ name, frame }) => name === deviceId && listener(frame));
  },
  async write({ deviceId }, value) {
    simulateCall('bluetooth.write', bytesToHex(value));
    // The answers are fixed here, with the settings of this moment; the write resolves without
    // waiting for their delivery.
    const answers = await answersTo(value, {
      ...connectedTag(deviceId),
      hasWrongKey: simulatedBluetooth.hasWrongKey.get(),
      activationWord: simulatedBluetooth.activationWord.get(),
      selfTest: simulatedBluetooth.selfTest.get(),
    });
    const delayMs = simulatedBluetooth.answerDelayMs.get();
    if (delayMs === null) return;
    setTimeout(() => {
      // The tag may have disconnected during the delay, and its answers are then lost.
      if (isConnected(deviceId)) for (const frame of answers) simulatedBluetooth.notify(deviceId, frame);
    }, delayMs);
  },
};

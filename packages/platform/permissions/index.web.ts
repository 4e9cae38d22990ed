/*
 * Simulates the phone's permissions with one observable value per name. A check only reads that
 * value. A request first shows a dialog where the status is still "denied", stores the answer and
 * then reads the values back, so a status that is already granted, limited, blocked or unavailable
 * is returned without a prompt.
 */
import { simulateCall } from '../simulator/deviceLog';
import { simulatedDialogs } from '../simulator/dialogs';
import { type SimulatedValue, simulatedValue } from '../simulator/simulatedValue';
import { systemText } from '../simulator/systemTexts';
import type { PermissionName, PermissionStatus, PermissionsPort } from './types';

/** "denied" is also what a phone reports before it has asked. */
const notAskedYet = (name: PermissionName) =>
  simulatedValue<PermissionStatus>('denied', `permission.${name}`);

export const simulatedPermissions: Record<PermissionName, SimulatedValue<PermissionStatus>> = {
  notifications: notAskedYet('notifications'),
  location: notAskedYet('location'),
  backgroundLocation: notAskedYet('backgroundLocation'),
  camera: notAskedYet('camera'),
  bluetooth: notAskedYet('bluetooth'),
  bluetoothScan: notAskedYet('bluetoothScan'),
  bluetoothConnect: notAskedYet('bluetoothConnect'),
  tracking: notAskedYet('tracking'),
};

const PURPOSES = {
  notifications: 'send you notifications',
  location: 'use your location',
  backgroundLocation: 'use your location in the background',
  camera: 'use the camera',
  bluetooth: 'use Bluetooth',
  bluetoothScan: 'find and connect to nearby devices',
  bluetoothConnect: 'find and connect to nearby devices',
  tracking: 'track your activity across other apps',
} as const satisfies Record<PermissionName, string>;

const statusOf = (name: PermissionName) => simulatedPermissions[name].get();

/**
 * Settles only when a button is pressed. Refusing gives "blocked" and not "denied", so a later
 * request does not ask again.
 */
const prompt = (name: PermissionName) =>
  new Promise<PermissionStatus>((resolve) =>
    simulatedDialogs.show({
      title: systemText(`Allow Tarvo to ${PURPOSES[name]}?`),
      buttons: [
        { text: systemText('Don’t allow'), style: 'cancel', onPress: () => resolve('blocked') },
        { text: systemText('Allow'), onPress: () => resolve('granted') },
      ],
    }),
  );

/**
 * One dialog, worded for the first undecided name, answers for all undecided ones. With
 * bluetoothConnect granted and bluetoothScan denied, only bluetoothScan is asked about and
 * changed.
 */
async function askWhereUndecided(names: PermissionName[]) {
  simulateCall('permissions.request', names);
  const undecided = names.filter((name) => statusOf(name) === 'denied');
  if (!undecided[0]) return;
  const answer = await prompt(undecided[0]);
  for (const name of undecided) simulatedPermissions[name].set(answer);
}

export const permissions: PermissionsPort = {
  async check(name) {
    simulateCall('permissions.check', name);
    return statusOf(name);
  },
  async request(name) {
    await askWhereUndecided([name]);
    return statusOf(name);
  },
  async requestTogether(names) {
    await askWhereUndecided(names);
    // Read after the dialog and for all names, so those decided earlier keep their place and
    // status in the answer.
    return names.map(statusOf);
  },
};

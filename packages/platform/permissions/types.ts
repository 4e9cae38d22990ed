export const PERMISSION_NAMES = [
  'notifications',
  'location',
  'backgroundLocation',
  'camera',
  'bluetooth',
  'bluetoothScan',
  'bluetoothConnect',
  'tracking',
] as const;

/** `bluetooth` and `tracking` exist on iOS only; `bluetoothScan` and `bluetoothConnect` on Android only. */
export type PermissionName = (typeof PERMISSION_NAMES)[number];

/** After "denied" the app may still ask; after "blocked" the system no longer shows its prompt. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export interface PermissionsPort {
  check(name: PermissionName): Promise<PermissionStatus>;
  request(name: PermissionName): Promise<PermissionStatus>;
  /** Asks for several in one prompt, and answers in their order. */
  requestTogether(names: PermissionName[]): Promise<PermissionStatus[]>;
}

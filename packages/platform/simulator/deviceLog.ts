import { simulatedValue } from './simulatedValue';

export interface DeviceCall {
  /** The port and its operation, such as "keychain.set". */
  call: string;
  detail?: unknown;
}

const LOG_LENGTH = 2000;

export const deviceCalls = simulatedValue<DeviceCall[]>([]);
const failingCalls = simulatedValue<string[]>([], 'failingCalls');

const isWithin = (call: string, scope: string) => call === scope || call.startsWith(`${scope}.`);

/** Notes what the app asked of the device, and throws if that call was told to fail. */
export function simulateCall(call: string, detail?: unknown) {
  deviceCalls.set([...deviceCalls.get().slice(1 - LOG_LENGTH), { call, detail }]);
  if (failingCalls.get().some((scope) => isWithin(call, scope))) throw new Error(`${call} failed`);
}

/** The calls so far: all, those of one port ("keychain") or of one operation ("keychain.set"). */
export function deviceLog(scope?: string): DeviceCall[] {
  return deviceCalls.get().filter(({ call }) => !scope || isWithin(call, scope));
}

/** Makes a port or one of its operations fail, or work again. */
export function failDeviceCall(scope: string, shouldFail = true) {
  const others = failingCalls.get().filter((failing) => failing !== scope);
  failingCalls.set(shouldFail ? [...others, scope] : others);
}

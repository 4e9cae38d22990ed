import { keychain } from '@tarvo/platform/keychain/index.web';
import { addNativeModule, isAndroid } from '../nativeModule';

interface Options {
  service: string;
  accessible?: string;
}

/** What Android's library says of an entry that it cannot read, by service. The next write replaces the entry. */
export const unreadable = new Map<string, string>();

addNativeModule('RNKeychainManager', {
  async getGenericPasswordForOptions({ service }: Options) {
    const password = await keychain.get(service);
    if (password === undefined) return false;
    const fault = unreadable.get(service);
    if (fault) throw Object.assign(new Error(fault), { code: 'E_INTERNAL_ERROR' });
    return { service, username: service, password };
  },
  async setGenericPasswordForOptions({ service, accessible }: Options, username: string, password: string) {
    if (isAndroid && !(username && password)) throw new Error('you passed empty or null username/password');
    const isLockedAway = accessible === 'AccessibleWhenPasscodeSetThisDeviceOnly';
    await keychain.set(service, password, isLockedAway ? 'whenPasscodeSetThisDeviceOnly' : 'always');
    unreadable.delete(service);
    return { service };
  },
  async resetGenericPasswordForOptions({ service }: Options) {
    await keychain.remove(service);
    return true;
  },
});

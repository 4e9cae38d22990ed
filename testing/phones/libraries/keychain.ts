import { keychain } from '@tarvo/platform/keychain/index.web';
import { addNativeModule, isAndroid } from '../nativeModule';

interface Options {
  service: string;
  accessible?: string;
}

addNativeModule('RNKeychainManager', {
  async getGenericPasswordForOptions({ service }: Options) {
    const password = await keychain.get(service);
    return password !== undefined && { service, username: service, password };
  },
  async setGenericPasswordForOptions({ service, accessible }: Options, username: string, password: string) {
    if (isAndroid && !(username && password)) throw new Error('you passed empty or null username/password');
    const isLockedAway = accessible === 'AccessibleWhenPasscodeSetThisDeviceOnly';
    await keychain.set(service, password, isLockedAway ? 'whenPasscodeSetThisDeviceOnly' : 'always');
    return { service };
  },
  async resetGenericPasswordForOptions({ service }: Options) {
    await keychain.remove(service);
    return true;
  },
});

import { keychain } from '@tarvo/platform/keychain/index.web';
import { addExpoModule } from '../nativeModule';

const AFTER_FIRST_UNLOCK = 0;
const WHEN_PASSCODE_SET_THIS_DEVICE_ONLY = 3;

addExpoModule('ExpoSecureStore', {
  AFTER_FIRST_UNLOCK,
  WHEN_PASSCODE_SET_THIS_DEVICE_ONLY,
  getValueWithKeyAsync: async (key: string) => (await keychain.get(key)) ?? null,
  async setValueWithKeyAsync(value: string, key: string, options: { keychainAccessible?: number }) {
    const isLockedAway = options.keychainAccessible === WHEN_PASSCODE_SET_THIS_DEVICE_ONLY;
    await keychain.set(key, value, isLockedAway ? 'whenPasscodeSetThisDeviceOnly' : 'always');
  },
  deleteValueWithKeyAsync: keychain.remove,
});

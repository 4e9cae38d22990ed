import { Linking, NativeModules } from 'react-native';
import type { PhoneWalletPort } from './types';

const SAVE_ADDRESS = 'https://pay.google.com/gp/v/save/';

const toBase64 = (bytes: ArrayBuffer) =>
  btoa(Array.from(new Uint8Array(bytes), (byte) => String.fromCharCode(byte)).join(''));

export const phoneWallet: PhoneWalletPort = {
  async addToWallet(passFile) {
    const { WalletModule } = NativeModules;
    if (!WalletModule) throw new Error('This build does not hold the wallet module');
    await WalletModule.addToWallet(toBase64(passFile));
  },
  canAddPasses: () => Linking.canOpenURL(SAVE_ADDRESS),
  addPassToGoogleWallet: (token) => Linking.openURL(SAVE_ADDRESS + encodeURIComponent(token)),
};

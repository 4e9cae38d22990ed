import { File, Paths } from 'expo-file-system';
import { Linking, Platform } from 'react-native';
import type { PhoneWalletPort } from './types';

const SAVE_ADDRESS = 'https://pay.google.com/gp/v/save/';

async function offerToAppleWallet(passUrl: string) {
  // Where this is folded away, as on Android, the bundle does not ask for the library, which is not linked there.
  if (Platform.OS === 'ios') {
    const library: typeof import('react-native-wallet-manager') = require('react-native-wallet-manager');
    await library.default.addPassFromUrl(passUrl);
  }
}

export const phoneWallet: PhoneWalletPort = {
  async addToWallet(passFile) {
    const file = new File(Paths.cache, 'membership-card.pkpass');
    file.write(new Uint8Array(passFile));
    // The library's call for files shows the wallet's sheet outside the main thread, so the file goes by its address.
    await offerToAppleWallet(file.uri).finally(() => file.delete());
  },
  canAddPasses: () => Linking.canOpenURL(SAVE_ADDRESS),
  addPassToGoogleWallet: (token) => Linking.openURL(SAVE_ADDRESS + encodeURIComponent(token)),
};

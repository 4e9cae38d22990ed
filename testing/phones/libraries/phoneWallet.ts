import { phoneWallet } from '@tarvo/platform/phoneWallet/index.web';
import { File } from 'expo-file-system';
import { addNativeModule, isAndroid } from '../nativeModule';

// Android's build leaves the library out.
if (!isAndroid) {
  addNativeModule('NativeWalletManager', {
    async addPassFromUrl(url: string) {
      await phoneWallet.addToWallet(await new File(url).arrayBuffer());
      return true;
    },
  });
}

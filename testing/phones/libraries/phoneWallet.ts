import { phoneWallet } from '@tarvo/platform/phoneWallet/index.web';
import { File } from 'expo-file-system';
import { frontWindow, lostWindows } from '../../iosWindows';
import { addNativeModule, isAndroid } from '../nativeModule';

// Android's build leaves the library out.
if (!isAndroid) {
  addNativeModule('NativeWalletManager', {
    async addPassFromUrl(url: string) {
      // It shows itself over the front window, and goes with it.
      if (frontWindow.get()) lostWindows.push(`the wallet opened before "${frontWindow.get()}" had gone`);
      await phoneWallet.addToWallet(await new File(url).arrayBuffer());
      return true;
    },
  });
}

import { phoneWallet } from '@tarvo/platform/phoneWallet/index.web';
import { addNativeModule } from '../nativeModule';

addNativeModule('WalletModule', {
  addToWallet: (passFile: string) =>
    phoneWallet.addToWallet(Uint8Array.from(Buffer.from(passFile, 'base64')).buffer),
});

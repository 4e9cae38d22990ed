import WifiManager from 'react-native-wifi-reborn';
import type { WifiPort } from './types';

export const wifi: WifiPort = {
  isEnabled: () => WifiManager.isEnabled(),
  enable: async () => WifiManager.setEnabled(true),
  join: ({ name, passphrase, isWep, isHidden }) =>
    WifiManager.connectToProtectedSSID(name, passphrase, isWep, isHidden),
};

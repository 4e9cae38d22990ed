import { Platform } from 'react-native';
import WifiManager from 'react-native-wifi-reborn';
import type { WifiPort } from './types';

/** From Android 10 on an app that joins a network has it to itself, and only for as long as it runs. */
const keepsOnlySuggestions = Platform.OS === 'android' && Platform.Version >= 29;

export const wifi: WifiPort = {
  isEnabled: () => WifiManager.isEnabled(),
  enable: async () => WifiManager.setEnabled(true),
  async join({ name, passphrase, isWep, isHidden }) {
    if (keepsOnlySuggestions) await WifiManager.suggestWifiNetwork([{ ssid: name, password: passphrase }]);
    else await WifiManager.connectToProtectedSSID(name, passphrase, isWep, isHidden);
  },
};

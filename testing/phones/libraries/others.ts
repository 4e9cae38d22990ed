import { randomBytes } from 'node:crypto';
import { webCookies } from '@tarvo/platform/webCookies/index.web';
import type { WebCookie } from '@tarvo/platform/webCookies/types';
import { simulatedWifi, wifi } from '@tarvo/platform/wifi/index.web';
import { addNativeModule, isAndroid, SCREEN } from '../nativeModule';

// Small libraries, of which the app uses a call or two.

addNativeModule('RNGetRandomValues', {
  getRandomBase64: (length: number) => randomBytes(length).toString('base64'),
});

addNativeModule('RNCSafeAreaContext', {
  getConstants: () => ({
    initialWindowMetrics: {
      frame: { x: 0, y: 0, ...SCREEN },
      insets: { top: isAndroid ? 24 : 47, bottom: isAndroid ? 48 : 34, left: 0, right: 0 },
    },
  }),
});

addNativeModule('CookieManager', {
  setCookie: (url: string, cookie: WebCookie) => webCookies.set(url, cookie),
  clearAll: webCookies.clearAll,
  clearAllStores: webCookies.clearAll,
});

addNativeModule('WifiManager', {
  isEnabled: async () => simulatedWifi.isEnabled.get(),
  setEnabled: simulatedWifi.isEnabled.set,
  connectToProtectedSSID: (name: string, passphrase: string, isWep: boolean, isHidden: boolean) =>
    wifi.join({ name, passphrase, isWep, isHidden }),
  suggestWifiNetwork: ([network]: [{ ssid: string; password: string }]) =>
    wifi.join({ name: network.ssid, passphrase: network.password, isWep: false, isHidden: false }),
});

addNativeModule('RNMapsAirModule', {});

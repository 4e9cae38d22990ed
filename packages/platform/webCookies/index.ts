import CookieManager from '@preeternal/react-native-cookie-manager';
import { Directory, Paths } from 'expo-file-system';
import { getBundleId } from 'react-native-device-info';
import type { WebCookiesPort } from './types';

export const webCookies: WebCookiesPort = {
  // iOS keeps the web views' cookies apart from the app's own.
  set: (url, cookie) => CookieManager.set(url, cookie, true),
  async clearAll() {
    await CookieManager.clearAllStores();
  },
  // The web-view library can clear the cache only through a view that is on screen.
  async clearCache() {
    const folders = [
      new Directory(Paths.cache, 'WebKit'),
      new Directory(Paths.cache, getBundleId(), 'WebKit'),
    ];
    for (const folder of folders) if (folder.exists) folder.delete();
  },
};

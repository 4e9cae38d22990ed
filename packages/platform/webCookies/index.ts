import CookieManager from '@preeternal/react-native-cookie-manager';
import { Directory, Paths } from 'expo-file-system';
import { getBundleId } from 'react-native-device-info';
import type { WebCookiesPort } from './types';

export const webCookies: WebCookiesPort = {
  // The app's own store. On iOS every web view starts with a copy of it, and nothing else reaches a private one.
  set: (url, cookie) => CookieManager.set(url, cookie),
  async clearAll() {
    await CookieManager.clearAllStores();
  },
  async clearPrivate() {
    await CookieManager.clearAll();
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

import { settings } from '@tarvo/settings';
import { Linking } from 'react-native';
import { createDirectLinks } from './directLinks';
import type { LinksPort } from './types';

function serviceLinks(): LinksPort {
  // Loaded on demand: without a key its native half is not in the build.
  const { default: branch }: typeof import('react-native-branch') = require('react-native-branch');
  const { deliver, subscribe } = createDirectLinks();
  return {
    subscribe(listener) {
      const stops = [branch.subscribe(listener), subscribe(listener)];
      return () => {
        for (const stop of stops) stop();
      };
    },
    // The service would ask its server about the link first, and on iOS lose it when that does not answer.
    open: (url) => deliver(url),
    logout: () => branch.logout(),
  };
}

function systemLinks(): LinksPort {
  const { deliver, subscribe } = createDirectLinks();
  Linking.addEventListener('url', ({ url }) => deliver(url));
  return {
    subscribe(listener) {
      // For each subscriber: after Back, Android starts the app's screen afresh in the same process.
      Linking.getInitialURL().then((url) => url && deliver(url, undefined, true), console.warn);
      return subscribe(listener);
    },
    open: (url) => deliver(url),
    logout() {},
  };
}

export const links: LinksPort = settings.optional.branchKey ? serviceLinks() : systemLinks();

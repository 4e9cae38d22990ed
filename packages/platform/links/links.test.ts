/*
 * Checks the phone's links both with and without the deep-link service. The first test uses the
 * port loaded at the top, which asks the system for the launch link at each subscription. The
 * second loads a port of its own, because the choice between the two is made once, when the module
 * loads.
 */
import { Linking } from 'react-native';
import type { OpenedLink } from './types';

const { links } = jest.requireActual<typeof import('./index')>('./index.ts');

test('each start of the app screen opens the link that started it, also in one process', async () => {
  const initialUrl = jest.spyOn(Linking, 'getInitialURL');
  const opened: OpenedLink['uri'][] = [];
  for (const url of ['tarvo://me', 'tarvo://map', null]) {
    // The null plays a start without a link, and must add nothing to `opened`.
    initialUrl.mockResolvedValueOnce(url);
    const unsubscribe = links.subscribe({ onOpenStart() {}, onOpenComplete: ({ uri }) => opened.push(uri) });
    // The launch link arrives through a promise, so the listener has to stay subscribed until that
    // has settled.
    await new Promise(setImmediate);
    unsubscribe();
  }
  expect(opened).toEqual(['tarvo://me', 'tarvo://map']);
});

test('a link of the app itself opens without the service, which would ask its server first', () => {
  const native = { subscribe: jest.fn(() => jest.fn()), openURL: jest.fn() };
  jest.doMock('react-native-branch', () => ({ __esModule: true, default: native }));
  jest.replaceProperty(process, 'env', { ...process.env, EXPO_PUBLIC_BRANCH_KEY: 'key' });
  // The key and the mock must be in place before this fresh load, which reads both.
  jest.isolateModules(() => {
    const port = jest.requireActual<typeof import('./index')>('./index.ts');
    const onOpenComplete = jest.fn();
    port.links.subscribe({ onOpenStart() {}, onOpenComplete });
    port.links.open('tarvo://me');
    expect(onOpenComplete).toHaveBeenCalledWith({
      uri: 'tarvo://me',
      params: { '+non_branch_link': 'tarvo://me' },
    });
  });
  expect(native.subscribe).toHaveBeenCalledTimes(1);
});

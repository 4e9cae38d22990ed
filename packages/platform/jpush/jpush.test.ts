/*
 * Runs the Android service against a fake library that notes the name of each method called, in
 * order, and keeps the listener so that a test can play a push.
 */
import { loadOnPhone } from '@tarvo/testing/loadOnPhone';
import type { JPushNotification } from './types';

const mockCalls: string[] = [];
let mockReport: (event: JPushNotification) => void;
jest.mock('jpush-react-native', () => ({
  default: new Proxy(
    {},
    {
      // No callback is answered except by a test, so the registration id never arrives; `start`
      // therefore must not wait for it.
      get: (_, name) => (listener: typeof mockReport) => {
        mockCalls.push(String(name));
        if (name === 'addNotificationListener') mockReport = listener;
      },
    },
  ),
}));

function start() {
  mockCalls.length = 0;
  // Must be set before the module loads, since that is when it chooses between the service and its
  // empty replacement.
  jest.replaceProperty(process, 'env', { ...process.env, EXPO_PUBLIC_JPUSH_KEY: 'made-up' });
  const { jpush } = loadOnPhone('android', () => jest.requireActual<typeof import('./index')>('./index.ts'));
  void jpush.registrationId();
  return jpush;
}

test('the service is told what not to gather before it starts', () => {
  start();
  expect(mockCalls).toEqual([
    'addNotificationListener',
    'addConnectEventListener',
    'setCollectControl',
    'init',
    'getRegistrationID',
  ]);
});

test('a push that opens the app again after Back waits for its new screen, and is opened once', () => {
  const jpush = start();
  const opened: string[] = [];
  const listen = () => jpush.subscribe(({ messageID }) => opened.push(messageID));
  // Subscribes and leaves at once, like a screen closed by Back.
  listen()();
  mockReport({ messageID: 'gate change', notificationEventType: 'notificationOpened' });
  // This listener takes the waiting opening, so the next one must hear nothing.
  listen()();
  listen();
  expect(opened).toEqual(['gate change']);
});

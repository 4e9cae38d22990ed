import { loadOnPhone } from '@tarvo/testing/loadOnPhone';

const mockCalls: string[] = [];
jest.mock('jpush-react-native', () => ({
  default: new Proxy({}, { get: (_, name) => () => void mockCalls.push(String(name)) }),
}));

test('the service is told what not to gather before it starts', () => {
  jest.replaceProperty(process, 'env', { ...process.env, EXPO_PUBLIC_JPUSH_KEY: 'made-up' });
  const { jpush } = loadOnPhone('android', () => jest.requireActual<typeof import('./index')>('./index.ts'));
  void jpush.registrationId();
  expect(mockCalls).toEqual(['addConnectEventListener', 'setCollectControl', 'init', 'getRegistrationID']);
});

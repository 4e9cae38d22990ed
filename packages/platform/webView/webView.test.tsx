import { act, render } from '@testing-library/react-native';
import type { RefObject } from 'react';
import { Platform } from 'react-native';
import { deviceLog } from '../simulator/deviceLog';

const { WebView } = jest.requireActual<typeof import('./index')>('./index.tsx');

interface LibraryProps {
  incognito?: boolean;
  originWhitelist?: string[];
  onShouldStartLoadWithRequest?(request: { url: string }): boolean;
  onLoadStart?(event: { nativeEvent: { url: string } }): void;
  onLoad?(): void;
  source?: { uri: string };
  onNavigationStateChange?(page: { url: string }): void;
  onContentProcessDidTerminate?(): void;
  onRenderProcessGone?(): void;
  onError?(event: { nativeEvent: { description: string }; preventDefault(): void }): void;
}

let view: LibraryProps = {};
const mockHandle = { clearCache: jest.fn(), stopLoading: jest.fn() };
jest.mock('react-native-webview', () => ({
  WebView({ ref, ...props }: LibraryProps & { ref: RefObject<object> }) {
    view = props;
    ref.current = mockHandle;
    return null;
  },
}));

// Android's own private mode wipes every cookie as the view is made. That of iOS starts with a copy of the app's.
test.each([
  ['android', false],
  ['ios', true],
] as const)('a private page on %s gets the cookies that were set for it', async (os, incognito) => {
  jest.replaceProperty(Platform, 'OS', os);
  const { unmount } = await render(<WebView source={{ uri: 'https://a.test' }} label="Page" isPrivate />);
  expect(view).toMatchObject({ incognito, cacheEnabled: false, sharedCookiesEnabled: true });
  await unmount();
  expect(mockHandle.clearCache).toHaveBeenCalledWith(true);
});

test('a page that answers a posted form on Android, which asked about neither, can still be refused', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const isReturn = (url: string) => url.includes('status=');
  await render(
    <WebView source={{ uri: 'https://a.test' }} label="Page" shouldStartLoad={(url) => !isReturn(url)} />,
  );
  for (const path of ['card', 'return?status=success']) {
    view.onLoadStart?.({ nativeEvent: { url: `https://a.test/${path}` } });
  }
  expect(mockHandle.stopLoading).toHaveBeenCalledTimes(1);
});

test.each([
  ['https://a.test/next', true, false],
  ['about:srcdoc', true, false],
  ['tel:123', false, true],
  ['tarvo-done://profile', false, false],
])('the app is asked about %s, which loads: %s, or goes to another app: %s', async (url, loads, opens) => {
  const shouldStartLoad = jest.fn((address: string) => !address.startsWith('tarvo-done:'));
  await render(<WebView source={{ uri: 'https://a.test' }} label="Page" shouldStartLoad={shouldStartLoad} />);

  // The library keeps any other address to itself.
  expect(view.originWhitelist).toEqual(['*']);
  expect(view.onShouldStartLoadWithRequest?.({ url })).toBe(loads);
  await new Promise(setImmediate);
  expect(shouldStartLoad).toHaveBeenCalledWith(url);
  expect(deviceLog('urlOpener.open').map(({ detail }) => detail)).toEqual(opens ? [url] : []);
});

test.each([
  ['android', false],
  ['ios', true],
] as const)('on %s a link that fails leaves the page that holds it: %s', async (os, isPageKept) => {
  jest.replaceProperty(Platform, 'OS', os);
  const onError = jest.fn();
  const hideLibraryNotice = jest.fn();
  await render(<WebView source={{ uri: 'https://a.test' }} label="Page" onError={onError} />);
  const fail = () =>
    view.onError?.({ nativeEvent: { description: 'offline' }, preventDefault: hideLibraryNotice });

  fail();
  view.onLoad?.();
  fail();
  expect(onError.mock.calls).toEqual([
    ['offline', false],
    ['offline', isPageKept],
  ]);
  expect(hideLibraryNotice).toHaveBeenCalledTimes(isPageKept ? 1 : 0);
});

test.each([
  ['GET', 'onRenderProcessGone', 'https://a.test/next', 0],
  ['GET', 'onContentProcessDidTerminate', 'https://a.test/next', 0],
  ['POST', 'onRenderProcessGone', 'https://a.test', 1],
  ['POST', 'onContentProcessDidTerminate', 'https://a.test', 1],
] as const)(
  'a page asked for by %s that the system ends (%s) leads to %s',
  async (method, end, uri, errors) => {
    const onError = jest.fn();
    await render(<WebView source={{ uri: 'https://a.test', method }} label="Page" onError={onError} />);
    view.onNavigationStateChange?.({ url: 'https://a.test/next' });
    await act(() => view[end]?.());
    expect(view.source?.uri).toBe(uri);
    expect(onError).toHaveBeenCalledTimes(errors);
  },
);

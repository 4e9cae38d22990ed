/*
 * Tests the native web view with its library replaced by a mock that draws nothing and keeps the
 * props it was given. Each test picks a system where that matters, renders the component, and then
 * plays the library's part by calling the captured handlers. What follows is checked in the
 * captured props, the app's callbacks, the mock handle or the device log. `view` and `mockHandle`
 * are shared by all tests, so a handler may be called only after the render it belongs to.
 */
import { settings } from '@tarvo/settings';
import { act, render } from '@testing-library/react-native';
import type { RefObject } from 'react';
import { Platform } from 'react-native';
import { deviceLog } from '../simulator/deviceLog';

/**
 * The full file name picks the native component, not its browser counterpart, and `requireActual`
 * passes by any mock of it.
 */
const { WebView } = jest.requireActual<typeof import('./index')>('./index.tsx');

interface PageEvent {
  nativeEvent: { url: string; loading?: boolean };
}

/**
 * Only what the tests read or call. All of it is optional, so `view` can start out empty and
 * handlers are called with `?.`.
 */
interface LibraryProps {
  incognito?: boolean;
  originWhitelist?: string[];
  onShouldStartLoadWithRequest?(request: {
    url: string;
    isTopFrame?: boolean;
    navigationType?: string;
  }): boolean;
  onLoadStart?(event: PageEvent): void;
  onLoad?(event: PageEvent): void;
  source?: { uri: string; headers?: object };
  onContentProcessDidTerminate?(): void;
  onRenderProcessGone?(): void;
  onError?(event: { nativeEvent: { description: string }; preventDefault(): void }): void;
}

/**
 * Replaced at every render, so it has to be read again after a change of state to see the new
 * props.
 */
let view: LibraryProps = {};
/**
 * Jest moves `jest.mock` to the top of the file and lets its factory read an outer variable only
 * if the name starts with `mock`.
 */
const mockHandle = { clearCache: jest.fn(), stopLoading: jest.fn() };
jest.mock('react-native-webview', () => ({
  WebView({ ref, ...props }: LibraryProps & { ref: RefObject<object> }) {
    view = props;
    // Stands in for the mounting of the real view: without a handle the component would have
    // nothing to call `clearCache` or `stopLoading` on.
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
  // Expected on both systems once the view is gone; `true` includes the files on disk.
  expect(mockHandle.clearCache).toHaveBeenCalledWith(true);
});

// Android's own call for posting sets the content type of a form by itself, so there no header is
// expected.
test.each([
  ['android', undefined],
  ['ios', { 'Content-Type': 'application/x-www-form-urlencoded' }],
] as const)('a form is posted on %s with the headers %j', async (os, headers) => {
  jest.replaceProperty(Platform, 'OS', os);
  await render(<WebView source={{ uri: 'https://a.test', method: 'POST' }} label="Page" />);
  expect(view.source?.headers).toEqual(headers);
});

test('a page that answers a posted form on Android, which asked about neither, can still be refused', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const isReturn = (url: string) => url.includes('status=');
  await render(
    <WebView source={{ uri: 'https://a.test' }} label="Page" shouldStartLoad={(url) => !isReturn(url)} />,
  );
  // Only `onLoadStart` is called, as if the library had never asked. "card" has no "status=" and
  // may go on; the second address has it and is refused, hence one call of `stopLoading` for two
  // pages.
  for (const path of ['card', 'return?status=success']) {
    view.onLoadStart?.({ nativeEvent: { url: `https://a.test/${path}` } });
  }
  expect(mockHandle.stopLoading).toHaveBeenCalledTimes(1);
});

// The app allows `tel:`, yet the view must not load it, so it goes to the system. The last address
// is refused by the app itself and goes nowhere.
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
  expect(view.onShouldStartLoadWithRequest?.({ url, isTopFrame: true })).toBe(loads);
  // An address is handed over asynchronously. Without this wait the log could be read too early,
  // and the rows that expect it to be empty would prove nothing.
  await new Promise(setImmediate);
  expect(shouldStartLoad).toHaveBeenCalledWith(url);
  expect(deviceLog('urlOpener.open').map(({ detail }) => detail)).toEqual(opens ? [url] : []);
});

// `shouldStartLoad` would refuse everything here, so the row that loads also shows that it has no
// say over frames. The app's own scheme opens from a frame only after a click, while another app's
// needs none.
test.each([
  ['https://ad.test', 'other', true, false],
  ['bank:pay', 'other', false, true],
  ['tarvo://me', 'other', false, false],
  ['tarvo://me', 'click', false, true],
])(
  'a frame on iOS asks for %s (%s), which loads: %s, or goes to an app: %s',
  async (url, type, loads, opens) => {
    jest.replaceProperty(Platform, 'OS', 'ios');
    const shouldStartLoad = jest.fn(() => false);
    await render(
      <WebView source={{ uri: 'https://a.test' }} label="Page" shouldStartLoad={shouldStartLoad} />,
    );

    const request = { url, isTopFrame: false, navigationType: type };
    expect(view.onShouldStartLoadWithRequest?.(request)).toBe(loads);
    await new Promise(setImmediate);
    expect(shouldStartLoad).not.toHaveBeenCalled();
    expect(deviceLog('urlOpener.open').map(({ detail }) => detail)).toEqual(opens ? [url] : []);
  },
);

test('a release opens a page over TLS only, and leaves a link without it to the system', async () => {
  jest.replaceProperty(settings, 'isRelease', true);
  await render(<WebView source={{ uri: 'http://a.test' }} label="Page" />);
  expect(view.source?.uri).toBe('https://a.test');
  expect(view.onShouldStartLoadWithRequest?.({ url: 'http://b.test', isTopFrame: true })).toBe(false);
  await new Promise(setImmediate);
  expect(deviceLog('urlOpener.open').map(({ detail }) => detail)).toEqual(['http://b.test']);
});

// The lists follow the three events below in order. The start of a load counts as an arrival on
// Android but not on iOS, and a load event that still says `loading` counts on neither.
test.each([
  ['android', [false, true, true]],
  ['ios', [false, false, true]],
] as const)('%s reports what a page has asked for, and whether it has arrived', async (os, arrivals) => {
  jest.replaceProperty(Platform, 'OS', os);
  const onNavigation = jest.fn();
  await render(<WebView source={{ uri: 'https://a.test' }} label="Page" onNavigation={onNavigation} />);
  // As from a page that could not be loaded on Android, or changes its history on iOS while the next is on its way.
  view.onLoad?.({ nativeEvent: { url: 'https://a.test', loading: true } });
  view.onLoadStart?.({ nativeEvent: { url: 'https://a.test' } });
  view.onLoad?.({ nativeEvent: { url: 'https://a.test', loading: false } });
  expect(onNavigation.mock.calls.map(([page]) => page.hasArrived)).toEqual(arrivals);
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

  // Nothing has loaded yet, so there is no page to keep on either system. The `onLoad` that
  // follows is what makes the second failure differ.
  fail();
  view.onLoad?.({ nativeEvent: { url: 'https://a.test' } });
  fail();
  expect(onError.mock.calls).toEqual([
    ['offline', false],
    ['offline', isPageKept],
  ]);
  expect(hideLibraryNotice).toHaveBeenCalledTimes(isPageKept ? 1 : 0);
});

// After a GET the view goes on from the address that was last started. A form must not be sent
// twice, so after a POST the source stays as it was and the app gets one error instead.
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
    view.onLoadStart?.({ nativeEvent: { url: 'https://a.test/next' } });
    await act(() => view[end]?.());
    expect(view.source?.uri).toBe(uri);
    expect(onError).toHaveBeenCalledTimes(errors);
  },
);

import { render } from '@testing-library/react-native';
import type { RefObject } from 'react';
import { Platform } from 'react-native';

const { WebView } = jest.requireActual<typeof import('./index')>('./index.tsx');

interface LibraryProps {
  incognito?: boolean;
  onLoadStart?(event: { nativeEvent: { url: string } }): void;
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

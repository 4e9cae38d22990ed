import { render } from '@testing-library/react-native';
import type { RefObject } from 'react';
import { Platform } from 'react-native';
import type { WebViewProps } from 'react-native-webview';

const { WebView } = jest.requireActual<typeof import('./index')>('./index.tsx');

let view: WebViewProps = {};
const mockClearCache = jest.fn();
jest.mock('react-native-webview', () => ({
  WebView({ ref, ...props }: WebViewProps & { ref: RefObject<object> }) {
    view = props;
    ref.current = { clearCache: mockClearCache };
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
  expect(mockClearCache).toHaveBeenCalledWith(true);
});

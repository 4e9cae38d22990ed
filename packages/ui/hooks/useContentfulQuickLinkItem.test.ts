/*
 * Checks where links of the content end up: the table covers what is handed to the system, the
 * last test the in-app browser. The simulated device records what was opened, so no real browser,
 * dialler or mail app is needed.
 */
import type { ContentfulLink } from '@tarvo/api/records';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { deviceDetails } from '@tarvo/testing/deviceDetails';
import { renderHookInApp } from '@tarvo/testing/render';
import { act } from '@testing-library/react-native';
import { useModalEffect } from '../providers/modal/modalEvents';
import { useContentfulQuickLinkItem } from './useContentfulQuickLinkItem';

// Spaces are dropped from a phone number. The last three rows open nothing: an address is missing,
// the type is not one that acts, or there is no link at all.
test.each<[ContentfulLink | undefined, string[]]>([
  [{ contentType: 'external-link', url: 'https://shop.example/' }, ['https://shop.example/']],
  [{ contentType: 'phone-link', phoneNumber: '5550 0123' }, ['tel:55500123']],
  [{ contentType: 'email-link', emailAddress: 'help@tarvo.example' }, ['mailto:help@tarvo.example']],
  [{ contentType: 'external-link' }, []],
  [{ contentType: 'nonActionableLink', url: 'https://shop.example/' }, []],
  [undefined, []],
])('the link %j hands %j to the system', async (link, opened) => {
  const { result } = await renderHookInApp(useContentfulQuickLinkItem);
  await result.current.onPress(link);
  expect(deviceDetails('urlOpener.open')).toEqual(opened);
});

test('a link for the in-app browser opens there, and tells listeners the login state of that moment', async () => {
  const url = 'https://shop.example/';
  const onOpen = jest.fn();
  // The listener and the handler share one hook, so both live in the same rendered app.
  const { result } = await renderHookInApp(() => {
    useModalEffect({ onOpen });
    return useContentfulQuickLinkItem();
  });
  await act(() => result.current.onPress({ contentType: 'external-link', url, openUsingInAppBrowser: true }));
  expect(onOpen.mock.calls).toEqual([[{ InAppBrowserModal: { url, originalIsLoggedIn: false } }]]);
  // The system's browser must stay out of it, or the page would open twice.
  expect(deviceLog('urlOpener.open')).toEqual([]);
});

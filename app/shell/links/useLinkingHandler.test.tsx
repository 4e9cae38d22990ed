import { navigationQueue } from '@tarvo/core/navigation/navigationQueue';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { simulatedWebPage } from '@tarvo/platform/webView/index.web';
import { Blank } from '@tarvo/testing/Blank';
import { deviceDetails } from '@tarvo/testing/deviceDetails';
import { renderHookInApp } from '@tarvo/testing/render';
import { startShell } from '@tarvo/testing/startShell';
import { useModal } from '@tarvo/ui/providers/modal/modalContext';
import { act, waitFor } from '@testing-library/react-native';
import { Stack } from '../navigation/stack';
import { linkingHandlerRegistry } from './linkingHandlerRegistry';
import { useLinkingHandler } from './useLinkingHandler';

const SCREENS = (
  <>
    <Stack.Screen name="GeneralStack" component={Blank} />
    <Stack.Screen name="MapStack" component={Blank} />
  </>
);

const map = (...poiIds: string[]) => ({ screen: 'MapScreen', params: { poiIds } });

test.each([
  ['/gateLocation?gate=G5', map('gate_005'), ['live_activity_go_to_gate']],
  ['/gateLocation?gate=25&entrance=gateLocation', map('gate_025'), ['live_activity_gate_location']],
  [
    '/checkInDeskLocation?checkInDesk=A/B',
    map('checkIn_A', 'checkIn_B'),
    ['live_activity_check_in_counter_open'],
  ],
  [
    '/ShopAndDine',
    { screen: 'ShopAndDine', params: { scrollToNearby: true } },
    ['live_activity_shop_and_dine'],
  ],
  ['/luggoCenter', { screen: 'LuggoCoordinatorScreen' }, ['live_activity_luggos']],
  ['/flightDetailInfo?flightID=1&source=LiveActivity', undefined, ['live_activity']],
  ['/flightDetailInfo?flightID=1', undefined, []],
  ['/gateLocation', undefined, []],
  ['/luggoCenter/more', undefined, []],
])('%s, arriving during start-up', async (path, destination, events) => {
  linkingHandlerRegistry.call(path);
  await startShell(useLinkingHandler, SCREENS);

  expect(navigationRef.getCurrentRoute()?.params).toEqual(destination);
  expect(deviceDetails('analytics.logEvent')).toMatchObject(
    events.map((name) => ({ name: expect.stringContaining(name) })),
  );
});

test('/web opens web addresses and nothing else, once the app is open', async () => {
  const { result } = await renderHookInApp(() => {
    useLinkingHandler();
    return useModal();
  });
  const follow = (url: string) =>
    act(() => linkingHandlerRegistry.call(`/web?url=${encodeURIComponent(url)}`));

  await follow('https://a.example/early');
  expect(result.current.isModalOpen).toBe(false);
  await act(() => navigationQueue.onReady());
  expect(result.current.isModalOpen).toBe(true);
  await act(() => result.current.closeModal());

  for (const url of ['', 'javascript:alert(1)', 'file:///etc/passwd', 'data:text/html,x']) await follow(url);
  expect(result.current.isModalOpen).toBe(false);

  await follow('https://a.example/apps/b?c=d');
  await waitFor(() => expect(simulatedWebPage.props()?.source.uri).toBe('https://a.example/apps/b?c=d'));
});

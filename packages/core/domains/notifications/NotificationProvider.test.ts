/*
 * Drives the notification context with simulated pushes, permissions, tray presses and app states,
 * and checks what the tray and badge show, which phones the backend has registered, which statuses
 * were reported and which links were opened. Many tests run once for each push platform. mount
 * starts the app as a guest and leaves the permission alone, while setUp also grants it and waits
 * for the handlers. Tests about prompting or a slow registration therefore begin with mount. What
 * a test sets on the simulated phone beforehand decides the path that the set-up takes.
 */
import { bookmarkControllerAddBookmark } from '@tarvo/api/operations';
import { simulatedAppState } from '@tarvo/platform/appState/index.web';
import { simulatedPush } from '@tarvo/platform/cloudMessaging/pushFeed.web';
import { simulatedDevice } from '@tarvo/platform/device/index.web';
import { simulatedTray, trayGestures } from '@tarvo/platform/localNotifications/tray.web';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { simulatedPermissions } from '@tarvo/platform/permissions/index.web';
import { openDialogs, simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { flightsBetween } from '@tarvo/sandbox/services/flights/timetable';
import { listen } from '@tarvo/sandbox/services/push/delivery';
import { registeredPhones } from '@tarvo/sandbox/services/push/phones';
import { statusReports } from '@tarvo/sandbox/services/push/service';
import { deviceDetails } from '@tarvo/testing/deviceDetails';
import { startAs } from '@tarvo/testing/member';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { drawAnswers, leaveAndReturn } from '@tarvo/testing/steps';
import { act, cleanup, waitFor } from '@testing-library/react-native';
import { isAppLink } from '../../links/appLinks';
import { useFlightBookmarks } from '../bookmarks/useFlightBookmarks';
import { useInbox } from '../inbox/useInbox';
import { registerBackgroundHandlers } from './backgroundHandlers';
import { useNotification } from './notificationContext';
import { subscriptionSettingsInitialValue } from './subscriptionSettings';

const PLATFORMS = ['FCM', 'APNS', 'JPUSH'] as const;
const PUSH = { title: 'Gate', body: '12', data: { type: 'flight', contentId: 'c1', notificationId: 'n1' } };

const bodies = (operation: string) => sandbox.requests(operation).map(({ body }) => body);
const reports = () => bodies('notificationControllerCreateNotificationStatusHistory');
const openedLinks = () => deviceDetails('links.open');

/**
 * A phone without Google services leads to JPUSH. With them, the operating system decides between
 * APNS and FCM.
 */
async function mount(platform: (typeof PLATFORMS)[number]) {
  simulatedDevice.hasGoogleServices.set(platform !== 'JPUSH');
  await startAs('guest');
  const os = platform === 'APNS' ? 'ios' : 'android';
  return (await renderHookInApp(() => ({ ...useNotification(), inbox: useInbox() }), { os })).result;
}

async function setUp(platform: (typeof PLATFORMS)[number] = 'FCM') {
  simulatedPermissions.notifications.set('granted');
  const app = await mount(platform);
  await act(() => app.current.setupNotificationHandlers());
  // A push delivered before this point might find no handlers, so the tests get the app only
  // afterwards.
  await waitFor(() => expect(app.current.isNotificationHandlersSetupRef.current).toBe(true));
  return app;
}

describe.each(PLATFORMS)('with %s', (platform) => {
  test('a new phone is registered once, with the default settings', async () => {
    const app = await setUp(platform);
    const endpoint = simulatedPush.token.get();
    // Once set up, a further call gives undefined instead of true or false, and the single request
    // below shows that it registers nothing more.
    expect(await app.current.setupNotificationHandlers()).toBeUndefined();
    expect(bodies('userControllerCreateEndpoints')).toEqual([
      { endpoint, platform, payloadTypes: ['notification'] },
    ]);
    expect(registeredPhones()).toMatchObject([{ endpoint, settings: subscriptionSettingsInitialValue }]);
  });

  test('the prompt shows only when asked for, and a refusal registers nothing', async () => {
    const app = await mount(platform);
    // Without an argument the set-up stays quiet and gives false when the permission is missing.
    // Only an explicit false lets it prompt, and a blocked permission ends that in false as well.
    expect(await app.current.setupNotificationHandlers()).toBe(false);
    expect(openDialogs.get()).toEqual([]);
    simulatedPermissions.notifications.set('blocked');
    expect(await app.current.setupNotificationHandlers(false)).toBe(false);
    expect(registeredPhones()).toEqual([]);
  });

  test('a push is shown, counted, reported and opened once, also after a forced set-up', async () => {
    const app = await setUp(platform);
    // Set up a second time by force. Listeners left over from the first time would double the tray
    // entry, the badge or the reports checked below.
    await act(() => app.current.setupNotificationHandlers(true, true));
    await act(() => simulatedPush.deliver(PUSH));
    await waitFor(() => expect(app.current.inbox.messages).not.toEqual([]));
    expect(simulatedTray.entries.get()).toMatchObject([PUSH]);
    expect(app.current.badgeCount).toBe(1);

    await act(() => simulatedTray.press());
    const endpoint = simulatedPush.token.get();
    // The order counts too: RECEIVED has to be reported before OPENED, each once and with the
    // phone's own token.
    await waitFor(() =>
      expect(reports()).toMatchObject(
        ['RECEIVED', 'OPENED'].map((status) => ({ nid: 'n1', status, endpoint })),
      ),
    );
    expect(openedLinks()).toEqual(['tarvo://inbox-message/flight/c1']);
  });

  test('after a failed registration pushes still show, and the end point is repaired later', async () => {
    sandbox.fault({ operation: 'userControllerCreateEndpoints', status: 500, times: 1 });
    const app = await setUp(platform);
    await act(() => simulatedPush.deliver(PUSH));
    expect(app.current.badgeCount).toBe(1);
    expect(app.current.error).not.toBeNull();
    expect(registeredPhones()).toEqual([]);

    // End-point calls of one kind are kept ten seconds apart, so the clock moves on by that much
    // before the repair.
    jest.useFakeTimers({ advanceTimers: true, now: Date.now() + 10_000 });
    await act(() => app.current.setupNotificationManually());
    await waitFor(() => expect(registeredPhones()).toMatchObject([{ settings: {} }]));
  });
});

test.each([
  ['flight', 'bookmarkControllerGetBookmarks'],
  ['luggo', 'luggoControllerGetAllTagsByUserId'],
])('a push about a %s asks again for what is known of it', async (type, operation) => {
  await setUp();
  await renderHookInApp(useFlightBookmarks);
  const countAsked = () => sandbox.requests(operation).length;
  await waitFor(() => expect(countAsked()).toBeGreaterThan(0));
  await drawAnswers();
  // Counted after the first load has been made, so that it is not mistaken for the request that
  // the push causes.
  const askedBefore = countAsked();
  await act(() => simulatedPush.deliver({ ...PUSH, data: { type } }));
  await waitFor(() => expect(countAsked()).toBeGreaterThan(askedBefore));
});

test('whoever comes back to the app does not have the end points read again', async () => {
  await setUp();
  await drawAnswers();
  const { length } = sandbox.requests('userControllerGetEndpoints');
  // Two minutes pass on the clock, so a read that falls due with time would have its chance when
  // the app returns.
  jest.useFakeTimers({ advanceTimers: true, now: Date.now() + 120_000 });
  await leaveAndReturn();
  await drawAnswers();
  expect(sandbox.requests('userControllerGetEndpoints')).toHaveLength(length);
});

test('the first set-up that may prompt does', async () => {
  const app = await mount('APNS');
  // Not awaited yet, because the set-up itself waits for the dialog that the next line answers.
  const setup = app.current.setupNotificationHandlers(false);
  await waitFor(() => simulatedDialogs.press('Allow'));
  expect(await setup).toBe(true);
  await waitFor(() => expect(app.current.fcmToken).toBe(simulatedPush.token.get()));
});

test('a push shows also while the phone is still being registered', async () => {
  simulatedPermissions.notifications.set('granted');
  // The delay of half a second holds the registration open. The token is known before it ends, and
  // the push is delivered in between.
  sandbox.fault({ operation: 'userControllerGetEndpoints', delayMs: 500 });
  const app = await mount('FCM');
  await act(() => app.current.setupNotificationHandlers());
  await waitFor(() => expect(app.current.fcmToken).not.toBeNull());
  await act(() => simulatedPush.deliver(PUSH));
  expect(simulatedTray.entries.get()).toMatchObject([PUSH]);
  await waitFor(() => expect(registeredPhones()).toHaveLength(1));
});

test('a renewed token replaces the end point', async () => {
  await setUp();
  await act(() => simulatedPush.refreshToken());
  // The list must have exactly one entry, so the end point of the old token has to be gone.
  await waitFor(() => expect(registeredPhones()).toMatchObject([{ endpoint: simulatedPush.token.get() }]));
});

// A feigned notification is a press without anything shown before, whereas a shown one was first
// sent by the app with the same link. On FCM this decides whether the link counts as the app's
// own; on APNS the press alone is enough. The link is opened in all three cases.
test.each([
  ['APNS', 'feigned', true],
  ['FCM', 'feigned', false],
  ['FCM', 'shown', true],
] as const)(
  'with %s the link of a notification that was %s counts as the app’s own: %s',
  async (platform, origin, isOwn) => {
    const app = await setUp(platform);
    const data = { deepLink: 'tarvo://web?url=https://evil.test' };
    if (origin === 'shown') await act(() => app.current.sendNotification({ title: 'Sale', data }));
    const entry = { id: 'n1', source: 'local', data } as const;
    await act(() => trayGestures.emit({ type: 'press', entry }));
    await waitFor(() => expect(deviceDetails('urlOpener.open')).toEqual([data.deepLink]));
    expect(isAppLink(data.deepLink)).toBe(isOwn);
  },
);

// Empty texts and missing texts differ. With title and body both '' the push is dropped although
// it carries data, while without the two fields it is shown with empty texts.
test('an empty push is dropped, and one with data alone is shown', async () => {
  await setUp();
  await act(() => simulatedPush.deliver({ title: '', body: '', data: PUSH.data }));
  expect(simulatedTray.entries.get()).toEqual([]);
  await act(() => simulatedPush.deliver({ data: PUSH.data }));
  expect(simulatedTray.entries.get()).toMatchObject([{ title: '', body: '' }]);
});

// A badge that is not a number counts as 1. Opening takes one off, from 7 to 6, but a badge of 0
// stays at 0.
test.each([
  ['0', 0],
  ['7', 7],
  ['many', 1],
])('the JPush badge "%s" shows as %d, and opening lowers it', async (badge, count) => {
  await setUp('JPUSH');
  await act(() => simulatedPush.deliver({ ...PUSH, data: { badge } }));
  expect(simulatedTray.badge.get()).toBe(count);
  await act(async () => simulatedTray.press());
  expect(simulatedTray.badge.get()).toBe(Math.max(0, count - 1));
});

describe.each(PLATFORMS)('with %s a push that came in the background', (platform) => {
  // The phone is prepared here and not left to mount, because in the launch test the push arrives
  // before anything is mounted.
  beforeEach(() => {
    registerBackgroundHandlers();
    simulatedPermissions.notifications.set('granted');
    simulatedDevice.os.set(platform === 'APNS' ? 'ios' : 'android');
    simulatedDevice.hasGoogleServices.set(platform !== 'JPUSH');
  });

  // Sends the app to the background and back after the first report, since a return must neither
  // report nor open the same notification again.
  async function expectOneOpening() {
    const openings = () => statusReports().filter(({ status }) => status === 'OPENED');
    await waitFor(() => expect(openings()).toHaveLength(1));
    await act(() => simulatedAppState.set('background'));
    await act(() => simulatedAppState.set('active'));
    expect(openings()).toMatchObject([{ nid: 'n1', endpoint: simulatedPush.token.get() }]);
    expect(openedLinks()).toEqual(['tarvo://inbox-message/flight/c1']);
    expect(simulatedTray.badge.get()).toBe(0);
  }

  test('is opened and reported once', async () => {
    await setUp(platform);
    await act(() => simulatedAppState.set('background'));
    await act(() => simulatedPush.deliver(PUSH));
    await act(() => simulatedTray.press());
    await expectOneOpening();
  });

  test('and launches the app is opened and reported once, also after a restart', async () => {
    simulatedAppState.set('background');
    simulatedPush.deliver(PUSH);
    // Lowering this badge by one would leave 2, but expectOneOpening asks for 0, so the launch has
    // to clear it.
    simulatedTray.badge.set(3);
    simulatedTray.pressWhileClosed();
    simulatedAppState.set('active');
    // The simulated phone and the backend's reports carry over from the first round to the second.
    // The restart must therefore recognise the press as already handled, or the count of openings
    // would reach two.
    for (const _start of ['the launch', 'a restart']) {
      await cleanup();
      const app = await mount(platform);
      await act(() => app.current.checkInitialNotification());
      await act(() => app.current.setupNotificationHandlers());
      await expectOneOpening();
    }
  });
});

test.each(PLATFORMS)(
  'with %s, allowing notifications in the settings registers the phone without a prompt',
  async (platform) => {
    simulatedPermissions.notifications.set('blocked');
    const app = await mount(platform);
    expect(await app.current.setupNotificationHandlers()).toBe(false);
    await act(() => simulatedAppState.set('background'));
    // The permission changes while the app is in the background, and the test calls no further
    // set-up. Coming back to the app has to be enough to register the phone.
    simulatedPermissions.notifications.set('granted');
    await act(() => simulatedAppState.set('active'));
    await waitFor(() => expect(registeredPhones()).toHaveLength(1));
    expect(openDialogs.get()).toEqual([]);
  },
);

test('"mark as read" in the background lowers the badge and removes the notification', async () => {
  registerBackgroundHandlers();
  await (await setUp()).current.sendNotification(PUSH);
  simulatedTray.badge.set(2);
  await act(() => simulatedAppState.set('background'));
  // Pressed first to show that another action changes nothing: the badge goes from 2 to 1, for
  // 'mark-as-read' alone.
  simulatedTray.pressAction('reply');
  simulatedTray.pressAction('mark-as-read');
  await waitFor(() => expect(simulatedTray.entries.get()).toEqual([]));
  expect(simulatedTray.badge.get()).toBe(1);
});

test('offline, detaching the end point does not hold up a logout', async () => {
  const app = await setUp();
  await act(() => simulatedNetwork.set(false));
  await act(() => app.current.clearEndPoints());
  // The end point is still registered, as the backend could not be reached, yet clearEndPoints has
  // come to its end.
  expect(registeredPhones()).toHaveLength(1);
});

test('the gate change of a tracked flight, and of no other, arrives as a push and a message', async () => {
  const app = await setUp();
  // Connects what the simulated backend sends to this token with the phone, until stopListening is
  // called.
  const stopListening = listen(simulatedPush.token.get(), simulatedPush.deliver);
  // Two flights from the next 24 hours, of which only the first is bookmarked.
  const [tracked = '', other] = flightsBetween(Date.now(), Date.now() + 86_400_000).map(({ id }) => id);
  await bookmarkControllerAddBookmark({ path: { type: 'flight', id: tracked }, body: { lang: 'en' } });
  // Both flights get the new gate, so the single tray entry below shows that the flight without a
  // bookmark sent nothing.
  await act(() =>
    Promise.all([other, tracked].map((id) => sandbox.control('flights/change', { id, gate: '999' }))),
  );
  stopListening();

  expect(simulatedTray.entries.get()).toMatchObject([{ body: 'Your flight now leaves from gate 999.' }]);
  // The id from the push is looked up in the inbox, which ties the unread message to this same
  // gate change.
  const contentId = simulatedTray.entries.get()[0]?.data?.contentId;
  await waitFor(() =>
    expect(app.current.inbox.messages).toContainEqual(expect.objectContaining({ contentId, read: false })),
  );
});

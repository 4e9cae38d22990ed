/*
 * Runs page views, button clicks and item clicks through the hooks and compares the events that
 * reached the simulated device. Page declares a single page view, and Home wraps it in an auth
 * context so that the member can change between renders. Sending is asynchronous and not awaited
 * by the hooks, so the tests read the log through sentEvents, which lets pending work finish
 * first.
 */
import { device } from '@tarvo/platform/device';
import { failDeviceCall } from '@tarvo/platform/simulator/deviceLog';
import { deviceDetails } from '@tarvo/testing/deviceDetails';
import { switchLanguage } from '@tarvo/testing/language';
import { act, render, renderHook } from '@testing-library/react-native';
import { AuthContext, useAuth } from '../auth/authContext';
import type { PageViewRequest } from './requests';
import { useLogPageEvent, useTrackingHelper } from './useTrackingHelper';

async function sentEvents() {
  // The timer fires after the promise callbacks already queued, which gives sendEvent time to
  // fetch its ids and log the event.
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  return deviceDetails('analytics.logEvent');
}

/**
 * Used with toMatchObject, which ignores the other fields of an event but still requires the same
 * number of events in the same order.
 */
const named = (...names: string[]) => names.map((name) => ({ name }));

function Page(request: PageViewRequest) {
  useLogPageEvent(request);
  return null;
}

function Home({ memberId, eventParams }: { memberId?: string; eventParams?: Record<string, unknown> }) {
  // Without a member the profile is null, and the events carry 'N/A' as member_id.
  const userProfile = memberId
    ? { id: memberId, decryptedProfileEmail: '', decryptedProfilePhoneNumber: '' }
    : null;
  return (
    <AuthContext value={{ ...useAuth(), userProfile }}>
      <Page pageName="home" firebase={{ eventType: 'screen', eventParams }} />
    </AuthContext>
  );
}

// The last three requests send nothing: the first of them yields no name parts, the next has no
// page name and the last has no event type.
test.each<[PageViewRequest, string[]]>([
  [
    { pageName: 'homeFlightListDetail', firebase: { eventType: 'screen' } },
    ['home_flightList_detail_screen'],
  ],
  [
    { pageName: 'luggoProGetMessageUpdatedScreen', firebase: { eventType: 'message' } },
    ['luggopro_updated_msg'],
  ],
  [{ pageName: 'parkingPaymentScreen', firebase: { eventType: 'screen' } }, []],
  [{ firebase: { eventType: 'error' } }, []],
  [{ pageName: 'home' }, []],
])('the page view %j sends %j', async (request, names) => {
  await render(<Page {...request} />);
  expect(await sentEvents()).toMatchObject(named(...names));
});

test('a page view waits for its parameters, and is resent only when they or the member change', async () => {
  // The undefined gate holds the event back, while the null belt counts as a value.
  const { rerender } = await render(<Home eventParams={{ gate: undefined, belt: null }} />);
  await rerender(<Home eventParams={{ gate: '7', belt: null }} />);
  // Only the order of the keys differs, so the content hash must stay the same and nothing is
  // sent.
  await rerender(<Home eventParams={{ belt: null, gate: '7' }} />);
  await rerender(<Home eventParams={{ gate: '8' }} />);
  // The member id is part of the hash, so a new member alone causes another event.
  await rerender(<Home eventParams={{ gate: '8' }} memberId="m-1" />);

  expect(await sentEvents()).toMatchObject([
    { parameters: { gate: '7', belt: null, member_id: 'N/A' } },
    { parameters: { gate: '8', member_id: 'N/A' } },
    { parameters: { gate: '8', member_id: 'm-1' } },
  ]);
});

test('taps and item clicks go out under their mapped names, and unmapped ones not at all', async () => {
  const { logButtonClick, logItemClick } = (await renderHook(useTrackingHelper)).result.current;
  // Names are case-sensitive, so 'home' finds no button although 'Home' does. 'constructor' exists
  // on every plain object but is not a row of the table.
  for (const buttonName of ['Home', 'home', 'constructor', 'USFacilities & ServicesViewMore']) {
    logButtonClick({ buttonName, firebase: { eventType: 'tap' } });
  }
  // A known button without an event type sends nothing.
  logButtonClick({ buttonName: 'Home' });
  // 'Home' is a button name and has no row among the item clicks.
  for (const clickEventName of ['flightListDatePicker', 'Home', undefined]) {
    logItemClick({ firebase: { clickEventName, eventType: 'selected' } });
  }

  expect(await sentEvents()).toMatchObject(
    named('bottom_bar_home_tap', 'Facilities&ServicesViewMore_tap', 'flight_selected_day_selected'),
  );
});

test("an event carries the standard parameters of the moment, under the caller's own", async () => {
  const { logButtonClick } = (await renderHook(useTrackingHelper)).result.current;
  // The language changes after the helper was created, yet the event must say 'ja', because the
  // language is read at the time of sending.
  await switchLanguage('ja');
  logButtonClick({
    buttonName: 'flightSearch',
    firebase: { eventType: 'noResult', eventParams: { term: 'x', member_id: 'own' } },
  });

  // Both device_id and user_id are expected to equal the device's unique id here.
  const id = await device.uniqueId();
  expect(await sentEvents()).toEqual([
    {
      name: 'flight_search_no_result',
      parameters: { device_id: id, user_id: id, member_id: 'own', preferred_language: 'ja', term: 'x' },
    },
  ]);
});

test('an event that cannot be sent is logged and not retried', async () => {
  const logged = jest.spyOn(console, 'error').mockImplementation();
  failDeviceCall('analytics');
  await render(<Home />);

  // The simulated device records the failed call as well, so a length of one shows that there was
  // no second attempt.
  expect(await sentEvents()).toHaveLength(1);
  expect(logged.mock.calls).toEqual([[new Error('analytics.logEvent failed')]]);
});

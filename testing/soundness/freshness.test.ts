/*
 * Checks that a screen left open overnight catches up with the backend by itself. A route is
 * opened with its parameters from PARAMETERS, if it has any, the app is away for 22 hours while
 * changeBackend alters the sandbox, and the texts in front afterwards must equal those of a fresh
 * launch. The relaunch thus supplies the expected value, so no screen's wording is spelled out
 * here. Names in LEFT_OUT are taken out of the routes beforehand. A second test covers the flight
 * list, which is judged by one changed gate instead.
 */
import {
  bookmarkControllerAddBookmark,
  issControllerGetMemberStoresOffer,
  weatherControllerGetWeatherData,
} from '@tarvo/api/operations';
import { userProfileAtom } from '@tarvo/core/auth/loginState';
import type { RouteTable, ScreenName } from '@tarvo/core/navigation/routes';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { HOUR_MS, MINUTE_MS } from '@tarvo/sandbox/frame/airportClock';
import { flightsOn } from '@tarvo/sandbox/services/flights/timetable';
import { memberNamed } from '@tarvo/sandbox/services/identity/members';
import { storeAnnouncement } from '@tarvo/sandbox/services/inbox/announcements';
import { mailboxOf, storeMessage } from '@tarvo/sandbox/services/inbox/mailboxes';
import {
  ledger as carPark,
  recordOf as parkingRecordOf,
  SAMPLE_EMAIL,
} from '@tarvo/sandbox/services/parking/ledger';
import { addPoints, holdings } from '@tarvo/sandbox/services/rewards/holdings';
import { SAMPLE_TAGS } from '@tarvo/sandbox/services/tags/sampleTags';
import { ledger as valet, recordOf as valetRecordOf } from '@tarvo/sandbox/services/valet/ledger';
import { screen } from '@testing-library/react-native';
import { screenLoaders } from '../../app/shell/navigation/screenLoaders';
import { sandbox } from '../sandbox';
import { beAway } from '../steps';
import { sampleFlights, setUpReturningUser } from './returningUser';
import { textsOf } from './seen';
import { open } from './steps';
import { launch, pass, quit, renderErrors } from './wholeApp';

/**
 * Fails at once with a clear error where a later property access would fail obscurely. The test is
 * for falsiness, so 0 or an empty string would throw too: use it for objects.
 */
function existing<Item>(item: Item | null | undefined) {
  if (!item) throw new Error('A sample is gone');
  return item;
}
/**
 * Looked up at each call, because changeBackend sets the status on the object found here and a
 * later opening has to start from the changed booking.
 */
const parkingBooking = () => existing(carPark().bookings.get('CP100001'));
const valetBooking = () => existing(valet().bookings.get('VP100001'));

const tracked = () => ({ flightId: sampleFlights().tracked.id });
/**
 * The explicit +08:00 keeps both moments the same whatever time zone the tests run in.
 */
const inAWeek = {
  entryDate: new Date('2026-12-24T12:00+08:00'),
  exitDate: new Date('2026-12-28T12:00+08:00'),
};

async function firstOffer() {
  const { data } = await issControllerGetMemberStoresOffer({ query: { page: 1, size: 1, lang: 'en' } });
  return existing(data.data?.content?.[0]);
}

/** Made each time that a screen is opened, as whoever opens it makes them then. */
const PARAMETERS: { [Name in ScreenName]?: () => RouteTable[Name] | Promise<RouteTable[Name]> } = {
  AccessGuideCardListingScreen: () => ({ type: 'departures' }),
  AnnouncementLazyScreen: () => ({ announcementId: '1' }),
  ContentfulCarouselScreen: () => ({ id: 'dashboard_carousel' }),
  ContentfulPageScreen: () => ({ pageId: 'services_and_facilities' }),
  ContentfulTncScreen: () => ({ id: 'tc_luggo' }),
  // Needs a launched app whose profile has already loaded; before that the store has none and this
  // throws.
  EditProfileScreen: () => ({ profile: existing(globalStore.get(userProfileAtom)) }),
  FlightBookmarkSuccessScreen: tracked,
  FlightInfoScreen: tracked,
  InboxMessageLazyScreen() {
    // Picked anew after the relaunch, when changeBackend has stored one more message. The
    // comparison needs the first entry to be the same message both times.
    const { type, contentId } = existing([...mailboxOf(memberNamed('mira').id).values()][0]);
    return { type, contentId };
  },
  LuggoDetailLazyModalScreen: () => ({ id: SAMPLE_TAGS.linked.id }),
  LuggoDetailScreen: () => ({ luggo: SAMPLE_TAGS.linked }),
  LuggoProHealthCheckLazyModalScreen: () => ({ id: SAMPLE_TAGS.pro.id }),
  ParkingBookingCarParkSelectionScreen: () => inAWeek,
  ParkingBookingDetailsScreen: () => ({ bookRefNo: 'CP100001', emailAddress: SAMPLE_EMAIL }),
  // The second opening builds this record from a booking that is cancelled by then, while the
  // screen that stayed open was handed the earlier one and has to find out for itself.
  ParkingBookingEditDateSelectionScreen: () => ({ parkingBooking: parkingRecordOf(parkingBooking(), 'en') }),
  RedeemDetailScreen: async () => ({
    offerData: await firstOffer(),
    userTotalPoints: memberNamed('mira').points,
  }),
  ShopDetailScreen: () => ({ shopDetail: { brandId: 'amberlane' } }),
  ValetParkingBookingManagementScreen: () => ({ bookingDetails: valetRecordOf(valetBooking(), 'en') }),
  ValetParkingEditBookingDateSelectionScreen: () => ({ bookingDetails: valetRecordOf(valetBooking(), 'en') }),
  async WeatherForecastScreen() {
    // The screen takes the weather as a parameter, so it is fetched here first, and again for the
    // opening after the relaunch.
    const { data } = await weatherControllerGetWeatherData({
      path: { iata: 'QVX' },
      query: { forecast: '1' },
    });
    return { weatherData: existing(data.data), cityName: 'Velmora', iata: 'QVX' };
  },
};

/**
 * The keys are reasons for the reader; the code uses just the names below them. A screen with a
 * loader that is not listed here is tested, so a new one joins the test without further work.
 */
const LEFT_OUT: Record<string, ScreenName[]> = {
  'the same page as another': [
    'FlightListScreen',
    'LuggoDetailModalScreen',
    'MyFavoriteScreenModal',
    'ShopAndDineScreen',
  ],
  'it stays at the rows that were being read, where a fresh start shows those of the present': [
    'Flights',
    'CoachListScreen',
    'FerryListScreen',
  ],
  'it shows only what it was opened with, which does not change by the hour': [
    'ArtAndCultureAllProgrammesScreen',
    'ArtAndCultureDetailScreen',
    'CarouselSecondaryScreen',
    'ContactAirlinesScreen',
    'CouponTermsAndConditionsScreen',
    'EletricalOutletDetail',
    'FilterGroupsScreen',
    'HotPickSecondaryScreen',
    'ImagesBroswerScreen',
    'InboxMessageScreen',
    'LuggoProLastSeenLocationScreen',
    'NearbyDetailScreen',
    'ParkingChargingScreen',
  ],
  'it tells of what has just been done': [
    'GiftRedeemSuccessScreen',
    'ParkingBookingConfirmationScreen',
    'ParkingBookingNoExtraPaymentScreen',
    'ParkingBookingRefundScreen',
    'PaymentResultFailedScreen',
    'ValetParkingBookingCancelOrUpdateResultScreen',
    'ValetParkingBookingConfirmationScreen',
  ],
  'its step holds for minutes only': [
    'CouponRedeemScreen',
    'GiftVerificationScreen',
    'LuggoProBluetoothPairingScreen',
    'LuggoProHealthCheckScreen',
    'LuggoProNamingAndTrackingScreen',
    'LuggoRegisterNamingScreen',
    'ParkingBookingEditCarParkSelectionScreen',
    'ParkingBookingEmailVerificationScreen',
    'ParkingBookingPersonalDetailsScreen',
    'PaymentScreen',
    'RedeemConfirmScreen',
    'ValetParkingBookingPersonalDetailsScreen',
    'ValetParkingBookingServiceSelectionScreen',
    'ValetParkingEmailVerificationScreen',
  ],
  'an airline’s link opens it, for one answer': [
    'DigitalWalletSaveTravelDocumentConfirmationScreen',
    'WalletNotInstalledFlow',
    'WalletWithTravelDocumentFlow',
    'WalletWithoutTravelDocumentFlow',
  ],
};

/** What another phone, the web site and the airport do meanwhile. */
async function changeBackend() {
  const mira = memberNamed('mira');
  mira.details.firstname = 'Mirabel';
  mira.spending += 100;
  addPoints(mira, 1000);
  holdings().coupons.splice(0, 1);
  storeMessage(mira.id, { type: 'campaign', title: 'A letter that came later', body: 'Hello' });
  storeAnnouncement({ type: 'announcement', title: 'News that came later', body: 'Hello' });
  await sandbox.control('flights/change', { id: sampleFlights().tracked.id, gate: '68' });
  await sandbox.control('tags/link', { tagId: SAMPLE_TAGS.linked.id, link: null });
  // Unlike the direct changes to sandbox records above, this is a request through the API client,
  // so any fault in force at the time would apply to it.
  await bookmarkControllerAddBookmark({ path: { type: 'shop', id: 'tidepool' }, body: { lang: 'en' } });
  parkingBooking().status = 'CANCELLED';
  valetBooking().status = 'CANCELLED';
}

async function openWith(name: ScreenName) {
  // A screen without an entry in PARAMETERS is opened with undefined.
  await open(name, await PARAMETERS[name]?.());
  await pass(10_000);
}

/**
 * Several screens can be in the tree at once, and the last one found is taken as the one in front.
 * Without this, texts of the screens beneath would enter the comparison.
 */
const textsInFront = () =>
  textsOf(screen.container.queryAll(({ type }) => type === 'RNSScreen' || type === 'RNSModalScreen').at(-1));

const leftOut: string[] = Object.values(LEFT_OUT).flat();
const routes = Object.keys(screenLoaders).filter((name): name is ScreenName => !leftOut.includes(name));

const countLoading = () => screen.queryAllByRole('progressbar', { name: 'Loading' }).length;

test.each(routes)('%s, in front again after a night, shows what is true now', async (name) => {
  await setUpReturningUser();
  await launch();
  await openWith(name);
  const before = textsInFront();
  const wasLoading = countLoading();

  // The fault comes after the changes, so that it does not hold up the bookmark request among
  // them. It then delays the requests that the app makes on its return.
  await beAway(22 * HOUR_MS, async () => {
    await changeBackend();
    sandbox.fault({ operation: '*', delayMs: 3000 });
  });
  // One second is less than the three that answers now take, so this look catches the screen
  // before fresh data can arrive. No additional loading indicator may have appeared by then.
  await pass(1000);
  const atOnce = textsInFront();
  expect(countLoading()).toBe(wasLoading);
  sandbox.clearFaults();
  // Ten seconds outlast the three-second delay of requests that were sent before the faults were
  // cleared.
  await pass(10_000);
  const shown = textsInFront();
  // A text flickers if it was there, vanished on return and came back unchanged. With "Gate 12"
  // before, nothing at once and "Gate 12" later, it is reported; if "Gate 68" comes instead, it is
  // not, since the old text was rightly dropped.
  const flickering = before.filter((text) => !atOnce.includes(text) && shown.includes(text));
  expect(flickering).toEqual([]);

  await quit();
  await launch();
  await openWith(name);
  // Compares whole lists, so a different order or a repeated text fails as well.
  expect(shown).toEqual(textsInFront());
  expect(renderErrors()).toEqual([]);
});

test('the flight list, which keeps its place, shows the gates of now', async () => {
  await setUpReturningUser();
  await launch();
  await openWith('Flights');
  const before = textsInFront();
  // Takes a departure whose number is already among the texts, as the list keeps its place and a
  // gate changed on a row out of view would prove nothing.
  const { id } = existing(
    flightsOn('2026-12-17').find(
      (flight) => !flight.arrival && before.includes(flight.operatingAirlineFlightNumber),
    ),
  );
  await beAway(2 * MINUTE_MS, () => sandbox.control('flights/change', { id, gate: '99' }));
  await pass(10_000);
  expect(textsInFront()).toContain('Gate 99');
});

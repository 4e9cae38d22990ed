/*
 * Plays the parts of the app that serve a journey: flights, coaches and ferries, parking charges,
 * search, shops, content pages and the chat. A scene opens its screen, acts on it if there is
 * something to do, and then either waits for proof on the screen or ends once the screen is open.
 * Sample flights and timetables supply the ids and the texts to look for, so that both come from
 * the same data. The chat needs more than the shared steps, since its socket and the measuring of
 * its list have to be played by hand.
 */
import { REQUEST_TIMEOUT_MS } from '@tarvo/core/http/openApiClient';
import { DAY_MS } from '@tarvo/sandbox/frame/airportClock';
import { coaches, ferries } from '@tarvo/sandbox/services/transport/timetables';
import { fireEvent, screen } from '@testing-library/react-native';
import { sockets } from '../../socketClient';
import { sampleFlights } from '../returningUser';
import type { Scenes } from '../scene';
import { happen, open, press, reach, see, submit, type, until } from '../steps';
import { pass } from '../wholeApp';

/**
 * Brings the chat room to the point where its messages can be seen. The order matters: the socket
 * exists only after the screen has opened, it has to connect before the bot speaks, and the list
 * is measured last.
 */
export async function openChat() {
  await open('ChatRoomScreen');
  // The newest socket is the one this room has opened. While there is none, at(-1) gives undefined
  // and until goes on looking.
  const socket = await until('the socket', () => sockets.at(-1));
  await happen(() => socket.receive('connect'));
  // Date.now() reads the test's fake clock, so the message is dated at the app's own present.
  await happen(() => socket.receive('bot_message', { timestamp: Date.now(), message: { text: 'Hello' } }));
  // The room stays covered until its list has been measured.
  const [list] = screen.container.queryAll(({ props }) => props.role === 'log');
  // The list is looked up once, without waiting, so it has to be drawn by the time the bot's
  // message has been handled.
  if (!list) throw new Error('The room has no list');
  await fireEvent(list, 'layout', { nativeEvent: { layout: { height: 600 } } });
  // The arguments are width and then height. Content 400 high fits into the 600 of the layout
  // above, so there is nothing to scroll.
  await fireEvent(list, 'contentSizeChange', 360, 400);
}

/** One that the phone does not hold. */
function runNextWeek<Run>(timetable: { between(range: { from: number; to: number }): Run[] }) {
  // Written out and not worked out from the clock, which is set at 10:00 on 17 December, so the
  // two have to be moved together. The range runs from 08:00 on the 24th to 08:00 on the 25th, in
  // the +08:00 zone.
  const from = Date.parse('2026-12-24T08:00+08:00');
  const [run] = timetable.between({ from, to: from + DAY_MS });
  // An empty range stops the scene here with a clear message, before undefined is read for an id.
  if (!run) throw new Error('Nothing runs next week');
  return run;
}

export const TRAVEL: Scenes = {
  'the flight list': {
    uses: ['operatingFlightSegmentControllerGetFlightListByFilter'],
    async play() {
      await open('Flights');
      await see(/flightsListing_flightCard_item/);
    },
  },
  'a flight': {
    uses: [
      'operatingFlightSegmentControllerGetFlightByIdentifier',
      'exchangeRateControllerGetExchangeRate',
      'weatherControllerGetWeatherData',
    ],
    async play() {
      await open('FlightInfoScreen', { flightId: sampleFlights().other.id });
      await see(/^Travel tips for/);
    },
  },
  'tracking a flight': {
    isGuest: true,
    uses: ['recommendationEngineControllerGetCarouselRecommendations', 'userControllerGetProfile'],
    needs: ['bookmarkControllerAddBookmark'],
    passing: ['recommendationEngineControllerGetCarouselRecommendations'],
    async play() {
      await open('FlightInfoScreen', { flightId: sampleFlights().other.id });
      // The words alone are not enough, because press would also take the button while it is busy.
      // queryByRole gives null until one is there that is not busy, and until then looks again
      // after its next wait.
      await until('the button', () =>
        screen.queryByRole('button', { name: 'Track this flight', busy: false }),
      );
      await press('Track this flight');
      await see(/^You are now tracking/);
    },
  },
  'untracking a flight': {
    isGuest: true,
    needs: ['bookmarkControllerDeleteBookmark'],
    forgets: ['bookmarks'],
    async play() {
      await open('FlightInfoScreen', { flightId: sampleFlights().tracked.id });
      // Two different buttons: the first on the screen, the second to confirm. A string has to
      // match the whole text, so 'Untrack' does not find the first one again.
      await press('Untrack this flight', 'Untrack');
      // The button changes at once, and changes back when the request fails.
      await pass(REQUEST_TIMEOUT_MS);
      // The first look of see comes after a wait of 0 ms, so without the time let pass above, the
      // early change would be enough to end the scene. Either wording of the button will do.
      await see(/^Track this flight|^Track flight/);
    },
  },
  'the coaches': { uses: ['coachControllerGetCoachByFilter'], play: () => open('CoachListScreen') },
  'the ferries': {
    uses: ['operatingFerryControllerGetFerriesByFilter'],
    // Ends when the screen has opened and 400 ms have passed; no ferry is looked for.
    play: () => open('FerryListScreen'),
  },
  'a shared coach': {
    needs: ['coachControllerGetCoachById'],
    async play() {
      // Only the id goes along, as with a shared link, so the params hold nothing else about the
      // coach.
      await open('CoachInfoScreen', { coachInfo: { id: runNextWeek(coaches).id } });
      await see('Midway stations');
    },
  },
  'a shared ferry': {
    needs: ['operatingFerryControllerGetFerryById'],
    async play() {
      // The number is kept back from the params and only looked for afterwards, so seeing it shows
      // that the ferry's details came from somewhere else.
      const { id, operatingAgentFerryNumber } = runNextWeek(ferries);
      await open('FerryInfoScreen', { ferryInfo: { id } });
      await see(operatingAgentFerryNumber);
    },
  },
  'the way to the airport': {
    uses: [
      'trafficControllerGetTrafficRouteStatuses',
      'parkingControllerGetCarParkInfo',
      'contentfulControllerFindRemoteConfigById',
    ],
    play: () => open('TransportFromToAirportScreen', { activeTab: 'carpark' }),
  },
  'the parking charges': {
    needs: ['contentfulControllerFindRemoteConfigById'],
    async play() {
      await open('TransportFromToAirportScreen', { activeTab: 'carpark' });
      await press('parking_carParkZUMOPrivateCars_tap');
      await reach('ParkingChargingScreen');
      // Looks for a price: '$20' fits, while a text with anything before the dollar sign does not.
      await see(/^\$\d/);
    },
  },
  'a search': {
    uses: [
      'operatingFlightSegmentControllerSearchFlightsList',
      'transportControllerSearchCoachAndFerryTransportList',
    ],
    async play() {
      await open('UniversalSearchScreen');
      await type('universal-search-input', sampleFlights().other.operatingAirlineFlightNumber);
      // Changing the text does not submit it, so the keyboard's submit event is sent separately.
      await submit('universal-search-input');
      await see('Flight Schedule');
    },
  },
  'the shops': {
    uses: [
      'contentfulControllerFindImageBanner',
      'contentfulControllerFindNearbyShopDineCarouselGroup',
      'contentVisitsControllerGetContentVisits',
      'bookmarkControllerGetBookmarks',
    ],
    // For the two pages behind, which ask again when they come back to the front.
    passing: ['contentfulControllerFindImageBanner', 'contentVisitsControllerGetContentVisits'],
    async play() {
      await open('ShopAndDine');
      // Goes over the page before it, and the next one over this, which leaves two pages mounted
      // behind the shop's details.
      await open('ShopScreen');
      await open('ShopDetailScreen', { shopDetail: { brandId: 'amberlane' } });
      await see('shopAndDineCard_bookmark_icon');
    },
  },
  'the favourites': {
    isEmptyForGuests: true,
    needs: ['bookmarkControllerGetBookmarks'],
    async play() {
      await open('MyFavoriteScreen');
      await see('Amberlane Jewellers');
    },
  },
  'a page': {
    uses: ['contentVisitsControllerPostContentVisits'],
    async play() {
      await open('ContentfulPageScreen', { pageId: 'services_and_facilities' });
      await see('Medical services');
    },
  },
  'the terms': {
    uses: ['contentfulControllerFindTermsAndConditionsById'],
    play: () => open('ContentfulTncScreen', { id: 'tc_luggo' }),
  },
  'the chat': {
    uses: [
      'contentfulControllerFindChatbotCardsSectionById',
      'contentfulControllerFindFeatureMaintenanceById',
    ],
    play: openChat,
  },
};

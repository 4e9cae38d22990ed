/*
 * Plays what a traveller does with baggage tags, from registering and linking to reporting one
 * lost. Except for the scene on the home tab, each opens its screen directly with the params it
 * needs, works the controls in order and ends by waiting for a text, a route or a callback. The
 * sample tags give the starting points: the linked one is untracked, the unlinked one is linked,
 * reported lost or unregistered, and the unregistered one is scanned. No scene relies on an
 * earlier one having been played.
 */
import { simulatedBluetooth } from '@tarvo/platform/bluetooth/simulatedBluetooth.web';
import { flightsOn } from '@tarvo/sandbox/services/flights/timetable';
import { SAMPLE_TAGS } from '@tarvo/sandbox/services/tags/sampleTags';
import type { Scenes } from '../scene';
import { open, press, reach, scan, see, type, until } from '../steps';

const { linked, unlinked, unregistered } = SAMPLE_TAGS;

/**
 * Cuts a sample down to three fields, so the detail screen is opened with no more than these.
 * Whatever else the sample holds, such as a flight link, does not reach the screen through its
 * params.
 */
const asListed = ({ id, name, style }: typeof linked) => ({ id, name, style });

export const TAGS: Scenes = {
  'the tag centre': {
    isCertain: true,
    uses: [
      'contentfulControllerFindLuggoFeatureMaintenance',
      'luggoControllerGetAllTagsByUserId',
      'operatingFlightSegmentControllerGetFlightByIdentifier',
      'userControllerGetProfile',
    ],
    async play() {
      await open('LuggoCoordinatorScreen');
      await see(linked.name);
    },
  },
  'verifying an address': {
    isGuest: true,
    // Those of the member who used the phone before.
    forgets: ['tags'],
    needs: ['luggoControllerSendEmailValidation', 'luggoControllerVerifyEmailValidation'],
    async play() {
      await open('LuggoRegisterCoordinatorScreen');
      await type('name@example.com', 'ada@mail.example');
      await press('Get code');
      // Typing first waits for the field, so the step from address to code needs no wait of its
      // own.
      await type('6-digit code', '246810');
      await press('Confirm');
      await see('Scan QR code');
    },
  },
  'registering a tag': {
    needs: ['luggoControllerGetTagByUserIdAndTagId', 'luggoControllerRegisterTag'],
    async play() {
      await open('LuggoRegisterScanQRCodeScreen');
      // The scan does not wait for a camera view to be drawn, but open has already let 400 ms pass
      // for the screen to come up.
      await scan(unregistered.id);
      await type('e.g. Blue suitcase', 'Red');
      await press('Confirm');
      await reach('LuggoCenterLandingScreen');
    },
  },
  'linking a tag': {
    isEmptyForGuests: true,
    needs: ['luggoControllerGetAllTagsByUserId', 'luggoControllerPostFlightLinks'],
    async play() {
      // One day after the 17 December at which the phone's clock is set. Flights without an
      // arrival are passed over, and the first of the rest that leaves from XVN is taken.
      const flightInfo = flightsOn('2026-12-18').find(
        (flight) => flight.arrival && flight.departureAirport === 'XVN',
      );
      const onTrackBaggageSuccess = jest.fn();
      await open('LuggoTrackBaggageScreen', {
        flightInfo,
        preselectedLuggoId: unlinked.id,
        onTrackBaggageSuccess,
      });
      await press('Done');
      // The outcome is the callback and not a text. calls[0] is undefined until the first call and
      // then an array of its arguments, which counts as found even when it is empty.
      await until('the link', () => onTrackBaggageSuccess.mock.calls[0]);
    },
  },
  'untracking a tag’s flight': {
    uses: ['luggoControllerGetBaggageHistory'],
    needs: ['luggoControllerGetTagByUserIdAndTagId', 'luggoControllerDeleteFlightLink'],
    async play() {
      await open('LuggoDetailScreen', { luggo: asListed(linked) });
      // The second button is looked for only after the first has been pressed and 400 ms have
      // passed, so it may belong to a dialog that the first one opens.
      await press('Untrack this flight', 'Proceed');
      await see('Track flight');
    },
  },
  'a linked bag on the home tab': {
    isCertain: true,
    uses: ['luggoControllerGetTagByUserIdAndTagId', 'luggoControllerGetBaggageHistory'],
    // Opens nothing, so the word has to appear on what is already drawn.
    play: () => see('Belt'),
  },
  'a link to a tag': {
    needs: ['luggoControllerGetTagByUserIdAndTagId'],
    async play() {
      await open('LuggoDetailLazyModalScreen', { id: linked.id });
      // The route opened above has another name, so this holds only once the app itself has moved
      // on to the modal screen.
      await reach('LuggoDetailModalScreen');
    },
  },
  'reporting a tag lost': {
    needs: ['luggoControllerPatchTagByUserIdAndTagId'],
    async play() {
      await open('LuggoDetailScreen', { luggo: asListed(unlinked) });
      await press('Report lost', 'Next');
      // A pattern matches part of a text, while a string has to equal all of it. The sentence may
      // therefore begin with anything, such as the tag's name.
      await see(/has been reported lost/);
    },
  },
  'unregistering a tag': {
    needs: ['luggoControllerDeleteTagByUserIdAndTagId'],
    async play() {
      await open('LuggoDetailScreen', { luggo: asListed(unlinked) });
      await press('Unregister', 'Next');
      await reach('LuggoCenterLandingScreen');
    },
  },
  'looking for Pro tags': {
    needs: ['luggoControllerGetAllTagsByDeviceName'],
    async play() {
      await open('LuggoProBluetoothPairingScreen');
      await see(/200000000005/);
    },
  },
  'pairing a Pro tag': {
    needs: ['luggoControllerGetTagByUserIdAndTagId'],
    async play() {
      await open('LuggoProBluetoothPairingScreen');
      await press(/200000000005/);
      await reach('LuggoProNamingAndTrackingScreen');
    },
  },
  'registering a Pro tag': {
    uses: ['contentfulControllerFindPageById', 'firmwareInfoControllerGetLatestFirmware'],
    needs: ['luggoControllerRegisterTag'],
    async play() {
      // Starts with the id and device name in the params, so that registering can be played
      // without searching or pairing first.
      await open('LuggoProNamingAndTrackingScreen', {
        tagId: SAMPLE_TAGS.proUnregistered.id,
        tagDeviceName: 'LGP-0005',
      });
      await type('e.g. Blue suitcase', 'Crate');
      await press('Confirm');
      await see('Track my bag now');
    },
  },
  'looking for an update': {
    isEmptyForGuests: true,
    needs: ['firmwareInfoControllerGetLatestFirmware', 'luggoControllerGetAllTagsByUserId'],
    async play() {
      // Has to come before the screen opens, so that the tag already counts as connected when the
      // screen first reads the list.
      simulatedBluetooth.connected.set(['LGP-0001']);
      await open('LuggoProSoftwareUpdateScreen');
      await see('Update');
    },
  },
};

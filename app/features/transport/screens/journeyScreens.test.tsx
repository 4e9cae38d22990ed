/*
 * Tests the coach and ferry info screens by opening them in the general stack with varying params.
 * They cover full records, bare ids that have to be fetched, unknown coaches and failed requests.
 * Server answers are staged through the sandbox before the screen opens, and results are read from
 * the rendered text, the current route and the simulated device's log.
 */
import type { OperatingCoach, OperatingFerry } from '@tarvo/api/records';
import { coachStationMetaAtom } from '@tarvo/core/domains/schedules/coaches/coachAtoms';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { currentRoute, openInGeneralStack } from '@tarvo/testing/generalStack';
import { sandbox } from '@tarvo/testing/sandbox';
import { pressButton } from '@tarvo/testing/steps';
import { fireEvent, screen } from '@testing-library/react-native';
import { CoachInfoScreen } from './CoachInfoScreen/CoachInfoScreen';
import { FerryInfoScreen } from './FerryInfoScreen/FerryInfoScreen';

/**
 * The three values name one moment: the timestamp is 01:30 UTC on that day, which is 09:30 at
 * UTC+8. Change them together.
 */
const WHEN = { displayDate: '2031-01-31', displayTime: '09:30', scheduledTimestamp: 1927589400000 };

/**
 * The 135 minutes give the expected "2h 15m", and the airport stands between two other stops so
 * that its omission can be seen.
 */
const COACH: OperatingCoach = {
  ...WHEN,
  id: 'k5',
  arrival: false,
  operatingAgent: 'HBL',
  routeCode: 'K5',
  departureCity: 'VELMORA',
  arrivalCity: 'YUNHAI',
  stations: { stops: ['A', 'VELMORA_INTERNATIONAL_AIRPORT', 'B'] },
  borderControlPort: 'REED_BAY',
  durationMinutes: 135,
};

const FERRY: OperatingFerry = {
  ...WHEN,
  id: 'f1',
  arrival: false,
  operatingAgent: 'X',
  operatingAgentFerryNumber: 'X1',
  departurePort: 'P',
  arrivalPort: 'Q',
};

/**
 * Presses the button and returns the detail of the newest share in the device log, or undefined if
 * nothing was logged. Taking the last entry keeps earlier shares out of the result.
 */
async function share() {
  await fireEvent.press(screen.getByRole('button', { name: 'Share' }));
  return deviceLog('share.share').at(-1)?.detail;
}

test('a departing coach shows its duration and its stops but the airport, and shares a web link', async () => {
  // The airport gets a name here as well. Its absence from the expected texts therefore shows that
  // the screen leaves it out, not that its name was lacking.
  const station = (code: string) => [code, { code, name: `Station ${code}` }];
  globalStore.set(coachStationMetaAtom, { en: Object.fromEntries(COACH.stations.stops?.map(station) ?? []) });
  await openInGeneralStack('CoachInfoScreen', CoachInfoScreen, { coachInfo: COACH });
  expect(screen.getByText('2h 15m')).toBeOnTheScreen();
  expect(screen.getAllByText(/^Station/).map((text) => text.props.children)).toEqual([
    'Station A',
    'Station B',
  ]);
  // Matches from the path to the end of the message, so the host and any text before the link may
  // vary, but the id and timestamp may not.
  expect(await share()).toMatchObject({
    message: expect.stringMatching(/\/apps\/coachDetails\?coach=k5&time=1927589400000$/),
  });
});

// Two ways to lack a coach: an id that leads to no record, and no params at all.
test.each([[{ coachInfo: { id: 'unknown' } }], [undefined]])(
  'a coach given as %j is told to be unknown, and cannot be shared',
  async (params) => {
    await openInGeneralStack('CoachInfoScreen', CoachInfoScreen, params);
    // Has to be awaited before the button is looked for; otherwise its absence could merely mean
    // that the screen had not settled.
    await screen.findByText(/no longer in the timetable/);
    expect(screen.queryByRole('button', { name: 'Share' })).toBeNull();
  },
);

test('a shared coach or ferry that the phone does not hold is asked for', async () => {
  // The fault helper also stages successful answers. The params below hold just the id, so the
  // duration can only come from this record.
  sandbox.fault({ operation: 'coachControllerGetCoachById', data: { coach: COACH } });
  await openInGeneralStack('CoachInfoScreen', CoachInfoScreen, { coachInfo: { id: 'k5' } });
  await screen.findByText('2h 15m');
});

test('without an answer nobody calls a shared ferry unknown', async () => {
  // A failed request leaves open whether the ferry exists, so the screen must offer another try.
  sandbox.fault({ operation: 'operatingFerryControllerGetFerryById', status: 500 });
  await openInGeneralStack('FerryInfoScreen', FerryInfoScreen, { ferryInfo: { id: 'f1' } });
  await screen.findByRole('button', { name: 'Try Again' });
  // Removes the staged failure before the good answer is set, so that the retry meets only the
  // latter.
  sandbox.clearFaults();
  sandbox.fault({ operation: 'operatingFerryControllerGetFerryById', data: { ferry: FERRY } });
  await pressButton('Try Again');
  await screen.findByText('X1');
});

test('a departing ferry shares an app link, and its counter opens the map', async () => {
  await openInGeneralStack('FerryInfoScreen', FerryInfoScreen, { ferryInfo: FERRY });
  expect(await share()).toMatchObject({
    message: expect.stringMatching(/tarvo:\/\/ferryDetails\?ferryID=f1$/),
  });
  // The share has been checked by now, so this press may safely leave the info screen for the map.
  await fireEvent.press(screen.getByTestId('transportDetailCard_marivoMapIcon_button'));
  expect(currentRoute()?.params).toMatchObject({ params: { poiIds: ['transferDesk_E2'] } });
});

test('an arriving ferry has no counter, and its first page is the one for arrivals', async () => {
  // The override follows the spread, otherwise FERRY's own arrival value of false would win.
  await openInGeneralStack('FerryInfoScreen', FerryInfoScreen, { ferryInfo: { ...FERRY, arrival: true } });
  expect(screen.queryByText('E2')).toBeNull();
  await fireEvent.press(screen.getByText('From Chinese Mainland & Macao'));
  expect(currentRoute()?.params).toEqual({ pageId: 'ferry_transfer_from_mainland_macao' });
});

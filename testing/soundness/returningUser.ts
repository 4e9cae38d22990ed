/*
 * Prepares the phone and the backend for a scene. A returning user's state comes from really
 * running the app once: the backend is told of the user, two bookings are stored, and what the app
 * leaves behind is kept in a module variable. Later calls start from that copy and only tell the
 * backend again.
 */
import { bookmarkControllerAddBookmark } from '@tarvo/api/operations';
import { keyValueStore } from '@tarvo/platform/keyValueStore';
import { flightsOn } from '@tarvo/sandbox/services/flights/timetable';
import { SAMPLE_EMAIL } from '@tarvo/sandbox/services/parking/ledger';
import { storeSessionOf } from '../member';
import { open } from './steps';
import { launch, pass, quit, type Stored, setUpPhone, stored } from './wholeApp';

/** Two of tomorrow's departures. */
export function sampleFlights() {
  // The first 40 departures are skipped, so these are the 41st and 42nd, and the day needs at
  // least 42.
  const [tracked, other] = flightsOn('2026-12-18')
    .filter(({ arrival }) => !arrival)
    .slice(40);
  if (!tracked || !other) throw new Error('The timetable is too short');
  return { tracked, other };
}

async function tellBackendOfUser(isGuest: boolean) {
  if (!isGuest) await storeSessionOf('mira');
  for (const path of [
    { type: 'flight', id: sampleFlights().tracked.id },
    { type: 'shop', id: 'amberlane' },
  ] as const)
    await bookmarkControllerAddBookmark({ path, body: { lang: 'en' }, throwOnError: true });
}

async function runOnce() {
  // Stored before the launch, so that the app finds both bookings when it starts.
  for (const [key, bookRefNo] of [
    ['parkingBookingRecords', 'CP100001'],
    ['valetParkingBookingRecords', 'VP100001'],
  ] as const)
    keyValueStore.set(key, JSON.stringify([{ bookRefNo, emailAddress: SAMPLE_EMAIL }]));
  await launch();
  await pass(30_000);
  for (const list of ['Flights', 'CoachListScreen', 'FerryListScreen'] as const) {
    await open(list);
    await pass(2000);
  }
  await quit();
  return stored();
}

let leftByFirstRun: Stored | undefined;

/** A phone on which the app has run before, with a tracked flight, a favourite shop and two bookings. Gives what it has stored. */
export async function setUpReturningUser({ isGuest = false, isFirstRun = false } = {}): Promise<Stored> {
  // The empty record leaves a later comparison with nothing that could have been lost.
  if (isFirstRun) {
    setUpPhone();
    return {};
  }
  setUpPhone(leftByFirstRun);
  await tellBackendOfUser(isGuest);
  leftByFirstRun ??= await runOnce();
  return leftByFirstRun;
}

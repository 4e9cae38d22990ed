/*
 * Starts the whole app on damaged storage and checks that it still opens its screens, or asks for
 * the terms again. Each test takes a returning user's sound records, spoils some of them and only
 * then launches. Those that visit the screens go offline first, and treat render errors as
 * failures.
 */
import { SLS_TO_KEYCHAIN_MIGRATION_KEYS } from '@tarvo/core/domains/wallet/migrateSlsToKeychain';
import { simulatedKeychain } from '@tarvo/platform/keychain/index.web';
import { keyValueStore } from '@tarvo/platform/keyValueStore';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { simulatedSecureLocalStorage } from '@tarvo/platform/secureLocalStorage/index.web';
import { withGaps } from '@tarvo/sandbox/frame/gaps';
import { SAMPLE_MEMBERS } from '@tarvo/sandbox/services/identity/sampleMembers';
import { setUpReturningUser } from './returningUser';
import { open, reach, strayWords } from './steps';
import { tour } from './tour';
import { launch, quit, renderErrors, setUpPhone } from './wholeApp';

/**
 * Ends in the middle of a string, so JSON.parse throws on it.
 */
const BROKEN = '{"broken';

/** Written only once the user has done something. */
const LATER_KEYS = [
  'LANGUAGE_SETTING',
  'LUGGO_ACCOUNT_TRANSFER_TIMESTAMP',
  'accessGuideDepartures',
  'consent',
  'crazyAdBlacklistedIds',
  'paidBookingChanges',
  'recentSearchAtom',
  'selectedPersonaAtom',
  'transportRecentSearchAtom',
  'unsettledParkingBookings',
  'unsettledValetParkingBookings',
  ...['chatMessages', 'chatSession', 'quickReply'].map((name) => `socket:${SAMPLE_MEMBERS.mira.id}:${name}`),
];

// Offline, because fresh answers would hide the damage.
test('the app starts with each stored key in turn holding invalid JSON', async () => {
  const sound = await setUpReturningUser();
  simulatedNetwork.set(false);
  // One key is broken at a time and the others are sound, so a failure belongs to that key. The
  // terms are left out because damage to them leads away from Home, as a test below expects.
  for (const key of Object.keys(sound).filter((key) => key !== 'tnc')) {
    setUpPhone({ ...sound, [key]: BROKEN });
    await launch();
    await reach('Home');
    // The key stands on both sides so that a failure names it.
    expect({ key, errors: renderErrors() }).toEqual({ key, errors: [] });
    await quit();
  }
}, 600_000);

/** Those whose records come from the backend. An older version of the app stored them as they were. */
const isOfBackend = (key: string) =>
  !['tnc', 'parkingBookingRecords', 'valetParkingBookingRecords'].includes(key);

test.each([0, 1, 2])('with gaps in every stored record (%d), the screens open', async (seed) => {
  const sound = await setUpReturningUser();
  await quit();
  // Only text that begins like a list or an object is parsed. Plain strings stay as they are.
  for (const [key, text] of Object.entries(sound))
    if (isOfBackend(key) && /^[[{]/.test(text))
      keyValueStore.set(key, JSON.stringify(withGaps(JSON.parse(text), seed)));
  simulatedNetwork.set(false);
  await launch();
  await tour();
  expect(renderErrors()).toEqual([]);
  expect(strayWords()).toEqual([]);
});

test('with the accepted terms damaged, it asks for them again', async () => {
  await setUpReturningUser();
  keyValueStore.set('tnc', BROKEN);
  await launch();
  await reach('PersonaliseJourneyScreen');
});

// The first value cannot be parsed. The other five can, but give null, a number, a string, an
// empty list and an empty object where a record may be expected.
test.each([BROKEN, 'null', '7', '"text"', '[]', '{}'])(
  'with %s under every other key, the screens open',
  async (text) => {
    // The terms stay sound, or the app would ask for them before the tour could begin.
    const { tnc: _, ...sound } = await setUpReturningUser();
    for (const key of [...Object.keys(sound), ...LATER_KEYS]) keyValueStore.set(key, text);
    // The same damage goes into both stores, so it is met whichever of them is read.
    const wallet = Object.fromEntries(SLS_TO_KEYCHAIN_MIGRATION_KEYS.map((key) => [key, text]));
    simulatedSecureLocalStorage.entries.set(wallet);
    simulatedKeychain.entries.set({
      ...wallet,
      ACCESS_TOKEN_KEY: text,
      REFRESH_TOKEN_KEY: text,
      SALESFORCE_ID_KEY: SAMPLE_MEMBERS.mira.id,
    });
    simulatedNetwork.set(false);
    await quit();

    await launch();
    await tour();
    await open('TravelDocumentsFlow');
    expect(renderErrors()).toEqual([]);
  },
);

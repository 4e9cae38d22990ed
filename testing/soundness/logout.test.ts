/*
 * Checks that what the app showed of one member is gone after a logout. It first plants a message
 * and a chat, then walks through the same screens as the member, as a guest, as the next member
 * and after a restart, collecting the names of the traces found. The first walk must find them all
 * and the later ones none.
 */
import { simulatedPush } from '@tarvo/platform/cloudMessaging/pushFeed.web';
import { simulatedTray } from '@tarvo/platform/localNotifications/tray.web';
import { memberNamed } from '@tarvo/sandbox/services/identity/members';
import { storeMessage } from '@tarvo/sandbox/services/inbox/mailboxes';
import { SAMPLE_TAGS } from '@tarvo/sandbox/services/tags/sampleTags';
import { sandbox } from '../sandbox';
import { sampleFlights, setUpReturningUser } from './returningUser';
import { logIn, logOut } from './scenes/member';
import { openChat } from './scenes/travel';
import { drawnTexts } from './seen';
import { happen, open, press, type } from './steps';
import { launch, pass, quit } from './wholeApp';

const SCREENS = [
  'Me',
  'RedeemScreen',
  'LuggoCenterLandingScreen',
  'ParkingBookingLandingScreen',
  'InboxScreen',
] as const;

/** Valet bookings and the wallet belong to the phone, and stay. */
const tracesOfMira = () => ({
  name: 'Mira',
  points: '12,480',
  gift: 'Three-Hour Lounge Pass',
  tag: SAMPLE_TAGS.linked.name,
  booking: 'CP100001',
  message: 'A letter for one member',
  trackedFlight: sampleFlights().tracked.operatingAirlineFlightNumber,
  chat: 'A question of one member',
});

async function tracesShown() {
  const texts: string[] = [];
  for (const visit of [
    () => open('Home'),
    ...SCREENS.map((name) => () => open(name)),
    () => open('MyRewardScreen', { tabType: 'GIFT' }),
    openChat,
  ]) {
    // Runs one visit at a time and reads the texts twice, so a trace that flashes up and is then
    // replaced still counts.
    await visit();
    // Both what the cache shows at once and what the backend then says.
    texts.push(...drawnTexts());
    await pass(2000);
    texts.push(...drawnTexts());
  }
  await open('Home');
  const shown = texts.join('\n');
  // Names come in the order of tracesOfMira, which is why a complete find equals
  // Object.keys(traces).
  return Object.entries(tracesOfMira()).flatMap(([what, words]) => (shown.includes(words) ? what : []));
}

test('after a logout nothing of the member shows: not to a guest, the next member or the next run', async () => {
  await setUpReturningUser();
  const traces = tracesOfMira();
  storeMessage(memberNamed('mira').id, { type: 'campaign', title: traces.message, body: 'Hello' });
  await launch();
  await openChat();
  await type(/Type your message/, traces.chat);
  await press('Send');
  // Without this the empty lists below could come from a walk that never reaches the traces.
  expect(await tracesShown()).toEqual(Object.keys(traces));
  // Gives the tray a notification for the logout to clear.
  await happen(() => simulatedPush.deliver({ title: traces.message, body: 'Hello', data: {} }));

  // Slow answers leave on show whatever a cache still holds.
  sandbox.fault({ operation: '*', delayMs: 1500 });
  await logOut();
  expect(await tracesShown()).toEqual([]);
  expect(simulatedTray.entries.get()).toEqual([]);

  await logIn('teo');
  expect(await tracesShown()).toEqual([]);

  // Teo is still logged in here, so this run would show remains that were stored on the phone but
  // not yet displayed.
  await quit();
  await launch();
  expect(await tracesShown()).toEqual([]);
});

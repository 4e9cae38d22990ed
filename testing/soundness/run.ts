import { getUserCredentialsStore } from '@tarvo/core/auth/credentials';
import { simulatedDevice } from '@tarvo/platform/device/index.web';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import type { Fault } from '@tarvo/sandbox/frame/faults';
import { screen } from '@testing-library/react-native';
import { sandbox } from '../sandbox';
import { beginToAct } from './again';
import { beginScene, type Interruption } from './interruptions';
import { WRITES } from './operations';
import { setUpReturningUser } from './returningUser';
import type { Scene } from './scene';
import { beginToLook, look, seenTexts, textsOf } from './seen';
import { happen, Stuck, strayWords, until } from './steps';
import { launch, pass, renderErrors, type Stored, stored } from './wholeApp';
import { recordWhatIsWritten } from './written';

/** The app itself, not the user, keeps its token and the backend's idea of this phone up to date. */
const CATCHING_UP: string[] = [
  'issControllerRefreshAccessToken',
  'subscriptionControllerSetSubscriptionSettings',
  'userControllerCreateEndpoints',
  'userControllerPatchProfile',
  'userControllerUpdateEndpoints',
];

/** What goes from the phone when a login ends. */
const WITH_THE_LOGIN = ['the login', 'parkingBookingRecords', 'bookmarks'];

/** What goes wrong while a scene is played. */
type Trouble = Pick<Interruption, 'offlineFrom' | 'lapsesFrom'> & { fault?: Fault };

const spinners = () => [
  ...screen.queryAllByRole('progressbar', { name: 'Loading' }),
  ...screen.queryAllByRole('button', { busy: true }),
];

/** What a screen reader would call just "button", and a traveller would see blank. */
const namelessButtons = () =>
  screen
    .queryAllByRole('button')
    .filter(({ props }) => !props['aria-label'] && !props.accessibilityLabel)
    .filter((button) => textsOf(button).join('').trim() === '')
    .map(({ props }) => props.testID ?? 'a button');

/**
 * What has gone from the phone, though nothing in the scene takes it. Later answers may hold a little less than earlier
 * ones, but never half, unless half of them is unusable.
 */
async function lostSince(before: Stored, wasMember: boolean, scene: Scene, { fault, lapsesFrom }: Trouble) {
  const after = stored();
  const isShorter = ([key, text]: [string, string]) => (after[key] ?? '').length < text.length / 2;
  const isMember = Boolean((await getUserCredentialsStore())?.accessToken);
  const lost =
    fault?.gaps === undefined
      ? Object.entries(before)
          .filter(isShorter)
          .map(([key]) => key)
      : [];
  if (wasMember && !isMember) lost.push('the login');
  const mayGo = [
    ...(scene.forgets ?? []),
    // A guest has no tags, and must not see the last member's.
    ...(isMember ? [] : ['tags', 'memberNumber']),
    ...(lapsesFrom === undefined ? [] : WITH_THE_LOGIN),
  ];
  return lost.filter((key) => !mayGo.includes(key));
}

/** Reads catch up then. A write that had waited for the line would come when nobody expects it any more. */
async function writesAfterReconnecting({ resumes = [] }: Scene) {
  const expected: string[] = [...CATCHING_UP, ...resumes];
  const sentBefore = sandbox.requests().length;
  await happen(() => simulatedNetwork.set(true));
  await pass(10_000);
  const operations = sandbox
    .requests()
    .slice(sentBefore)
    .map(({ operation }) => operation);
  return operations.filter((operation) => WRITES.includes(operation) && !expected.includes(operation));
}

export function tolerateBeingStuck(error: unknown) {
  if (!(error instanceof Stuck)) throw error;
  return error;
}

/** Gives what still loads at the end of a scene the time that it needs. */
async function settle(scene: Scene, isStuck: boolean, { fault, offlineFrom }: Trouble) {
  const isOffline = offlineFrom !== undefined;
  // A scene that is stuck has already waited for every retry.
  if (!isStuck) await pass(fault?.delayMs ? 140_000 : 10_000);
  // A read may wait for the line, but not longer.
  const isLoading = !isOffline || spinners().length > 0;
  if (isOffline) expect(await writesAfterReconnecting(scene)).toEqual([]);
  const waitsByDesign = scene.waitsFor && (isOffline || fault?.operation === scene.waitsFor);
  if (isLoading && !waitsByDesign) await until('an end to the loading', () => spinners().length === 0);
  look();
}

/** Plays the scene as far as it goes, and checks what must hold whatever the backend and the line do. */
export async function run(scene: Scene, trouble: Trouble = {}) {
  const { fault, ...interruption } = trouble;
  const before = await setUpReturningUser(scene);
  const { accessToken, refreshToken } = (await getUserCredentialsStore()) ?? {};
  const written = recordWhatIsWritten();
  const requestCount = () => sandbox.requests(fault?.operation).length;
  const requestsBefore = requestCount();
  simulatedDevice.os.set(scene.os ?? 'android');
  if (fault) sandbox.fault(fault);

  beginToLook();
  await beginScene(interruption);
  beginToAct(fault?.loseAnswer ? fault.operation : undefined);
  const startedAt = Date.now();
  await launch();
  const stuck = await scene.play().then(() => undefined, tolerateBeingStuck);
  const tookMs = Date.now() - startedAt;
  look();
  // Offline, what shows after this may have been answered, since the line comes back.
  const texts = [...seenTexts().keys()];
  if (interruption.offlineFrom === undefined)
    await until(`a request to ${fault?.operation}`, () => requestCount() > requestsBefore);
  await settle(scene, Boolean(stuck), trouble);

  expect(renderErrors()).toEqual([]);
  expect(strayWords()).toEqual([]);
  // Nobody can make up the title that an editor left out.
  if (fault?.gaps === undefined) expect(namelessButtons()).toEqual([]);
  expect(await lostSince(before, Boolean(accessToken), scene, trouble)).toEqual([]);
  const tokens = [accessToken, refreshToken].flatMap((token) => token || []);
  const leaks = written().filter((text) => tokens.some((token) => text.includes(token)));
  expect(leaks.map((text) => text.slice(0, 120))).toEqual([]);
  return { stuck, startedAt, tookMs, texts };
}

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
export const WITH_THE_LOGIN = ['the login', 'parkingBookingRecords', 'bookmarks'];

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

/** Later answers may hold a little less than earlier ones, but never half, unless half of them is unusable. */
function lostSince(before: Stored) {
  const after = stored();
  return Object.entries(before)
    .filter(([key, text]) => (after[key] ?? '').length < text.length / 2)
    .map(([key]) => key);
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

/** Plays the scene as far as it goes, and checks what must hold whatever the backend and the line do. */
export async function run(
  scene: Scene,
  { fault, ...interruption }: Pick<Interruption, 'offlineFrom' | 'lapsesFrom'> & { fault?: Fault } = {},
) {
  const { offlineFrom, lapsesFrom } = interruption;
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
  if (offlineFrom === undefined)
    await until(`a request to ${fault?.operation}`, () => requestCount() > requestsBefore);
  // A scene that is stuck has already waited for every retry.
  if (!stuck) await pass(fault?.delayMs ? 140_000 : 10_000);
  const waitsByDesign = scene.waitsFor && (offlineFrom !== undefined || fault?.operation === scene.waitsFor);
  // A read may wait for the line, but not longer.
  const isLoading = offlineFrom === undefined || spinners().length > 0;
  if (offlineFrom !== undefined) expect(await writesAfterReconnecting(scene)).toEqual([]);
  if (isLoading && !waitsByDesign) await until('an end to the loading', () => spinners().length === 0);

  look();

  expect(renderErrors()).toEqual([]);
  expect(strayWords()).toEqual([]);
  // Nobody can make up the title that an editor left out.
  if (fault?.gaps === undefined) expect(namelessButtons()).toEqual([]);
  const isMember = Boolean((await getUserCredentialsStore())?.accessToken);
  const isLoginLost = Boolean(accessToken) && !isMember;
  // A guest has no tags, and must not see the last member's.
  const mayGo = [
    ...(scene.forgets ?? []),
    ...(isMember ? [] : ['tags', 'memberNumber']),
    ...(lapsesFrom === undefined ? [] : WITH_THE_LOGIN),
  ];
  const lost = [
    ...(fault?.gaps === undefined ? lostSince(before) : []),
    ...(isLoginLost ? ['the login'] : []),
  ];
  expect(lost.filter((key) => !mayGo.includes(key))).toEqual([]);
  const tokens = [accessToken, refreshToken].flatMap((token) => token || []);
  const leaks = written().filter((text) => tokens.some((token) => text.includes(token)));
  expect(leaks.map((text) => text.slice(0, 120))).toEqual([]);
  return { stuck, startedAt, tookMs, texts };
}

import { getUserCredentialsStore } from '@tarvo/core/auth/credentials';
import { simulatedDevice } from '@tarvo/platform/device/index.web';
import type { Fault } from '@tarvo/sandbox/frame/faults';
import { screen } from '@testing-library/react-native';
import { sandbox } from '../sandbox';
import { setUpReturningUser } from './returningUser';
import type { Callee, Scene, Scenes } from './scene';
import { drawnTexts, Stuck, until } from './steps';
import { launch, pass, renderErrors, type Stored, stored } from './wholeApp';
import { recordWhatIsWritten } from './written';

const FAULTS = {
  'answers 500': { status: 500 },
  'never answers': { delayMs: 86_400_000 },
  'answers without data': { status: 200 },
} satisfies Record<string, Partial<Fault>>;

/** Writes whose status is the whole of their news: without data they have still succeeded. */
const ACKNOWLEDGED: Callee[] = [
  'bookmarkControllerAddBookmark',
  'bookmarkControllerDeleteBookmark',
  'issControllerManualRedeemPromoCode',
  'issControllerRedeemPromoCode',
  'luggoControllerDeleteTagByUserIdAndTagId',
  'luggoControllerPatchTagByUserIdAndTagId',
  'luggoControllerPostFlightLinks',
  'luggoControllerRegisterTag',
  'luggoControllerVerifyEmailValidation',
  'parkingControllerStoreDetails',
  'userControllerChangePassword',
  'valetParkingControllerCancelBooking',
  'valetParkingControllerLeaveMessage',
  'valetParkingControllerStoreDetail',
];

const spinners = () => [
  ...screen.queryAllByRole('progressbar', { name: 'Loading' }),
  ...screen.queryAllByRole('button', { busy: true }),
];

/** Later answers may hold a little less than earlier ones, but never half. */
function lostSince(before: Stored) {
  const after = stored();
  return Object.entries(before)
    .filter(([key, text]) => (after[key] ?? '').length < text.length / 2)
    .map(([key]) => key);
}

function tolerateBeingStuck(error: unknown) {
  if (!(error instanceof Stuck)) throw error;
  return error;
}

/** Plays the scene as far as it goes, and checks what must hold whatever the backend does. */
export async function run(scene: Scene, fault?: Fault) {
  const before = await setUpReturningUser(scene);
  const { accessToken, refreshToken } = (await getUserCredentialsStore()) ?? {};
  const written = recordWhatIsWritten();
  const requestCount = () => sandbox.requests(fault?.operation).length;
  const requestsBefore = requestCount();
  simulatedDevice.os.set(scene.os ?? 'android');
  if (fault) sandbox.fault(fault);

  await launch();
  const stuck = await scene.play().then(() => undefined, tolerateBeingStuck);
  await until(`a request to ${fault?.operation}`, () => requestCount() > requestsBefore);
  // A scene that is stuck has already waited for every retry.
  if (!stuck) await pass(fault?.delayMs ? 140_000 : 10_000);
  if (!fault || fault.operation !== scene.waitsFor)
    await until('an end to the loading', () => spinners().length === 0);

  expect(renderErrors()).toEqual([]);
  expect(drawnTexts().filter((text) => /\b(undefined|NaN|null|Invalid Date)\b/.test(text))).toEqual([]);
  const isLoginLost = Boolean(accessToken) && !(await getUserCredentialsStore())?.accessToken;
  const lost = [...lostSince(before), ...(isLoginLost ? ['the login'] : [])];
  expect(lost.filter((key) => !scene.forgets?.includes(key))).toEqual([]);
  const tokens = [accessToken, refreshToken].flatMap((token) => token || []);
  const leaks = written().filter((text) => tokens.some((token) => text.includes(token)));
  expect(leaks.map((text) => text.slice(0, 120))).toEqual([]);
  return stuck;
}

/** Plays each scene in the whole app: once as it should go, then with each of its operations failing in each way. */
export function failEachOperation(scenes: Scenes) {
  describe.each(Object.entries(scenes))('%s', (_, scene) => {
    test('with a sound backend', async () => expect(await run(scene)).toBeUndefined());

    const { uses = [], needs = [] } = scene;
    const cases = [...uses, ...needs].flatMap((operation) =>
      Object.entries(FAULTS).map(([how, fault]) => ({ how, operation, fault: { operation, ...fault } })),
    );
    test.each(cases)('$operation $how', async ({ operation, fault }) => {
      const hasReachedItsEnd = !(await run(scene, fault));
      const isSuccess = 'status' in fault && fault.status === 200 && ACKNOWLEDGED.includes(operation);
      if (needs.includes(operation) && !isSuccess)
        expect({ hasReachedItsEnd }).toEqual({ hasReachedItsEnd: false });
    });
  });
}

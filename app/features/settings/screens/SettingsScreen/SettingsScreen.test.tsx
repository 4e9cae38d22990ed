/*
 * Runs the whole settings screen against a simulated phone and a sandbox backend. The tests set
 * permissions, network and stored content, act through the rendered controls, and then check the
 * requests the backend received as well as what the screen shows. Stores and permissions are
 * prepared before the screen opens, because opening it already reads them and may send a first
 * save. Most of the cases concern timing: late, refused or lost answers, and choices that overtake
 * each other.
 */
import { subscriptionControllerGetSubscriptionSettings } from '@tarvo/api/operations';
import { settingsAtLevel } from '@tarvo/core/domains/notifications/subscriptionSettings';
import { i18n } from '@tarvo/core/language/engine';
import { isBiometricPermissionRequestedAtom } from '@tarvo/core/startup/startupAtoms';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { mmkvStorage } from '@tarvo/core/storage/mmkvStorage';
import { simulatedSensor } from '@tarvo/platform/biometrics/index.web';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { simulatedPermissions } from '@tarvo/platform/permissions/index.web';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { openDialogs } from '@tarvo/platform/simulator/dialogs';
import { returnFromSettings } from '@tarvo/platform/systemSettings/index.web';
import { registeredPhones } from '@tarvo/sandbox/services/push/phones';
import { startAs } from '@tarvo/testing/member';
import { renderScreen } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { drawAnswers } from '@tarvo/testing/steps';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { delay } from 'es-toolkit';
import { SettingsScreen } from './SettingsScreen';

const PUT = 'subscriptionControllerSetSubscriptionSettings';
const TRAFFIC = 'settings_roadTrafficCondition_button';
const TRACKED_ONLY = 'settings_onlyFlightTracked_button';
/**
 * These two keys are filled with a list, the other eleven with an object.
 */
const LISTS = ['carouselAtom', 'pageData'];
const CONTENT_KEYS = [
  ...LISTS,
  'airport',
  'airlineMeta',
  'coachAgentMeta',
  'coachCityMeta',
  'coachBorderGatewayMeta',
  'coachStationMeta',
  'ferryAgentMeta',
  'ferryPortMeta',
  'artAndC',
  'personaAtom',
  'shops',
];

const turn = (testId: string, isOn: boolean) => fireEvent(screen.getByTestId(testId), 'valueChange', isOn);
/**
 * Looks at the latest save only and waits for status 200, so a refused or unanswered save does not
 * pass.
 */
const hasStored = (settings: object) =>
  waitFor(() => expect(sandbox.requests(PUT).at(-1)).toMatchObject({ body: { settings }, status: 200 }));

async function open(os: 'android' | 'ios' = 'android') {
  await startAs('guest');
  await renderScreen('SettingsScreen', SettingsScreen, { os });
}

/**
 * The backend has no settings at first, so opening with permission makes the screen save the
 * defaults. Waiting for that save gives each test a settled start, and it counts as the first PUT
 * in their totals.
 */
async function openWithPermission() {
  simulatedPermissions.notifications.set('granted');
  await open();
  await hasStored(settingsAtLevel('FLIGHTS_ONLY'));
}

async function chooseLanguage(label: string) {
  await fireEvent.press(screen.getByTestId('settings_language_button'));
  await fireEvent.press(screen.getByRole('radio', { name: label }));
}

/**
 * Each key gets a record from language code to empty content: for 'ko', a list key holds { ko: []
 * } and any other key { ko: {} }. Empty content is enough, as only null or a missing entry counts
 * as absent.
 */
function storeContentIn(...languages: string[]) {
  for (const key of CONTENT_KEYS) {
    const content = LISTS.includes(key) ? [] : {};
    mmkvStorage.setItem(key, JSON.stringify(Object.fromEntries(languages.map((code) => [code, content]))));
  }
}

test('a language can be chosen only once every store holds it', async () => {
  storeContentIn('zh-Hant', 'ko');
  // Korean is now null in one store of thirteen, which must be enough to refuse it.
  mmkvStorage.setItem('shops', JSON.stringify({ 'zh-Hant': {}, ko: null }));
  await open();
  await chooseLanguage('한국어');
  expect(openDialogs.get()).toMatchObject([{ message: 'Language content for ko is not available' }]);

  await chooseLanguage('繁體中文');
  await screen.findByText('語言');
  await waitFor(() =>
    expect(sandbox.requests('userControllerPatchProfile')).toMatchObject([{ body: { language: 'zh-Hant' } }]),
  );
  expect(mmkvStorage.getItem('LANGUAGE_SETTING')).toBe('zh-Hant');
  // One call, not two: the refused Korean choice never gets as far as the map.
  expect(deviceLog('indoorMap.mapInit')).toHaveLength(1);
});

test('a language that a later choice overtook while its texts loaded is not saved', async () => {
  storeContentIn('zh-Hans', 'ja');
  // Only the first load is held back for 200 ms, so the second choice overtakes it.
  jest.spyOn(i18n, 'changeLanguage').mockImplementationOnce(() => delay(200).then(() => i18n.t));
  await open();
  await chooseLanguage('日本語');
  await chooseLanguage('简体中文');
  await screen.findByText('语言');
  // Waits beyond the 200 ms, so that a wrongly sent save for the first choice would be among the
  // requests.
  await act(() => delay(300));
  expect(sandbox.requests('userControllerPatchProfile')).toMatchObject([{ body: { language: 'zh-Hans' } }]);
});

test('each switch writes a whole record', async () => {
  await openWithPermission();
  await turn(TRACKED_ONLY, false);
  await hasStored(settingsAtLevel('ALL'));
  await turn(TRAFFIC, false);
  await hasStored({ ...settingsAtLevel('ALL'), traffic: 'NONE' });
  // The row for tracked flights exists only while traffic is on.
  expect(screen.queryByTestId(TRACKED_ONLY)).toBeNull();
  await turn(TRAFFIC, true);
  await hasStored(settingsAtLevel('FLIGHTS_ONLY'));
  // The defaults saved on opening, plus one save for each of the three turns.
  expect(sandbox.requests(PUT)).toHaveLength(4);
});

test('of two quick changes the later one holds', async () => {
  await openWithPermission();
  // Delays just the next save, which is the one that turns traffic off; the one that turns it on
  // could otherwise be overwritten unnoticed.
  sandbox.fault({ operation: PUT, delayMs: 200, times: 1 });
  await turn(TRAFFIC, false);
  await turn(TRAFFIC, true);
  await waitFor(() => expect(sandbox.requests(PUT).map(({ status }) => status)).toEqual([200, 200, 200]));
  // Asks the backend itself, since the screen alone would not show a wrong order of writes.
  const { data } = await subscriptionControllerGetSubscriptionSettings();
  expect(data.data?.settings).toEqual(settingsAtLevel('FLIGHTS_ONLY'));
});

test('changes that the backend refuses are all taken back', async () => {
  await openWithPermission();
  // Without a times limit the fault hits both saves.
  sandbox.fault({ operation: PUT, status: 500, delayMs: 200 });
  await turn(TRACKED_ONLY, false);
  await turn(TRAFFIC, false);
  // This row proves both rollbacks at once: it is drawn only if traffic is on again, and checked
  // only if the announcement is back at 'FLIGHTS_ONLY'.
  await waitFor(() => expect(screen.getByTestId(TRACKED_ONLY)).toBeChecked());
});

test('a change whose answer got lost shows as the backend has it', async () => {
  await openWithPermission();
  sandbox.fault({ operation: PUT, loseAnswer: true });
  await turn(TRACKED_ONLY, false);
  // The first read came with opening the screen, the second follows the save that seemed to fail.
  await waitFor(() =>
    expect(sandbox.requests('subscriptionControllerGetSubscriptionSettings')).toHaveLength(2),
  );
  await waitFor(() => expect(screen.getByTestId(TRACKED_ONLY)).not.toBeChecked());
});

test('a newer change stays, though the answer to the one before got lost', async () => {
  await openWithPermission();
  const loseAnswer = sandbox.hold({ operation: PUT, loseAnswer: true, times: 1 });
  // Any read from here on is held and would answer 'ALL', which is out of date once the switch is
  // turned on again.
  const answer = sandbox.hold({
    operation: 'subscriptionControllerGetSubscriptionSettings',
    data: { settings: settingsAtLevel('ALL') },
  });
  await turn(TRACKED_ONLY, false);
  await turn(TRACKED_ONLY, true);
  loseAnswer();
  await waitFor(() => expect(sandbox.requests(PUT)).toHaveLength(3));
  await hasStored(settingsAtLevel('FLIGHTS_ONLY'));
  // Lets the outdated answer through last, when it could do the most harm; the switch must stay
  // checked.
  answer();
  await drawAnswers();
  expect(screen.getByTestId(TRACKED_ONLY)).toBeChecked();
});

test('offline the switches are off, and the system settings do not open', async () => {
  await openWithPermission();
  await act(() => simulatedNetwork.set(false));
  expect(screen.getByTestId(TRAFFIC)).not.toBeChecked();
  expect(screen.queryByTestId(TRACKED_ONLY)).toBeNull();
  // The label lies inside an aria-hidden view, so the query has to include hidden elements.
  await fireEvent.press(screen.getByText('All the time', { includeHiddenElements: true }));
  expect(deviceLog('systemSettings')).toEqual([]);
});

test('what the user changes in the system settings takes effect on return', async () => {
  simulatedPermissions.notifications.set('blocked');
  // The Face ID row appears only on iOS and only after this flag is set.
  globalStore.set(isBiometricPermissionRequestedAtom, true);
  await open('ios');
  await screen.findByRole('switch', { name: /Face ID/, checked: true });
  await fireEvent.press(screen.getByRole('switch', { name: 'All the time', checked: false }));
  expect(sandbox.requests(PUT)).toEqual([]);

  simulatedPermissions.notifications.set('granted');
  // Both the permission and the sensor change while the app is away, and returning has to pick up
  // the two together.
  simulatedSensor.set('notEnrolled');
  await act(returnFromSettings);
  await screen.findByTestId(TRAFFIC);
  await screen.findByRole('switch', { name: /Face ID/, checked: false });
  await waitFor(() => expect(registeredPhones()).toHaveLength(1));
});

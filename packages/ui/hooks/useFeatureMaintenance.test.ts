/*
 * Checks the maintenance check against faked server answers: which ones block the caller, which
 * alert they show, and how calls close together share one answer. An open dialog is written as its
 * title and button texts, so that a whole alert compares as one string.
 */
import type { FeatureMaintenanceId } from '@tarvo/core/domains/content/ids/featureMaintenance';
import { openDialogs } from '@tarvo/platform/simulator/dialogs';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { passTime } from '@tarvo/testing/steps';
import { act } from '@testing-library/react-native';
import { useFeatureMaintenance } from './useFeatureMaintenance';

const operation = 'contentfulControllerFindFeatureMaintenanceById';
const shownAlerts = () =>
  openDialogs.get().map(({ title, buttons }) => `${title} / ${buttons.map(({ text }) => text)}`);

/**
 * The returned function reads the hook's result only when called, so it uses the check of the
 * latest render.
 */
async function checkFor(id: FeatureMaintenanceId) {
  const { result } = await renderHookInApp(() => useFeatureMaintenance(id));
  return () => result.current[0]();
}

// No record and a failed request both let people in. An empty record still alerts for flights,
// whose texts have defaults. In the last row the empty long description is not replaced by the
// short one, so nothing is shown.
test.each<[FeatureMaintenanceId, object, string[]]>([
  ['Flight', { data: null }, []],
  ['Flight', { status: 500 }, []],
  ['Flight', { data: {} }, ['Flight information currently unavailable / OK']],
  ['Flight', { data: { useContentfulText: true } }, []],
  ['ValetParking', { data: { longMaintenanceDescription: 'Back at 18:00' } }, ['System Maintenance / Close']],
  ['ValetParking', { data: { title: 'Paused', maintenanceDescription: 'Back soon' } }, ['Paused / Close']],
  ['ValetParking', { data: { longMaintenanceDescription: '', maintenanceDescription: 'Back soon' } }, []],
])('%s answered with %j shows %j', async (id, answer, alerts) => {
  sandbox.fault({ operation, ...answer });
  const check = await checkFor(id);
  // The answer must agree with the alert: true exactly when one is up.
  expect(await act(check)).toBe(alerts.length > 0);
  expect(shownAlerts()).toEqual(alerts);
});

test('a double tap makes one request and one alert, and blocks both taps; a later tap asks again', async () => {
  // The fake clock also runs along with real time, so awaited requests can still settle.
  jest.useFakeTimers({ advanceTimers: true });
  sandbox.fault({ operation, data: { maintenanceDescription: 'Back soon' } });
  const check = await checkFor('CarParkBooking');
  expect(await act(() => Promise.all([check(), check()]))).toEqual([true, true]);
  expect(sandbox.requests(operation)).toHaveLength(1);
  expect(shownAlerts()).toHaveLength(1);

  sandbox.clearFaults();
  // The shared answer expires 1000 ms after the first call began. With the fault gone, a false
  // answer can then only come from a new request.
  await passTime(1000);
  expect(await act(check)).toBe(false);
});

/*
 * Runs flight requests against the sandbox backend and looks at what reaches the caller or the
 * stored flights. The two member tests go through refreshFlightsOfDay and check the tracked mark
 * when the user logs out midway or the login cannot be renewed.
 */
import { bookmarkControllerAddBookmark } from '@tarvo/api/operations';
import { airportMoment } from '@tarvo/sandbox/frame/airportClock';
import { sampleBoardingPasses } from '@tarvo/sandbox/services/flights/boardingPasses';
import { flightsOn } from '@tarvo/sandbox/services/flights/timetable';
import { storeSessionOf } from '@tarvo/testing/member';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { waitFor } from '@testing-library/react-native';
import { omit } from 'es-toolkit';
import { getQvxToday } from '../../dates/homeTexts';
import { globalStore } from '../../storage/globalStore';
import { logoutUser } from '../member/login/logoutUser';
import { refreshFlightsOfDay } from './applyFlightAnswers';
import { toBoardingPassLookup } from './boardingPassLookup';
import { flightsAtom } from './flightAtoms';
import { useFlightOperatingFlightSegmentControllerGetListQuery } from './flightQueries';

test('a pass issued under a code-share number finds the operating flight', async () => {
  jest.useFakeTimers({ now: airportMoment('2031-05-10', '12:00') });
  // The second pass bears a code-share number, yet the record found carries the operating number,
  // which is the one on the first pass.
  const [own, shared] = sampleBoardingPasses().map(({ value }) => toBoardingPassLookup(value));
  const { result } = await renderHookInApp(() =>
    useFlightOperatingFlightSegmentControllerGetListQuery(shared),
  );
  await waitFor(() =>
    expect(result.current.data).toMatchObject([{ operatingAirlineFlightNumber: own?.codeShareFlightNumber }]),
  );
});

test("a list asked for before a logout does not bring the member's tracked flights back", async () => {
  await storeSessionOf('mira');
  const id = flightsOn(getQvxToday())[0]?.id ?? '';
  await bookmarkControllerAddBookmark({ path: { type: 'flight', id }, body: { lang: 'en' } });
  const operation = 'operatingFlightSegmentControllerGetFlightListByFilter';
  // Holds back the first list answer only, so that the request repeated after the logout goes
  // through.
  const answer = sandbox.hold({ operation, times: 1 });

  const refresh = refreshFlightsOfDay(getQvxToday());
  // The logout must come after the request has gone out, or the identity would not change between
  // asking and answering.
  await waitFor(() => expect(sandbox.requests(operation)).toHaveLength(1));
  await logoutUser();
  answer();
  await refresh;
  expect(globalStore.get(flightsAtom).idMap?.[id]).toMatchObject({ isTracked: false });
});

test('a login that cannot be renewed takes no flight away, nor the mark of a tracked one', async () => {
  await storeSessionOf('mira');
  const [tracked, other] = flightsOn(getQvxToday()).map(({ id }) => id);
  if (!tracked || !other) throw new Error('No flights today');
  await bookmarkControllerAddBookmark({ path: { type: 'flight', id: tracked }, body: { lang: 'en' } });
  await refreshFlightsOfDay(getQvxToday());

  await sandbox.control('identity/expire-access-tokens');
  sandbox.fault({ operation: 'issControllerRefreshAccessToken', status: 503 });
  // Taking one flight out of the store makes the next answer visible: the flight comes back only
  // if that answer is merged.
  globalStore.set(flightsAtom, ({ idMap, ...store }) => ({ ...store, idMap: omit(idMap ?? {}, [other]) }));
  await refreshFlightsOfDay(getQvxToday());
  expect(globalStore.get(flightsAtom).idMap).toMatchObject({ [tracked]: { isTracked: true }, [other]: {} });
});

/*
 * Runs the coach search from typed text to kept coaches, against a seeded store. renderSearch
 * fills the atoms and merges the coach config and the schedule search into one hook result. Each
 * row of the table passes its text through getSearchKeyMap and checks what is suggested and which
 * coaches the two matchers keep. The last test searches the stored days themselves.
 */
import type { OperatingCoach } from '@tarvo/api/records';
import { renderHookInApp } from '@tarvo/testing/render';
import { keyBy } from 'es-toolkit';
import { useSprintfTranslation } from '../../../language/useSprintfTranslation';
import { globalStore } from '../../../storage/globalStore';
import type { FlightSuggestion } from '../suggestions';
import { homeDayFromToday } from '../upcoming';
import { useTransportScheduleSearch } from '../useTransportScheduleSearch';
import { coachAgentMetaAtom, coachCityMetaAtom, coachesAtom, coachStationMetaAtom } from './coachAtoms';
import { isKeywordMatch } from './coachMatchers';
import { createCoachConfig } from './createCoachConfig';
import { useSuggestionSearch } from './useSuggestionSearch';

const coach = (routeCode: string, displayTime: string, fields?: Partial<OperatingCoach>): OperatingCoach => ({
  id: routeCode,
  routeCode,
  displayTime,
  displayDate: homeDayFromToday(1),
  arrival: false,
  operatingAgent: 'OTH',
  departureCity: 'QVX',
  arrivalCity: 'FAR',
  stations: { district: 'D0', stops: [] },
  borderControlPort: '',
  scheduledTimestamp: 0,
  durationMinutes: 60,
  ...fields,
});

/**
 * K50 stands before K5, so store order differs from the order of the suggestions; 10:59 and 11:00
 * lie on either side of the end of the hour.
 */
const COACHES = [
  coach('K50', '10:00', { operatingAgent: 'SWF' }),
  coach('K5', '10:59', { arrivalCity: 'LIN' }),
  coach('M2', '11:00', { stations: { district: 'D0', stops: ['ST1'] } }),
];

async function renderSearch() {
  globalStore.set(coachesAtom, {
    idMap: keyBy(COACHES, ({ id }) => id),
    byDate: { [homeDayFromToday(1)]: COACHES.map(({ id }) => id) },
  });
  globalStore.set(coachAgentMetaAtom, {
    en: { SWF: { code: 'SWF', name: 'Go Swift' } },
    'zh-Hant': { SWF: { code: 'SWF', name: '迅捷', fullName: 'Swift 迅捷客運' } },
  });
  globalStore.set(coachCityMetaAtom, { en: { LIN: { code: 'LIN', name: 'Lindau', region: 'Delta' } } });
  // Only Japanese has this station, which is why the search for 駅 shows the code ST1 in place of a
  // name.
  globalStore.set(coachStationMetaAtom, { ja: { ST1: { code: 'ST1', name: '中央駅' } } });
  const { result } = await renderHookInApp(() => ({
    ...createCoachConfig({}, useSprintfTranslation().t, useSuggestionSearch()),
    ...useTransportScheduleSearch(coachesAtom, isKeywordMatch),
  }));
  return result.current;
}

// Suggestions read as display, priority, @ and index of the match. For "delt" the city code is
// rung 1, the start of the name rung 2 and the start of the region rung 3, so Delta gives 3@0; 客運
// lies at index 8 of the full name, on rung 4.
test.each([
  ['swf', ['Go Swift 1@0'], ['K50']],
  ['swift', ['Go Swift 5@3'], ['K50']],
  ['客運', ['Go Swift 4@8'], ['K50']],
  ['delt', ['Lindau 3@0'], ['K5']],
  ['駅', ['ST1 3@2'], ['M2']],
  ['k5', ['K5 1@0', 'K50 2@0'], ['K50', 'K5']],
  ['10', ['10:00 - 10:59 1@0'], ['K50', 'K5']],
  ['zzz', [], []],
  [' ', [], []],
])('"%s" suggests %j and keeps %j', async (text, suggested, kept) => {
  const { getSearchKeyMap, filterMatchers } = await renderSearch();
  const keyMap = getSearchKeyMap(text) ?? {};
  const found: FlightSuggestion[] = Object.values(keyMap).flatMap((entry) => entry ?? []);
  const idsOf = (isKept: (item: OperatingCoach) => unknown) => COACHES.filter(isKept).map(({ id }) => id);

  expect(
    found.map(({ display, priority, queryMatchIndex }) => `${display} ${priority}@${queryMatchIndex}`),
  ).toEqual(suggested);
  expect(idsOf((item) => filterMatchers.matchKeyword(item, keyMap, ''))).toEqual(kept);
  expect(idsOf((item) => found[0] && filterMatchers.matchSuggestion(item, found[0], ''))).toEqual(kept);
});

test('the stored days are searched up to a limit, with the default matcher or a given one', async () => {
  const { getSearchKeyMap, searchTransportSchedules } = await renderSearch();
  expect(await searchTransportSchedules(getSearchKeyMap('m2') ?? {})).toEqual([COACHES[2]]);
  // An empty key map matches nothing by default, so the given matcher alone decides; it accepts
  // all three coaches, and the limit of 2 cuts the list.
  expect(await searchTransportSchedules({}, 2, (item, _keyMap, date) => date === item.displayDate)).toEqual(
    COACHES.slice(0, 2),
  );
});

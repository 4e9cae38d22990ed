/*
 * Tests the flight search from typed text to matched flights, through the real configuration and
 * suggestion hook. Two flights and a little metadata in several languages are enough to cover
 * ranking, hidden dimensions, sorting and matching. The cases depend on details of this shared
 * data, so a changed name, number or time can shift several expectations at once.
 */
import type { Switches } from '@tarvo/api/records';
import { aFlight } from '@tarvo/testing/flights';
import { renderHookInApp } from '@tarvo/testing/render';
import { act } from '@testing-library/react-native';
import { getQvxToday } from '../../../../dates/homeTexts';
import { ensureTranslationLanguagesLoaded } from '../../../../language/ensureTranslationLanguagesLoaded';
import { useSprintfTranslation } from '../../../../language/useSprintfTranslation';
import { globalStore } from '../../../../storage/globalStore';
import { type FlightStore, NEVER_UPDATED } from '../../../flights/flightStore';
import {
  airlineMetaAtom,
  airportMetaAtom,
  transformAirline,
  transformAirport,
} from '../../../flights/metaAtoms';
import type { FlightSuggestion, SearchKeyMap } from '../../suggestions';
import { createFlightConfig } from './createFlightConfig';
import { isKeywordMatch, matchSuggestion } from './flightMatchers';
import { sortFlightSuggestionItems } from './sortFlightSuggestionItems';
import { useFlightSuggestionSearch } from './useFlightSuggestionSearch';

const NORLAND = {
  code: 'XN',
  countryCode: 'XN',
  name: 'Norland',
  keywordMapping: ['Norland', 'great fjords'],
};
/**
 * The first two characters serve as the airline, so 'Z4101' belongs to 'Z4'.
 */
const share = (number: string) => ({
  codeShareFlightNumber: number,
  iataCodeShareAirline: number.slice(0, 2),
});

/**
 * Z4202 is a code share on one flight and the operating number of the other, which checks that it
 * is suggested once, as operating. The moved flight has two times, which shows which of them a
 * search uses.
 */
const idMap = {
  shared: aFlight('shared', {
    arrivalAirport: 'NOB',
    codeShareFlights: [share('Z4101'), share('Z4202')],
    terminal: '2',
  }),
  moved: aFlight('moved', {
    operatingAirlineFlightNumber: 'Z4202',
    iataOperatingAirline: 'Z4',
    ports: [{ viaAirport: 'SUA', viaSequencePosition: 1 }],
    previousDisplayTime: '09:30',
    displayTime: '10:15',
    statusLabel: 'flight_status_boarding',
  }),
};
/**
 * The flights are filed under today, so time suggestions find them without a selected day.
 */
const storeAfterRestart: FlightStore = {
  idMap,
  byDate: { [getQvxToday()]: Object.keys(idMap) },
  lastUpdatedTime: NEVER_UPDATED,
};

async function flightSearch(flightFilterDisplayConfig?: Switches) {
  // The gaps are deliberate test data: NOC has no city, so "nor" matches its name yet must not
  // suggest it, and only NOB has a Japanese record, which must still be shown as Brisa.
  globalStore.set(airportMetaAtom, {
    en: transformAirport([
      { iata: 'NOA', icao: 'ENAA', name: 'Alder Field', city: 'Port Évian', country: NORLAND },
      { iata: 'NOB', icao: 'ENBB', name: 'Birch Field', city: 'Brisa', country: NORLAND },
      { iata: 'SUA', name: 'Sunda Central', city: 'Norby' },
      { iata: 'NOC', name: 'Norland Strip' },
    ]),
    ja: transformAirport([{ iata: 'NOB', name: 'バーチ空港', city: 'ブリサ' }]),
  });
  // Kodor Air has no IATA code, so it can be found by name but never marked as having flights.
  globalStore.set(airlineMetaAtom, {
    en: transformAirline([
      { iata: 'Z4', icao: 'ZPH', name: 'Zephyr Wings' },
      { iata: 'W1', name: 'Wingfield' },
      { icao: 'KDR', name: 'Kodor Air' },
    ]),
    ko: transformAirline([{ iata: 'Z4', name: '제퍼 항공' }]),
  });
  const { result } = await renderHookInApp(() =>
    createFlightConfig(
      {},
      useSprintfTranslation().t,
      useFlightSuggestionSearch({ flightFilterDisplayConfig }),
    ),
  );
  // Fixed items are matched against labels in several languages, so the translations must be
  // loaded before a search such as "二號" can succeed.
  await act(ensureTranslationLanguagesLoaded);
  // Reading result.current inside the function picks up the configuration of the latest render.
  return (text: string) => result.current.getSearchKeyMap(text, storeAfterRestart) ?? {};
}

/**
 * Flattening follows the key order of the map: airports, airlines, flight numbers, time,
 * terminals, statuses, operational statuses.
 */
const suggestionsOf = (keyMap: SearchKeyMap): FlightSuggestion[] => Object.values(keyMap).flat();

// Expected entries read "display priority@index". "101" stands at index 2 of both Q7101 and Z4101
// and is also read as the time 10:10 - 10:19. "rby" finds nothing because it begins no word.
test.each([
  ['noa', ['Port Évian 1@0']],
  ['ENBB', ['Brisa 2@0']],
  ['nor', ['Norland 0@0', 'Norby 3@0']],
  ['fjor', ['Norland 0@6']],
  ['ena', ['Port Évian 5@0']],
  ['evi', ['Port Évian 6@5']],
  ['field', ['Port Évian 7@6', 'Brisa 7@6']],
  ['ブリ', ['Brisa 3@0']],
  ['rby', []],
  ['wing', ['Zephyr Wings 5@7', 'Wingfield 3@0']],
  ['kodor', ['Kodor Air 3@0']],
  ['제퍼', ['Zephyr Wings 3@0']],
  ['z4', ['Zephyr Wings 1@0', 'Z4101 4@0', 'Z4202 3@0']],
  ['z4202', ['Z4202 1@0']],
  ['101', ['Q7101 5@2', 'Z4101 6@2', '10:10 - 10:19 1@0']],
  ['t2', ['Terminal 2 1@0']],
  ['二號', ['Terminal 2 1@0']],
  ['取消', ['Cancelled 5@1', 'Cancelled 5@1']],
  ['ターミナル', ['Terminal 1 5@2', 'Terminal 2 5@2']],
  ['delay', ['Delay (>15 mins) 1@0', 'Delay (>30 mins) 1@0']],
  ['gate', ['At Gate 5@3']],
])('"%s" suggests %j', async (text, expected) => {
  const found = suggestionsOf((await flightSearch())(text));
  expect(
    found.map(({ display, priority, queryMatchIndex }) => `${display} ${priority}@${queryMatchIndex}`),
  ).toEqual(expected);
});

test('a hidden dimension suggests nothing', async () => {
  const search = await flightSearch({ airlines: false, terminals: false });
  expect(suggestionsOf(search('z4')).map(({ type }) => type)).toEqual(['flight', 'flight']);
  // The three list groups stay as empty arrays, while a terminal group without hits is absent.
  expect(search('t2')).toEqual({ airports: [], airlines: [], flightNumbers: [] });
});

test('suggestions that lead to flights come first, and airports follow their country', async () => {
  const search = await flightSearch();
  const ids = (items: FlightSuggestion[] = [], maxResults?: number) =>
    sortFlightSuggestionItems(items, { reorderAirports: true, maxResults }).map(({ id }) => id);
  const airports = [...(search('nor').airports ?? []), ...(search('field').airports ?? [])];

  // Z4 has the weaker rank, 5 against 3, but only it has stored flights.
  expect(ids(search('wing').airlines)).toEqual(['Z4', 'W1']);
  // NOB ranks below SUA by text, yet comes first because it belongs to the country XN. NOA is in
  // that country too but has no flights, so it goes last.
  expect(ids(airports)).toEqual(['XN', 'NOB', 'SUA', 'NOA']);
  expect(ids(airports, 1)).toEqual(['XN']);
  // The moved flight counts at its previous time, 09:30, and not at its new one, 10:15.
  expect([search('09:30').time?.hasData, search('10:15').time?.hasData]).toEqual([true, false]);
});

// "zephyr" reaches the first flight only through its code shares, and "sua" the second through a
// stop on the way. "active" suggests an operational status, which neither matcher applies, so no
// flight is kept.
test.each([
  ['fjords', ['shared']],
  ['sua', ['moved']],
  ['zephyr', ['shared', 'moved']],
  ['z4101', ['shared']],
  ['09:00 - 09:30', ['moved']],
  ['10:00 - 10:30', ['shared']],
  ['t2', ['shared']],
  ['boarding', ['moved']],
  ['active', []],
])('"%s" keeps %j, whether submitted or picked', async (text, ids) => {
  const keyMap = (await flightSearch())(text);
  // Picking takes the first suggestion, so these texts must have a first suggestion that alone
  // keeps the same flights as the whole key map.
  const [picked] = suggestionsOf(keyMap);
  const flights = Object.values(idMap);

  expect(flights.filter((flight) => isKeywordMatch(flight, keyMap)).map(({ id }) => id)).toEqual(ids);
  expect(flights.filter((flight) => picked && matchSuggestion(flight, picked)).map(({ id }) => id)).toEqual(
    ids,
  );
});

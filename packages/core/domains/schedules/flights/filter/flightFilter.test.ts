/*
 * Exercises the flight filter from the picked suggestion to the admitted flight. The first tests
 * follow codes into the filter and back out as chips, and the next covers the operating-only
 * switch, which lives in the global store. Two tables then match sample flights against filters,
 * and the last group checks the order, search texts and visibility of the section items. Expected
 * values are written out by hand, so a change of a label, an order or a limit shows up here.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { aFlight } from '@tarvo/testing/flights';
import { globalStore } from '../../../../storage/globalStore';
import { isFlightsOperateEnabledAtom } from '../../../flights/flightConfigAtoms';
import type { FlightListFilterState } from '../../filterSections';
import type { FlightSuggestion } from '../../suggestions';
import { addSuggestionToFilter } from './addSuggestionToFilter';
import {
  createCountrySuggestion,
  deriveFullySelectedCountrySuggestions,
  hasCountrySuggestionAirportOverlap,
} from './countrySuggestions';
import { createFlightFilterSections } from './createFlightFilterSections';
import {
  deriveDisplayedFlightSearchTags,
  deriveFlightSuggestionTags,
  deriveTagsFromFilters,
} from './filterChips';
import {
  createDefaultFlightListFilterState,
  FILTER_LIST_ALL_CODE,
  flightListFilterSelectedAtom,
  isFlightListFilterActive,
  isTimeRangeChanged,
} from './filterState';
import { isOptionFilterMatch } from './isOptionFilterMatch';

/**
 * A given list replaces the whole dimension, "all" code included; the other dimensions stay
 * unrestricted.
 */
const filterWith = (lists: Partial<FlightListFilterState> = {}) => ({
  ...createDefaultFlightListFilterState(),
  ...lists,
});
/**
 * The keyword 'norland' differs from the name only in case, so that the section test can show it
 * being dropped as a duplicate.
 */
const NORLAND = { code: 'XN', countryCode: 'XN', name: 'Norland', keywordMapping: ['norland', 'Fjords'] };
const norland = createCountrySuggestion(NORLAND, ['NOA', 'NOB']);
const flightNumber: FlightSuggestion = { id: 'Q7101', type: 'flight', display: 'Q7101' };
const airline = (iata: string): FlightSuggestion => ({
  id: iata,
  type: 'airline',
  display: iata,
  airline: { iata, name: 'Aéro Sud' },
});

// Z4 is picked twice and gives one chip. The country becomes its two airport codes, and 09:00 -
// 12:00 becomes 540 to 720. Only Z4 is known to a section, so the other codes are their own
// labels.
test('picked suggestions become codes, and the codes become labelled chips', () => {
  const picks: FlightSuggestion[] = [
    { id: '9:0-12:0', type: 'time', display: '09:00 - 12:00' },
    { id: 'T2', type: 'terminal', display: 'Terminal 2', filterCode: 'T2' },
    airline('Z4'),
    airline('Q7'),
    airline('Z4'),
    norland,
  ];
  // Starting from the default filter also shows that the first pick in a dimension displaces
  // "all".
  const filter = picks.reduce((state, pick) => addSuggestionToFilter(pick, state), filterWith());
  const chips = deriveTagsFromFilters(filter, [
    { filterKey: 'airlines', items: [{ code: 'Z4', label: 'Zephyr' }] },
  ]);

  expect(chips.map(({ id, display }) => `${id}=${display}`)).toEqual([
    'airline-Z4=Zephyr',
    'airline-Q7=Q7',
    'airport-NOA=NOA',
    'airport-NOB=NOB',
    'terminal-T2=T2',
    'time-540-720=09:00 - 12:00',
  ]);
  // `toBe` asks for the same object: a flight number must not produce a new record.
  expect(addSuggestionToFilter(flightNumber, filter)).toBe(filter);
});

// The range 0 to 1440 counts as active because ends are compared as strings with the default,
// though its label stops at 23:59. Equal ends give one time, and an unreadable start is shown as
// 00:00.
test.each([
  [['0', '1439'], []],
  [['0', '1440'], ['00:00 - 23:59']],
  [['570', '570'], ['09:30']],
  [['soon', '600'], ['00:00 - 10:00']],
])('the time range %j gives the chips %j', (timeRange, labels) => {
  expect(deriveTagsFromFilters(filterWith({ timeRange }), []).map(({ display }) => display)).toEqual(labels);
  // A chip and an active filter must go together, or a restriction would be in force without
  // showing.
  expect(isFlightListFilterActive(filterWith({ timeRange }))).toBe(labels.length > 0);
});

test('only a chosen time range counts as replaced', () => {
  // The current range is still the default, so nothing that the traveller chose is lost.
  expect(isTimeRangeChanged(['0', '1439'], ['540', '720'])).toBe(false);
  expect(isTimeRangeChanged(['540', '720'], ['540', '720'])).toBe(false);
  expect(isTimeRangeChanged(['540', '720'], ['600', '720'])).toBe(true);
});

// The first row selects the whole country in another order and with a foreign airport between; the
// second only half of it; the third everything, which selects no country in particular.
test.each([
  [['NOB', 'SUA', 'NOA'], ['SUA', 'Q7101', 'Norland'], true],
  [['NOA'], ['NOA', 'Q7101'], true],
  [[FILTER_LIST_ALL_CODE], ['Q7101'], false],
])('with the airports %j, a picked country leaves the chips %j', (airports, labels, overlaps) => {
  // The picked airline gives no chip in any row, because chips for airlines come from the filter
  // and this one names none.
  const selectedSuggestions = [norland, airline('Z4'), flightNumber];
  // Norland is both picked and derived in the first row, yet the expected labels hold it once.
  const derivedCountrySuggestions = deriveFullySelectedCountrySuggestions({
    selectedAirports: airports,
    airportsByIata: {
      NOA: { iata: 'NOA', name: 'A', country: NORLAND },
      NOB: { iata: 'NOB', name: 'B', country: NORLAND },
    },
    countriesByCode: { XN: NORLAND },
  });
  const suggestionTags = deriveFlightSuggestionTags({ selectedSuggestions, derivedCountrySuggestions });
  const chips = deriveDisplayedFlightSearchTags({
    filters: filterWith({ airports }),
    sections: [],
    suggestionTags,
  });

  expect(chips.map(({ display }) => display)).toEqual(labels);
  // The derived country must equal the picked one in every field, the order of its airports
  // included.
  expect(derivedCountrySuggestions).toEqual(labels.includes('Norland') ? [norland] : []);
  expect(hasCountrySuggestionAirportOverlap(norland, airports)).toBe(overlaps);
});

test('the operating-only switch goes off with the last airline for which it was set', () => {
  // Against Z4 and Q7, the first two lists share an airline and keep the switch on. W1 shares
  // none, and neither does "all", so both turn it off.
  const lists = [['Z4', 'Q7'], ['Z4'], ['W1'], [FILTER_LIST_ALL_CODE]];
  const isStillOn = lists.map((airlines) => {
    // The filter is set before the switch, because this write may itself turn the switch off when
    // the lists of two rounds have no airline in common.
    globalStore.set(flightListFilterSelectedAtom, filterWith({ airlines: ['Z4', 'Q7'] }));
    globalStore.set(isFlightsOperateEnabledAtom, true);
    globalStore.set(flightListFilterSelectedAtom, filterWith({ airlines }));
    return globalStore.get(isFlightsOperateEnabledAtom);
  });
  expect(isStillOn).toEqual([true, true, false, false]);
});

/**
 * Moved by 45 minutes, from 09:30 (570) to 10:15 (615).
 */
const moved = { previousDisplayDate: '2031-05-10', previousDisplayTime: '09:30', displayTime: '10:15' };

// The default filter admits even a flight without a time, while an empty list admits none.
// Airports match a stop on the way, and airlines a codeshare. Both ends of a time range count, and
// either the old or the new time may fit: 571 to 614 misses both 570 and 615. A range from 1380 to
// 60 runs over midnight, so 23:30 is in and 01:01 is out.
test.each<[Partial<FlightListFilterState>, Partial<OperatingFlightSegment>, boolean]>([
  [{}, { displayTime: '' }, true],
  [{ airports: [] }, {}, false],
  [{ airports: ['XVN'], terminals: ['T2'] }, { terminal: '2' }, true],
  [{ airports: ['XVN'], terminals: ['T2'] }, { terminal: null }, false],
  [{ airports: ['NOA'] }, { ports: [{ viaAirport: 'NOA', viaSequencePosition: 1 }] }, true],
  [
    { airlines: ['Z4'] },
    { codeShareFlights: [{ codeShareFlightNumber: 'Z49101', iataCodeShareAirline: 'Z4' }] },
    true,
  ],
  [{ status: ['flight_status_landed'] }, {}, false],
  [{ status: ['flight_status_landed'] }, { statusLabel: 'flight_status_landed_at' }, true],
  [{ timeRange: ['600', '615'] }, moved, true],
  [{ timeRange: ['570', '570'] }, moved, true],
  [{ timeRange: ['571', '614'] }, moved, false],
  [{ timeRange: ['0', '1440'] }, { displayTime: '9:30' }, false],
  [{ timeRange: ['1380', '60'] }, { displayTime: '23:30' }, true],
  [{ timeRange: ['1380', '60'] }, { displayTime: '01:01' }, false],
])('the filter %j admits the flight %j: %s', (lists, fields, isAdmitted) => {
  // The sample flight supplies the fields that a row leaves out, so each row names just what
  // matters to it.
  expect(isOptionFilterMatch(aFlight('A', fields), filterWith(lists))).toBe(isAdmitted);
});

// A delay of 15 minutes still counts as Active and 16 as Delay15. The moved flight is 45 minutes
// late and has both delay codes, while 23:50 to 00:20 on the next day is exactly 30 and has only
// the first. Without the previous date the move is not counted. A landed flight is Active only as
// an arrival, and the label "delayed" gives both codes without any minutes.
test.each<[Partial<OperatingFlightSegment>, string[]]>([
  [{}, ['Active']],
  [{ statusLabel: 'flight_status_on_time' }, ['Active']],
  [{ statusLabel: 'flight_status_estimated_at', arrival: true, delayMinutes: 10 }, ['Active']],
  [{ statusLabel: 'flight_status_boarding', delayMinutes: 15 }, ['Active']],
  [{ statusLabel: 'flight_status_boarding', delayMinutes: 16 }, ['Delay15']],
  [{ statusLabel: 'flight_status_landed' }, []],
  [{ statusLabel: 'flight_status_landed', arrival: true }, ['Active']],
  [{ statusLabel: 'flight_status_delayed' }, ['Delay15', 'Delay30']],
  [{ statusLabel: 'flight_status_canceled' }, ['Cancelled']],
  [moved, ['Delay15', 'Delay30']],
  [{ ...moved, previousDisplayTime: '23:50', displayDate: '2031-05-11', displayTime: '00:20' }, ['Delay15']],
  [{ ...moved, previousDisplayDate: null }, ['Active']],
])('the flight %j counts as %j', (fields, codes) => {
  // Codes are tried one at a time, since a filter with several would hide which of them matched.
  // 'Other' stands for an unknown code, which no row expects to match.
  const matching = ['Active', 'Delay15', 'Delay30', 'Cancelled', 'Other'].filter((code) =>
    isOptionFilterMatch(aFlight('A', fields), filterWith({ operationalStatus: [code] })),
  );
  expect(matching).toEqual(codes);
});

describe('sections', () => {
  // Labels come back as their keys, so these tests do not depend on any translation.
  const translate = (key: string) => key;

  test('Chinese names come first, each group in the order of the English names', () => {
    const named = (names: Record<string, string>) =>
      Object.fromEntries(
        Object.entries(names).map(([iata, name]) => [iata, { iata, name, city: 'Nova', country: NORLAND }]),
      );
    // AAA keeps a Latin name in the Chinese metadata, which puts it last although Alder is first
    // in English. Cove and Élan follow their English order.
    const airportMeta = {
      en: named({ CCC: 'Cove', BBB: 'Élan', AAA: 'Alder' }),
      'zh-Hant': named({ BBB: '意蘭', AAA: 'ALDER', CCC: '海灣' }),
    };
    const [airports] = createFlightFilterSections({ translate, lang: 'zh-Hant', airportMeta });

    // "ALDER" is missing from the last entry because it differs from "Alder" only in case.
    expect(airports?.items.map(({ searchMatchTexts }) => searchMatchTexts)).toEqual([
      ['Cove', '海灣'],
      ['Élan', '意蘭'],
      ['Alder'],
    ]);
    // The label is in the chosen language, while the location texts start with the city, then the
    // country and its remaining keyword.
    expect(airports?.items[0]).toMatchObject({
      label: '海灣',
      searchMatchLocation: ['Nova', 'Norland', 'Fjords'],
    });
  });

  test('the remote configurations show and hide statuses', () => {
    // Collects the codes of all sections in section order, which is why 'Delay30' precedes the
    // landed status below.
    const codesWith = (configs: object) =>
      createFlightFilterSections({ translate, ...configs }).flatMap(({ items }) =>
        items.map(({ code }) => code),
      );
    const configured = codesWith({
      flightStatusConfig: { Delayed: true, Landed: false },
      operationalStatusConfig: { Delay30: false },
    });

    // The two lists are compared in both directions: first what the configuration adds, then what
    // it takes away. "Delayed" is the one status that has to be switched on.
    expect(configured.filter((code) => !codesWith({}).includes(code))).toEqual(['flight_status_delayed']);
    expect(codesWith({}).filter((code) => !configured.includes(code))).toEqual([
      'Delay30',
      'flight_status_landed',
    ]);
  });
});

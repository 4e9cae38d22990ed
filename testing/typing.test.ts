/*
 * Checks that searches and form fields understand a text whichever way it is typed. Two tables of
 * samples drive it, and waysToType turns each sample into seven spellings. For searches, the
 * result of the plain sample is the yardstick, and every other spelling has to give an equal
 * result. For form fields, the value read back has to equal the sample itself, apart from case.
 * Both tables render the real hooks once per row and then reach them through a getter, because
 * each state change replaces the hook result.
 */
import type { BusRoute, ContentfulPage, OperatingCoach, OperatingFerry } from '@tarvo/api/records';
import { NEVER_UPDATED } from '@tarvo/core/domains/flights/flightStore';
import {
  coachCityMetaAtom,
  coachesAtom,
  coachStationMetaAtom,
} from '@tarvo/core/domains/schedules/coaches/coachAtoms';
import { createCoachConfig } from '@tarvo/core/domains/schedules/coaches/createCoachConfig';
import { useSuggestionSearch as useCoachSearch } from '@tarvo/core/domains/schedules/coaches/useSuggestionSearch';
import { createFerryConfig } from '@tarvo/core/domains/schedules/ferries/createFerryConfig';
import { ferryAgentMetaAtom, ferryPortMetaAtom } from '@tarvo/core/domains/schedules/ferries/ferryAtoms';
import { useSuggestionSearch as useFerrySearch } from '@tarvo/core/domains/schedules/ferries/useSuggestionSearch';
import { createFlightConfig } from '@tarvo/core/domains/schedules/flights/search/createFlightConfig';
import { useFlightSuggestionSearch } from '@tarvo/core/domains/schedules/flights/search/useFlightSuggestionSearch';
import type { SearchKeyMap } from '@tarvo/core/domains/schedules/suggestions';
import { matchedFlightNumber } from '@tarvo/core/domains/search/matchedNumber';
import { findBrands, findFacilityCards, searchBuses } from '@tarvo/core/domains/search/nameMatches';
import { DEFAULT_SHOP_FILTER, shopFilterAtom } from '@tarvo/core/domains/shops/filter/shopFilter';
import { useShopFilter } from '@tarvo/core/domains/shops/filter/useShopFilter';
import { useShopSummaries } from '@tarvo/core/domains/shops/useShops';
import { searchRows } from '@tarvo/core/domains/tags/flightSearch';
import { parseFlightList } from '@tarvo/core/domains/tags/flightSearchRows';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { narrowItems } from '@tarvo/ui/organisms/FilterListWithSearch/searchRules';
import { act } from '@testing-library/react-native';
import { useCheckedField } from '../app/features/booking/hooks/useCheckedField';
import { useDetailsForm } from '../app/features/parking/screens/ParkingBookingPersonalDetailsScreen/ParkingBookingPersonalDetailsForm/useDetailsForm';
import { useCodeRequest } from '../app/features/tagRegistration/screens/LuggoRegisterCoordinatorScreen/useCodeRequest';
import { useValetForm } from '../app/features/valet/screens/ValetParkingBookingPersonalDetailsScreen/useValetForm';
import { aFlight } from './flights';
import { renderHookInApp } from './render';
import { storeShops } from './shops';
import { drawAnswers } from './steps';

/**
 * Moves the printable ASCII characters from ! to ~ up by 0xfee0 to their full-width forms, so K
 * (0x4b) becomes U+FF2B. The space needs its own step: the same shift would give U+FF00, while the
 * full-width space is U+3000.
 */
const inFullWidth = (text: string) =>
  text
    .replace(/[!-~]/g, (character) => String.fromCharCode(character.charCodeAt(0) + 0xfee0))
    .replaceAll(' ', '\u3000');

/** As keyboards complete it, as papers print it, and as people type it. */
const waysToType = (sample: string) => [
  ` ${sample}`,
  `${sample} `,
  `  ${sample.replaceAll(' ', '  ')}  `,
  sample.replace(/(?<=\S)\d/, ' $&'),
  inFullWidth(sample),
  sample.toUpperCase(),
  sample.toLowerCase(),
];

/**
 * The second flight carries ZQ5000 only as a code share, under the operating number VB900, so the
 * ZQ5000 row depends on code shares being looked at. ZQ051 is an operating number.
 */
const FLIGHTS = [
  aFlight('a', { operatingAirlineFlightNumber: 'ZQ051' }),
  aFlight('b', {
    operatingAirlineFlightNumber: 'VB900',
    codeShareFlights: [{ codeShareFlightNumber: 'ZQ5000', iataCodeShareAirline: 'ZQ' }],
  }),
];
/**
 * Holds the port and agent as codes only. The names that the samples look for, such as Pellomar
 * Pier for PLM, come from the meta atoms that openSearches fills, so the codes in both places must
 * agree.
 */
const FERRY: OperatingFerry = {
  id: 'ferry',
  arrival: false,
  operatingAgent: 'TD',
  operatingAgentFerryNumber: '3P103',
  departurePort: 'MRV',
  arrivalPort: 'PLM',
  displayDate: '2031-05-10',
  displayTime: '10:00',
  scheduledTimestamp: 0,
};
/**
 * K5 is found on the record itself, but Old Wharf is written only in the station meta, under the
 * district code D0.
 */
const COACH: OperatingCoach = {
  id: 'coach',
  arrival: false,
  routeCode: 'K5',
  operatingAgent: 'SWF',
  departureCity: 'QVX',
  arrivalCity: 'YUNHAI',
  stations: { district: 'D0', stops: [] },
  borderControlPort: '',
  displayDate: '2031-05-10',
  displayTime: '10:00',
  scheduledTimestamp: 0,
  durationMinutes: 60,
};
const BUS: BusRoute = {
  routeNumber: 'A21',
  operator: { name: 'Harbourline' },
  isNightBus: false,
  isFromAirport: true,
  isToAirport: false,
  fromAirportTerminus: 'Mint Square',
};
const PAGE: ContentfulPage = {
  id: 'services_and_facilities',
  title: 'Services',
  sections: [{ contentType: 'card-section', cardItems: [{ title: 'Nursing Room' }] }],
};
const FILTER_ITEMS = [{ code: 'NOA', label: 'Alder Field' }];

/**
 * Keyed by flight id, so two flights with the same id in FLIGHTS would collapse into one entry.
 */
const STORED_FLIGHTS = {
  byDate: null,
  idMap: Object.fromEntries(FLIGHTS.map((flight) => [flight.id, flight])),
  lastUpdatedTime: NEVER_UPDATED,
};
const STORED_FERRIES = { byDate: null, idMap: { ferry: FERRY } };

/**
 * Flattens a key map to the displayed values and drops its keys, so two spellings compare equal
 * when they lead to the same suggestions in the same order. An undefined map, a missing suggestion
 * or one without a display adds nothing, which makes "found nothing" a plain empty list.
 */
const displaysOf = (keyMap: SearchKeyMap = {}) =>
  Object.values(keyMap)
    .flat()
    .flatMap((suggestion) => suggestion?.display ?? []);

async function settle() {
  await drawAnswers();
  // Waits 10 ms inside act, so that state updates arriving in that time are rendered before the
  // test goes on. This relies on real timers: under fake ones the promise would stay pending until
  // somebody advanced the clock.
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
}

/**
 * Fills the global store before rendering, so the hooks see the data from their first render.
 */
async function openSearches() {
  storeShops();
  globalStore.set(coachesAtom, { byDate: null, idMap: { coach: COACH } });
  globalStore.set(coachCityMetaAtom, { en: { YUNHAI: { code: 'YUNHAI', name: 'Yunhai' } } });
  globalStore.set(coachStationMetaAtom, { en: { D0: { code: 'D0', name: 'Old Wharf' } } });
  globalStore.set(ferryPortMetaAtom, { en: { PLM: { code: 'PLM', name: 'Pellomar Pier' } } });
  globalStore.set(ferryAgentMetaAtom, {
    en: { TD: { code: 'TD', name: 'Tidewater' } },
    ja: { TD: { code: 'TD', name: 'シオカゼ汽船' } },
  });
  const { result } = await renderHookInApp(() => {
    const { t } = useSprintfTranslation();
    return {
      flights: createFlightConfig({}, t, useFlightSuggestionSearch()),
      coaches: createCoachConfig({}, t, useCoachSearch()),
      ferries: createFerryConfig({}, t, useFerrySearch()),
      brands: useShopSummaries(),
      shops: useShopFilter(),
    };
  });
  await settle();
  // Returns a getter rather than the current value, since a copy taken here would go stale at the
  // next render.
  return () => result.current;
}

/**
 * The getter itself, not the object it returns; Forms further down is the object.
 */
type Searches = Awaited<ReturnType<typeof openSearches>>;

const inFlights = (text: string, get: Searches) =>
  displaysOf(get().flights.getSearchKeyMap(text, STORED_FLIGHTS));
/**
 * Passes no list, unlike flights and ferries: the coach was put into coachesAtom by openSearches.
 */
const inCoaches = (text: string, get: Searches) => displaysOf(get().coaches.getSearchKeyMap(text));
const inFerries = (text: string, get: Searches) =>
  displaysOf(get().ferries.getSearchKeyMap(text, STORED_FERRIES));
const inTagLinks = (text: string) => searchRows(parseFlightList(FLIGHTS, [], []), text);
const inBuses = (text: string) => searchBuses(text, { en: { busRoutes: [BUS] } }, 'en');

/**
 * This search takes its text from shared state, so calls must run one after another. Each starts
 * from the default filter, which replaces the previous text. The getter has to be called after
 * act, once the hook has rendered with the new text.
 */
async function inShops(text: string, get: Searches) {
  await act(() => globalStore.set(shopFilterAtom, { ...DEFAULT_SHOP_FILTER, queryString: text }));
  return get().shops.filteredShops.map(({ name }) => name);
}

/** Each search, with something that it finds. */
test.each<[string, string, (text: string, get: Searches) => unknown]>([
  ['flight list', 'ZQ051', inFlights],
  ['flight list', 'ZQ-051', inFlights],
  ['flight list', 'Terminal 2', inFlights],
  ['flight list', 'T2', inFlights],
  ['coach list', 'K5', inCoaches],
  ['coach list', 'Old Wharf', inCoaches],
  ['ferry list', '3P103', inFerries],
  ['ferry list', 'Pellomar Pier', inFerries],
  ['ferry list', 'シオカゼ', inFerries],
  ['shop list', '7 Bells', inShops],
  ['shop list', 'Fashion', inShops],
  ['shop list', 'Terminal 2', inShops],
  ['flight filter', 'Alder Field', (text) => narrowItems(FILTER_ITEMS, text, 2)],
  ['tag link search', 'ZQ051', inTagLinks],
  ['tag link search', 'ZQ-051', inTagLinks],
  ['search for brands', '7 Bells', (text, get) => findBrands(text, get().brands, 'Shopping')],
  ['search for facilities', 'Nursing Room', (text) => findFacilityCards(text, { en: [PAGE] }, 'en')],
  ['search for buses', 'A21', inBuses],
  ['search for buses', 'Mint Square', inBuses],
  [
    'number shown for a search',
    'ZQ5000',
    (text) => FLIGHTS.map((flight) => matchedFlightNumber(flight, text)),
  ],
])('the %s finds "%s" however it is typed', async (_name, sample, find) => {
  const searches = await openSearches();
  const found = await find(sample, searches);
  // Without this, a search that finds nothing for any spelling would pass the loop below, as one
  // empty list equals another.
  expect(found).not.toEqual([]);
  // ZQ051, for example, is also searched as "ZQ 051" and "zq051". The text stands on both sides of
  // the comparison just so that a failure shows which spelling broke. Awaiting in a plain loop
  // keeps the shop searches from overwriting each other's filter.
  for (const text of waysToType(sample)) expect([text, await find(text, searches)]).toEqual([text, found]);
});

/**
 * The explicit offset fixes the instant at 04:00 UTC, whatever time zone the machine runs in.
 */
const NOON = new Date('2031-05-10T12:00+08:00');

/**
 * Mounts all the form hooks in one component, although each row types into just one of them.
 */
async function openForms() {
  const { result } = await renderHookInApp(() => ({
    search: useCheckedField(Boolean, ''),
    parking: useDetailsForm({ entryDate: NOON, exitDate: NOON, canEdit: true, onChange: jest.fn() }),
    valet: useValetForm(NOON),
    tags: useCodeRequest(false),
  }));
  await settle();
  return () => result.current;
}

/**
 * One more ReturnType than Searches has, because the rows receive the forms after the getter was
 * called.
 */
type Forms = ReturnType<Awaited<ReturnType<typeof openForms>>>;

/** Each field for a code, a number or an address. */
test.each<[string, string, (forms: Forms, text: string) => void, (forms: Forms) => string]>([
  [
    'booking search',
    'CP100001',
    ({ search }, text) => search.inputProps.onChangeText(text),
    ({ search }) => search.value,
  ],
  [
    'car park form',
    'mira@mail.example',
    ({ parking }, text) => parking.handleFormFieldTextChange('emailAddress', text),
    ({ parking }) => parking.formValues.emailAddress.value,
  ],
  [
    'car park form',
    'AB1234',
    ({ parking }, text) => parking.handleFormFieldTextChange('licensePlateNumber', text),
    ({ parking }) => parking.formValues.licensePlateNumber.value,
  ],
  [
    'card number',
    '12345678',
    ({ parking }, text) => parking.handleEntryMethodCardNumberTextChange('OCTOPUS', text),
    ({ parking }) => parking.cards.OCTOPUS.value,
  ],
  [
    'valet form',
    'AB1234',
    ({ valet }, text) => valet.type('licensePlateNo', text),
    ({ valet }) => valet.values.licensePlateNo,
  ],
  [
    'valet form',
    'mira@mail.example',
    ({ valet }, text) => valet.type('email', text),
    ({ valet }) => valet.values.email,
  ],
  [
    'tag registration',
    'mira@mail.example',
    ({ tags }, text) => tags.changeEmail(text),
    ({ tags }) => tags.email,
  ],
])('the %s reads "%s" however it is typed', async (_name, sample, type, read) => {
  const forms = await openForms();
  // All spellings go into the same mounted form, each replacing the one before. The sample
  // 12345678 is also typed as "1 2345678", since the inserted space goes before the first digit
  // that follows a non-space character, and it must still read 12345678.
  for (const text of waysToType(sample)) {
    // Calls the getter anew for typing and again for reading, as the value typed inside act shows
    // up only in the render that follows.
    await act(() => type(forms(), text));
    // Whether the case matters, the backend decides.
    expect([text, read(forms()).toUpperCase()]).toEqual([text, sample.toUpperCase()]);
  }
});

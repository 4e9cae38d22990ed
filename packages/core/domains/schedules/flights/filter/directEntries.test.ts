/*
 * Checks how typed text is read directly as a time range or as the name of a filter item, with
 * malformed and blank input among the cases.
 */
import type { FlightFilterSection } from '../../filterSections';
import { matchFilterSectionExact, parseTimeRangeInput } from './directEntries';

test.each([
  ['8:30-10:00', ['510', '600']],
  [' 08:30 - 23:59 ', ['510', '1439']],
  ['10:00-08:00', ['600', '480']],
  ['24:00-01:00', null],
  ['8:3-9:00', null],
  ['8:30', null],
])('"%s" is the time range %j', (text, range) => {
  expect(parseTimeRangeInput(text)).toEqual(range);
});

/**
 * The airline section stands first and both names normalize alike, so "orelle" giving QSO shows
 * that airports win whatever the order of the sections.
 */
const sections: FlightFilterSection[] = [
  {
    filterKey: 'airlines',
    titleTranslationKey: 'flight_list_title',
    items: [{ code: 'Z4', label: 'Orelle' }],
  },
  {
    filterKey: 'airports',
    titleTranslationKey: 'flight_list_title',
    items: [{ code: 'QSO', label: 'Orélle', searchMatchTexts: ['생토렐'] }],
  },
];

test.each([
  [' orelle', 'QSO'],
  ['생토렐', 'QSO'],
  ['z4', 'Z4'],
  ['orel', undefined],
  [' ', undefined],
])('"%s" names the filter item %s', (text, code) => {
  expect(matchFilterSectionExact(text, sections)?.code).toBe(code);
});

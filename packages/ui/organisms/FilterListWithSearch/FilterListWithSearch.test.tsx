/*
 * Tests the filter list through its visible rows and the codes it reports. Each test renders the
 * list with three airports, acts on it by label or placeholder, and reads the result back, with
 * `rows(true)` giving just the ticked labels. Fake timers let the tests stop one millisecond short
 * of the automatic pick.
 */
import { FILTER_LIST_ALL_CODE as ALL } from '@tarvo/core/domains/schedules/flights/filter/filterState';
import { renderInApp } from '@tarvo/testing/render';
import { passTime } from '@tarvo/testing/steps';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { FilterListWithSearch } from './FilterListWithSearch';

/**
 * The texts overlap on purpose: "noa" is the code of the first item and the start of the second
 * one's label, and both share a location.
 */
const ITEMS = [
  { code: 'NOA', label: 'Alder Field', subCode: 'ENAA', searchMatchLocation: ['Évian'] },
  { code: 'NOB', label: 'Noah Field', searchMatchLocation: ['Évian'] },
  { code: 'SUA', label: 'Sunda', searchMatchTexts: ['巽他國際機場'] },
];

const onSelectionChange = jest.fn();
const list = (props?: Partial<ComponentProps<typeof FilterListWithSearch>>) => (
  <FilterListWithSearch
    title="Airport"
    items={ITEMS}
    hasSearchBar
    initialExpanded
    onSelectionChange={onSelectionChange}
    {...props}
  />
);
const rows = (checked?: boolean) =>
  screen.queryAllByRole('checkbox', { checked }).map((row) => row.props.accessibilityLabel);
const tick = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));
const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Search'), text);
const submit = () => fireEvent(screen.getByPlaceholderText('Search'), 'submitEditing');

// The mock is shared by the tests, so calls from an earlier one have to be cleared.
beforeEach(() => {
  jest.useFakeTimers();
  onSelectionChange.mockClear();
});

// Unticking the last item falls back to "all", or to nothing when there is no such option. In the
// last case 'OLD' belongs to no item, so it is kept, and it also stops the selection from counting
// as complete.
test.each([
  [{}, ['Sunda', 'Alder Field'], ['SUA', 'NOA']],
  [{}, ['Sunda', 'Sunda'], [ALL]],
  [{}, ['Sunda', 'All'], [ALL]],
  [{}, ['Sunda', 'Alder Field', 'Noah Field'], [ALL]],
  [{ disableAutoSelectAll: true }, ['Sunda', 'Alder Field', 'Noah Field'], ['SUA', 'NOA', 'NOB']],
  [{ includeAllOption: false }, ['Sunda', 'Sunda'], []],
  [{ selectedCodes: ['NOA', 'NOB', 'OLD'] }, ['Sunda'], ['NOA', 'NOB', 'OLD', 'SUA']],
])('with %j, pressing %j selects %j', async (props, presses, codes) => {
  await renderInApp(list(props));
  for (const name of presses) await tick(name);
  expect(onSelectionChange).toHaveBeenLastCalledWith(codes);
});

// Both the top rows and the summary follow the order of the items, not of `selectedCodes`.
test('selected items can lead the list, and the summary shows a code that has no item', async () => {
  await renderInApp(list({ isSelectedTop: true, selectedCodes: ['OLD', 'SUA', 'NOB'] }));
  expect(rows()).toEqual(['Noah Field', 'Sunda', 'All', 'Alder Field']);
  expect(screen.getByText('Noah Field, Sunda, OLD')).toBeOnTheScreen();
});

// "noa" finds two items but ticks the one whose code it equals. "evian" equals a location only, so
// it ticks nothing new. "ield" starts no word, and then even the "All" row goes.
test.each([
  [' FIE ', ['All', 'Alder Field', 'Noah Field'], ['All']],
  ['evian', ['All', 'Alder Field', 'Noah Field'], ['All']],
  ['noa', ['All', 'Alder Field', 'Noah Field'], ['Alder Field']],
  ['國際', ['All', 'Sunda'], ['Sunda']],
  ['ield', [], []],
])('"%s" leaves %j, and submitting it ticks %j', async (text, shown, ticked) => {
  await renderInApp(list());
  await type(text);
  await submit();
  expect([rows(), rows(true)]).toEqual([shown, ticked]);
  expect(screen.queryByText('No results found') !== null).toBe(shown.length === 0);
});

test('the one match left is picked two seconds after the last key', async () => {
  await renderInApp(list());
  await type('ena');
  // Typing again at 1999 ms restarts the wait: after 3998 ms in all, neither "ena" nor "sun" has
  // led to a pick.
  await passTime(1999);
  await type('sun');
  await passTime(1999);
  expect(onSelectionChange).not.toHaveBeenCalled();
  await passTime(1);
  expect(onSelectionChange.mock.calls).toEqual([[['SUA']]]);
});

// After one press the pick must not untick the row, and after two it must not tick it again.
test.each([
  ['a press', [() => tick('Sunda')], 'Sunda'],
  ['a second press', [() => tick('Sunda'), () => tick('Sunda')], 'All'],
  ['a submit', [submit], 'Sunda'],
])('the automatic pick never undoes %s', async (_name, picks, ticked) => {
  await renderInApp(list());
  await type('sun');
  for (const pick of picks) await pick();
  await passTime(2000);
  expect(rows(true)).toEqual([ticked]);
});

test('a collapse signal closes the list and drops the search with its pick', async () => {
  await renderInApp(list());
  await type('sun');
  await screen.rerender(list({ collapseSignal: 1 }));
  await passTime(2000);
  expect(rows()).toEqual([]);

  // Four rows, three items and "All", show that the search text is gone too.
  await fireEvent.press(screen.getByText('Airport'));
  expect([rows().length, rows(true)]).toEqual([4, ['All']]);
});

/*
 * Checks the filter screen from the outside, by pressing its rows and buttons. The tests look at
 * what the callback receives, what the analytics log records and which summaries are shown.
 */
import type { GroupSelection } from '@tarvo/core/domains/schedules/filterGroups';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { renderScreen } from '@tarvo/testing/render';
import { press } from '@tarvo/testing/steps';
import { fireEvent, screen } from '@testing-library/react-native';
import { FilterGroupsScreen } from './FilterGroupsScreen';

const options = (...ids: string[]) => ids.map((id) => ({ id, label: `${id} label` }));
const selectAll = () => screen.getByRole('checkbox', { name: 'All' });

/**
 * Opens the screen with one group of multiple choice and one of single choice, and returns the
 * mock so that a test can read what was applied.
 */
async function openFilter(initialSelectedOptions?: GroupSelection) {
  const onApplyFilters = jest.fn();
  await renderScreen('FilterGroupsScreen', FilterGroupsScreen, {
    params: {
      groups: [
        { id: 'ardevine', title: 'Ardevine', isMulti: true, options: options('all', 'quay', 'hill') },
        { id: 'other', title: 'Other', isMulti: false, options: options('east', 'west') },
      ],
      selectAllLabel: 'All',
      resetLabel: 'Reset all',
      noOptionsLabel: 'None',
      applyFiltersButtonLabel: 'Apply',
      initialSelectedOptions,
      onApplyFilters,
    },
  });
  return onApplyFilters;
}

// In the first row hill and quay add up in the order pressed, while west replaces east. The next
// two show that 'all' and the other options of its group displace each other. Pressing east twice
// clears it, which leaves nothing selected and is logged as 'All'.
test.each([
  [['hill', 'east', 'quay', 'west'], [['hill', 'quay'], ['west']], 'hill,quay,west'],
  [['hill', 'all'], [['all'], []], 'all'],
  [['all', 'hill'], [['hill'], []], 'hill'],
  [['east', 'east'], [[], []], 'All'],
])('pressing %j applies %j', async (presses, selection, selected) => {
  const onApplyFilters = await openFilter();
  await fireEvent.press(screen.getByTestId('filterGroupsScreen_ardevine_section'));
  await press('Other');
  for (const id of presses) await press(`${id} label`);
  await press('Apply');

  // Comparing the whole list of calls also proves that the callback ran exactly once.
  expect(onApplyFilters.mock.calls).toEqual([[selection]]);
  expect(screen.queryByRole('checkbox', { name: 'All', checked: true }) !== null).toBe(selected === 'All');
  expect(JSON.stringify(deviceLog('analytics').at(-1))).toContain(`"${selected}"`);
});

test.each(['All', 'Reset all'])('an earlier selection is summed up until "%s" drops it', async (button) => {
  await openFilter([['hill', 'quay'], []]);
  expect(selectAll()).not.toBeChecked();
  expect(screen.getByText('hill label, quay label')).toBeOnTheScreen();
  expect(screen.getByText('None')).toBeOnTheScreen();

  await press('Other');
  await press(button);
  expect(selectAll()).toBeChecked();
  // The section opened above must have closed again too, or its option labels would still be
  // found.
  expect(screen.queryByText(/label|None/)).toBeNull();
});

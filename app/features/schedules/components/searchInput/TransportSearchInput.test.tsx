/*
 * Checks through the rendered input when a backspace removes a chip and when it must not. A small
 * stateful host owns text and chips, and fake timers step over the removal delay.
 */
import type { FlightSuggestion } from '@tarvo/core/domains/schedules/suggestions';
import { renderInApp } from '@tarvo/testing/render';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { noop } from 'es-toolkit';
import { useState } from 'react';
import { TransportSearchInput } from './TransportSearchInput';

const CHIPS: FlightSuggestion[] = [
  { id: 'terminal-T1', type: 'terminal', display: 'Terminal 1' },
  { id: 'status', type: 'status', display: 'Cancelled' },
];

function Input() {
  // Starts with a letter, so that clearing it counts as emptying the input.
  const [text, setText] = useState('a');
  const [chips, setChips] = useState(CHIPS);
  return (
    <TransportSearchInput
      type="flight"
      label="Search"
      value={text}
      selectedSuggestions={chips}
      onChangeText={setText}
      onRemoveSuggestion={(chip) => setChips(chips.filter((other) => other !== chip))}
      onSubmitEditing={noop}
      onClearAll={noop}
    />
  );
}

test('only a backspace of its own, not followed by the search key, removes the last chip', async () => {
  jest.useFakeTimers();
  await renderInApp(<Input />);
  const input = screen.getByLabelText('Search');
  const backspace = () => fireEvent(input, 'keyPress', { nativeEvent: { key: 'Backspace' } });
  // As long as the removal delay, so a pending removal is due at its end.
  const pause = () => act(() => jest.advanceTimersByTime(200));

  // The backspace that follows at once is ignored. The next one, after a pause, is scheduled and
  // then cancelled by the submit, so "Cancelled" keeps its chip, cut to "Cance...".
  await fireEvent.changeText(input, '');
  await backspace();
  await pause();
  await backspace();
  await fireEvent(input, 'submitEditing');
  await pause();
  expect(screen.getByText('Cance...')).toBeOnTheScreen();

  // The second press restarts the delay of the first, so the two remove one chip and "T1" stays.
  await backspace();
  await backspace();
  await pause();
  expect(screen.queryByText('Cance...')).toBeNull();
  expect(screen.getByText('T1')).toBeOnTheScreen();
});

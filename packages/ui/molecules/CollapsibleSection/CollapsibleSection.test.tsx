/*
 * Checks how the section answers to presses: that quick repeats are ignored, and when its value
 * stays visible. Both tests press the header of a small wrapper that holds the open state.
 */
import { renderInApp } from '@tarvo/testing/render';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { CollapsibleSection } from './CollapsibleSection';

/**
 * The section does not keep its own open state, so without this wrapper a press would change
 * nothing on screen.
 */
function Terminals({ isValueBesideTitle }: { isValueBesideTitle?: boolean }) {
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <CollapsibleSection
      title="Terminal"
      value="All"
      isValueBesideTitle={isValueBesideTitle}
      isExpanded={isExpanded}
      onToggle={setIsExpanded}
    >
      <Text>Terminal 1</Text>
    </CollapsibleSection>
  );
}

test('a double tap toggles once, and a tap half a second later toggles again', async () => {
  await renderInApp(<Terminals />);
  jest.useFakeTimers();
  await fireEvent.press(screen.getByRole('button'));
  await fireEvent.press(screen.getByRole('button'));
  // Had both presses counted, the second would have closed the section and the text would be gone.
  expect(screen.getByText('Terminal 1')).toBeOnTheScreen();

  // Equal to the header's press lock, so this also shows that a press exactly at its end is
  // accepted.
  await act(() => jest.advanceTimersByTime(500));
  await fireEvent.press(screen.getByRole('button'));
  expect(screen.queryByText('Terminal 1')).toBeNull();
});

test.each([false, true])(
  'the value stays on opening only when it is beside the title: %s',
  async (isBeside) => {
    await renderInApp(<Terminals isValueBesideTitle={isBeside} />);
    expect(screen.getByText('All')).toBeOnTheScreen();
    await fireEvent.press(screen.getByRole('button'));
    expect(screen.queryByText('All') !== null).toBe(isBeside);
  },
);

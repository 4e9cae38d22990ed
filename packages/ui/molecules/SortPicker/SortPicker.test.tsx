/*
 * Checks that choosing an option names the pill and closes the menu, for the list and for the iOS
 * wheel.
 */
import { renderInApp } from '@tarvo/testing/render';
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { useToggle } from '../../hooks/useToggle';
import type { SortOption } from './SortList';
import { SortPicker } from './SortPicker';

const OPTIONS = [
  { label: 'Newest', value: 'newest' },
  { label: 'Expiring soon', value: 'expiry' },
];

/**
 * Plays the caller's part, holding visibility and choice, since the picker keeps neither. It
 * starts open, so the test needs no measuring of the pill.
 */
function OpenPicker({ isScrollable }: { isScrollable: boolean }) {
  const [isVisible, toggle, setIsVisible] = useToggle(true);
  const [option, setOption] = useState<SortOption>();
  return (
    <SortPicker
      options={OPTIONS}
      isVisible={isVisible}
      toggleDropdown={toggle}
      selectedValue={option}
      onValueChange={setOption}
      setOfferPickerVisible={setIsVisible}
      isScrollable={isScrollable}
    />
  );
}

// The wheel, whose options are radios, appears only on iOS with `isScrollable`; the other two
// cases get the list of menu items.
test.each([
  ['android', true, 'menuitem'],
  ['ios', false, 'menuitem'],
  ['ios', true, 'radio'],
] as const)(
  'on %s, scrollable: %s, choosing a %s names the pill and closes the menu',
  async (os, isScrollable, role) => {
    await renderInApp(<OpenPicker isScrollable={isScrollable} />, { os });
    expect(screen.getByRole('button')).toHaveTextContent('Sorted by');
    const [newest, expiring] = screen.getAllByRole(role);
    // Tells the type checker that both exist, and stops with a clear reason if they do not.
    if (!newest || !expiring) throw new Error('The menu lacks an option');

    await fireEvent.press(expiring);
    // The menu is still fading out.
    await fireEvent.press(newest);
    // Still the first choice: the late press on Newest had to be ignored.
    expect(screen.getByRole('button', { expanded: false })).toHaveTextContent('Expiring soon');
    expect(screen.queryByRole(role)).toBeNull();
  },
);

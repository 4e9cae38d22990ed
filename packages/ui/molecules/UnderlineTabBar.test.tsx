/*
 * Checks when the bar calls onChange, and that its line withstands an empty layout.
 */
import { switchLanguage } from '@tarvo/testing/language';
import { renderInApp } from '@tarvo/testing/render';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { UnderlineTabBar } from './UnderlineTabBar';

/**
 * The first label is a translation key, the second a text that shows unchanged.
 */
const TABS = [
  { label: 'coupon_sorted_by', value: 'translated' },
  { label: 'As it is', value: 'plain' },
];

test('reports its first tab on showing and after a change of language, and a pressed tab in between', async () => {
  const onChange = jest.fn();
  await renderInApp(<UnderlineTabBar tabItems={TABS} selectedTab={TABS[0]} onChange={onChange} />);
  await fireEvent.press(screen.getByRole('tab', { name: 'As it is' }));
  await act(() => switchLanguage('ko'));

  expect(screen.getByRole('tab', { name: '정렬 기준', selected: true })).toBeOnTheScreen();
  // selectedTab stays on the first tab, as the test doesn't feed the choice back. The third call
  // comes from the remount after the change of language.
  expect(onChange.mock.calls.map(([tab]) => tab.value)).toEqual(['translated', 'plain', 'translated']);
});

test('the line keeps its place while the screen is covered', async () => {
  await renderInApp(<UnderlineTabBar tabItems={TABS} selectedTab={TABS[1]} />);
  const tab = screen.getByRole('tab', { selected: true });
  // A proper layout is followed by an empty one for the same tab; had the bar accepted the second,
  // the line would be 0 wide.
  for (const width of [40, 0])
    await fireEvent(tab, 'layout', { nativeEvent: { layout: { x: width, width } } });
  // The line is rendered after the tabs, so it is the row's last child.
  expect(tab.parent?.children.at(-1)).toHaveStyle({ width: 40 });
});

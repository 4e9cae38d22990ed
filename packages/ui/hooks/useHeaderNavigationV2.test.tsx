/*
 * Checks the header through the buttons a user would find in it, by their accessibility labels,
 * and that it keeps up with changed options.
 */
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { renderHookInApp } from '@tarvo/testing/render';
import { fireEvent, screen } from '@testing-library/react-native';
import { type HeaderOptions, useHeaderNavigationV2 } from './useHeaderNavigationV2';

// An icon brings the left button back even when its type is "none". On the right there is room for
// one: edit goes before share, and an empty share message makes way for the info button.
test.each<[HeaderOptions, string[]]>([
  [{}, ['Back']],
  [{ headerLeftButtonType: 'none' }, []],
  [{ headerLeftButtonType: 'none', headerLeftButtonIcon: 'icClose/icClose' }, ['Close']],
  [{ headerRightButtonIcon: 'icEdit/icEdit', shareButtonShareMessage: 'Look' }, ['Back', 'Edit']],
  [{ shareButtonShareMessage: '', infoButtonContentfulPageId: 'ferries' }, ['Back', 'More info']],
])('the options %j give the buttons %j', async (options, labels) => {
  await renderHookInApp(() => useHeaderNavigationV2(options));
  expect(screen.queryAllByRole('button').map(({ props }) => props.accessibilityLabel)).toEqual(labels);
});

test('a changed option takes effect at once', async () => {
  const { rerender } = await renderHookInApp(
    (message: string) => useHeaderNavigationV2({ shareButtonShareMessage: message }),
    { initialProps: 'Gate 4' },
  );
  // The button is pressed only after the change, so a header still holding the first options would
  // share "Gate 4".
  await rerender('Gate 21');
  await fireEvent.press(screen.getByRole('button', { name: 'Share' }));
  expect(JSON.stringify(deviceLog('share'))).toContain('Gate 21');
});

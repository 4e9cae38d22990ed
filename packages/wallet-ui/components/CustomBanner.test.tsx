/*
 * Checks that the banner's visible area follows the measured height of its content, by sending
 * layout events by hand, as no real layout happens in the test.
 */
import { renderInApp } from '@tarvo/testing/render';
import { fireEvent, screen } from '@testing-library/react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { CustomBanner } from './CustomBanner';
import { WalletText } from './WalletText';

test('a text that needs more lines in a narrower window stays whole', async () => {
  await renderInApp(
    <CustomBanner
      collapsedContent={<WalletText>Your name and birthday</WalletText>}
      expandedContent={<WalletText>More</WalletText>}
    />,
  );
  // The text occurs twice, first in the hidden measuring layer and then in the visible area, hence
  // `includeHiddenElements`. The parents are the boxes around it, in that order.
  const boxes = screen
    .getAllByText('Your name and birthday', { includeHiddenElements: true })
    .flatMap(({ parent }) => parent ?? []);
  expect(boxes).toHaveLength(2);
  // The event goes to the measuring box, and the visible one must take over the height, both at
  // first (20) and when the text later grows (60).
  for (const height of [20, 60]) {
    for (const box of boxes.slice(0, 1))
      await fireEvent(box, 'layout', { nativeEvent: { layout: { height } } });
    expect(boxes.slice(1).map(getAnimatedStyle)).toMatchObject([{ height }]);
  }
});

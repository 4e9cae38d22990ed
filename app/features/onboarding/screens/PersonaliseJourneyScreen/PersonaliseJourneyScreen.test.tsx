/*
 * Drives the terms page with hand-made layout and scroll events to pin down when its accept button
 * opens. The test renderer measures nothing, so the heights of view, text and content each have to
 * be fired before the screen can judge. The steps build on each other's state and must keep their
 * order.
 */
import {
  acceptedTncDatesAtom,
  saveAcceptedTncDate,
} from '@tarvo/core/domains/content/terms/acceptedTncDates';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { renderScreen } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { press } from '@tarvo/testing/steps';
import { fireEvent, screen } from '@testing-library/react-native';
import { PersonaliseJourneyScreen } from './PersonaliseJourneyScreen';

const operation = 'contentfulControllerFindTermsAndConditionsById';

test('can be accepted once a text is drawn and read, and never replaces a stored date with none', async () => {
  const earlier = new Date('2024-01-01');
  saveAcceptedTncDate('tc_main', earlier);
  sandbox.fault({ operation, data: { body: 'Short terms', activeSince: 'soon' } });
  sandbox.fault({ operation, status: 200, times: 2 });
  const onAccept = jest.fn(() => true);
  await renderScreen('PersonaliseJourneyScreen', PersonaliseJourneyScreen, { params: { onAccept } });

  const page = screen.getByTestId('tnc_scroll_view');
  await fireEvent(page, 'layout', { nativeEvent: { layout: { height: 700 } } });
  // Content of 700 in a view of 700 would pass as fully visible, but no text has been measured
  // yet, so the button stays shut.
  await fireEvent(page, 'contentSizeChange', 390, 700);
  expect(screen.getByTestId('tnc_accept_button')).toBeDisabled();

  await press('Try Again');
  await screen.findByText('Short terms');
  expect(screen.getByTestId('tnc_accept_button')).toBeDisabled();

  for (const textBox of page.queryAll(({ props }) => Boolean(props.onLayout)))
    await fireEvent(textBox, 'layout', { nativeEvent: { layout: { height: 40 } } });
  // 2700 no longer fits into 700, so from here only scrolling can open the button.
  await fireEvent(page, 'contentSizeChange', 390, 2700);
  expect(screen.getByTestId('tnc_accept_button')).toBeDisabled();

  // 700 + 2000 reaches 2700, which is stored as the point read to; growing to 2744 afterwards must
  // not undo it.
  const atEnd = {
    layoutMeasurement: { height: 700 },
    contentOffset: { y: 2000 },
    contentSize: { height: 2700 },
  };
  await fireEvent.scroll(page, { nativeEvent: atEnd });
  // The room for the button.
  await fireEvent(page, 'contentSizeChange', 390, 2744);
  await fireEvent.press(screen.getByTestId('tnc_accept_button'));
  expect(onAccept).toHaveBeenCalled();
  // 'soon' yields no date, so the stored one has to survive.
  expect(globalStore.get(acceptedTncDatesAtom).tc_main).toEqual(earlier);
});

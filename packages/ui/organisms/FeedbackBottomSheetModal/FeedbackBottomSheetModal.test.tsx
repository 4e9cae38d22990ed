/*
 * Tests the feedback sheet by pressing stars and buttons as a user would, then checking the
 * callbacks, the texts on screen and what the simulated device recorded. The first and last tests
 * cover submitting; the table between them covers the sheet after the host has set `isSubmitted`.
 */
import type { FeedbackConfigItem } from '@tarvo/api/records';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { deviceDetails } from '@tarvo/testing/deviceDetails';
import { renderInApp } from '@tarvo/testing/render';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { TEST_IDS } from '../../testIds';
import { FeedbackBottomSheetModal } from './FeedbackBottomSheetModal';

const { BOTTOM_BUTTON, COMMENT_INPUT, getRatingStar } = TEST_IDS.feedbackPage;
/**
 * `findByTestId` retries until the element appears, so a press can directly follow a render or a
 * rating.
 */
const press = async (testID: string) => fireEvent.press(await screen.findByTestId(testID));

const storeLink = (url: string) => ({ contentType: 'external-link', url });
const config: FeedbackConfigItem = {
  identifier: 'generalFeedbackConfig',
  splitFeedbackRating: 4,
  aboveRequiredStarMessage: 'Glad to hear it',
  aboveRequiredStarButtonTitle: 'Rate us',
  belowRequiredStarMessage: 'Sorry to hear it',
  iOSLink: storeLink('https://store.example/ios'),
  androidLink: storeLink('https://store.example/android'),
};

test('the form shows after a rating, and submits it with the trimmed comment', async () => {
  const onSubmit = jest.fn();
  await renderInApp(
    <FeedbackBottomSheetModal visible feedbackModalTrackingName="generalFeedbackModal" onSubmit={onSubmit} />,
  );
  await screen.findByTestId(getRatingStar(1));
  expect(screen.queryByTestId(BOTTOM_BUTTON)).toBeNull();

  await press(getRatingStar(5));
  // Spaces alone trim to an empty string, which is passed on as `undefined`.
  await fireEvent.changeText(screen.getByTestId(COMMENT_INPUT), '   ');
  await press(BOTTOM_BUTTON);
  await fireEvent.changeText(screen.getByTestId(COMMENT_INPUT), '  good  ');
  // The keyboard's send key has to reach the same handler as the button.
  await fireEvent(screen.getByTestId(COMMENT_INPUT), 'submitEditing');

  expect(onSubmit.mock.calls).toEqual([
    [5, undefined],
    [5, 'good'],
  ]);
  const parameters = { screen_name: 'General feedback' };
  // One screen event and one tap for each of the two submissions make three events.
  await waitFor(() =>
    expect(deviceLog('analytics.logEvent')).toMatchObject(
      ['feedback_screen', 'feedback_submit_tap', 'feedback_submit_tap'].map((name) => ({
        detail: { name, parameters },
      })),
    ),
  );
});

// With a split at 4, ratings 4 and 5 get the "above" texts and 3 the "below" ones. The "below"
// side has no button title, hence 'Close'. Without a config the title and 'Submit' stay, though
// the button now closes.
test.each([
  ['android', 4, config, 'Glad to hear it', 'Rate us', ['https://store.example/android']],
  ['ios', 5, config, 'Glad to hear it', 'Rate us', ['https://store.example/ios']],
  ['android', 3, config, 'Sorry to hear it', 'Close', []],
  ['android', 5, undefined, 'How was it?', 'Submit', []],
] as const)(
  'submitted on %s with %d stars (case %#)',
  async (os, stars, instantFeedback, title, button, opened) => {
    const props = { visible: true, title: 'How was it?', instantFeedback, onClose: jest.fn() };
    await renderInApp(<FeedbackBottomSheetModal {...props} />, { os });
    await press(getRatingStar(stars));
    // The rating lives inside the component, so the flag is switched on by a rerender that keeps
    // it.
    await screen.rerender(<FeedbackBottomSheetModal {...props} isSubmitted />);

    expect(await screen.findByText(title)).toBeOnTheScreen();
    // The set drops the repeat when the title stays the same, as in the last case, where a single
    // announcement is expected.
    expect(deviceDetails('screenReader.announce')).toEqual([...new Set(['How was it?', title])]);
    expect(screen.queryByTestId(getRatingStar(1))).toBeNull();
    expect(screen.getByTestId(BOTTOM_BUTTON)).toHaveTextContent(button);
    await press(BOTTOM_BUTTON);
    expect(props.onClose).toHaveBeenCalledTimes(1);
    await waitFor(() => expect(deviceDetails('urlOpener.open')).toEqual(opened));
  },
);

test('the send key does not submit again while a submission is under way', async () => {
  const onSubmit = jest.fn();
  await renderInApp(<FeedbackBottomSheetModal visible isSubmitting onSubmit={onSubmit} />);
  await press(getRatingStar(2));
  await fireEvent(screen.getByTestId(COMMENT_INPUT), 'submitEditing');
  expect(onSubmit).not.toHaveBeenCalled();
});

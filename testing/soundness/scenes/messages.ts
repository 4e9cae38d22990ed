/*
 * Plays what reaches a traveller through messages: the inbox, links to single letters and
 * announcements, pushes, and the request to rate the app. Some scenes act as the outside world, by
 * storing a letter, delivering a push or renewing the token, and the app has to respond. Others
 * use the screens and read the number in the "All" tab to see how it went.
 */
import { lastGeneralFeedbackRequestDateAtom } from '@tarvo/core/domains/feedback/lastRequestDate';
import { screensShownCountAtom } from '@tarvo/core/domains/feedback/screensShownCount';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { simulatedPush } from '@tarvo/platform/cloudMessaging/pushFeed.web';
import { memberNamed } from '@tarvo/sandbox/services/identity/members';
import { storeMessage } from '@tarvo/sandbox/services/inbox/mailboxes';
import { sandbox } from '../../sandbox';
import type { Scenes } from '../scene';
import { happen, open, press, reach, see, turn, until } from '../steps';
import { pass } from '../wholeApp';

const MANAGE = 'inboxPage_headerRightButton_button';

export const MESSAGES: Scenes = {
  'marking the inbox read': {
    uses: ['inboxControllerGetMessages', 'announcementsControllerGetMessages'],
    needs: ['inboxControllerUpdateMessages', 'announcementsControllerPatchMessages'],
    // The brackets must hold a single "0" or "-": "All (0)" and "All (-)" pass, "All (3)" and "All
    // (10)" do not.
    async play() {
      await open('InboxScreen');
      await press(MANAGE, /^Mark all/);
      // Without one of the lists nobody knows the number.
      await see(/^All \([0-]\)$/);
    },
  },
  'the inbox': {
    uses: ['inboxControllerGetMessages', 'announcementsControllerGetMessages'],
    // Only the first digit is checked, so "All (3)" and "All (12)" pass, while "All (0)" and "All
    // (-)" do not.
    async play() {
      await open('InboxScreen');
      await see(/^All \([1-9]/);
    },
  },
  'emptying the inbox': {
    needs: ['inboxControllerDeleteMessages'],
    // Two entries are still counted after the deletion, so this number has to follow the sandbox's
    // data.
    async play() {
      await open('InboxScreen');
      await press(MANAGE, 'Delete all messages', 'Yes');
      await see('All (2)');
    },
  },
  'a link to a message': {
    uses: ['inboxControllerUpdateMessages'],
    needs: ['inboxControllerGetMessageByTypeAndUuid'],
    resumes: ['inboxControllerUpdateMessages'],
    // The letter is stored while the scene plays, for the member whose session the setup stores.
    // Its body is the text to wait for, since that proves that the linked message itself was
    // opened.
    async play() {
      const letter = { type: 'campaign', title: 'Hello', body: 'Tea and cake' };
      const { type, contentId } = storeMessage(memberNamed('mira').id, letter);
      await open('InboxMessageLazyScreen', { type, contentId });
      await see(letter.body);
    },
  },
  'a link to an announcement': {
    uses: ['announcementsControllerGetMessages', 'announcementsControllerPatchMessage'],
    resumes: ['announcementsControllerPatchMessage'],
    play: () => open('AnnouncementLazyScreen', { announcementId: '2' }),
  },
  'the push settings': {
    uses: ['subscriptionControllerGetSubscriptionSettings', 'subscriptionControllerSetSubscriptionSettings'],
    forgets: ['pushSubscriptionSettings'],
    async play() {
      await open('SettingsScreen');
      await turn('settings_roadTrafficCondition_button', false);
    },
  },
  'a new push token': {
    uses: ['userControllerUpdateEndpoints'],
    // The wait lets the start finish first, so that the new token reaches an app that is already
    // running.
    async play() {
      await pass(10_000);
      await happen(() => simulatedPush.refreshToken());
    },
  },
  'rating the app': {
    isCertain: true,
    uses: ['contentfulControllerFindAllFeedbackConfig'],
    passing: ['contentfulControllerFindAllFeedbackConfig'],
    async play() {
      await reach('Home');
      // Together these values make the app ask for a rating now, without the waiting and the many
      // screens that would otherwise come first.
      await happen(() => {
        globalStore.set(lastGeneralFeedbackRequestDateAtom, -1);
        globalStore.set(screensShownCountAtom, 100);
      });
      await press(/^4 /, 'Submit');
      // Undefined until the first rating has been sent, so the wait ends with the request and not
      // with a text.
      await until('the rating', () => sandbox.requests('feedbackControllerSubmitFeedback')[0]);
    },
  },
  'a push': {
    uses: ['notificationControllerCreateNotificationStatusHistory'],
    play: () =>
      happen(() => simulatedPush.deliver({ title: 'Hello', body: 'Tea', data: { notificationId: '1' } })),
  },
};

import { simulatedPush } from '@tarvo/platform/cloudMessaging/pushFeed.web';
import { memberNamed } from '@tarvo/sandbox/services/identity/members';
import { storeMessage } from '@tarvo/sandbox/services/inbox/mailboxes';
import type { Scenes } from '../scene';
import { happen, open, press, see, turn } from '../steps';
import { pass } from '../wholeApp';

const MANAGE = 'inboxPage_headerRightButton_button';

export const MESSAGES: Scenes = {
  'marking the inbox read': {
    uses: ['inboxControllerGetMessages', 'announcementsControllerGetMessages'],
    needs: ['inboxControllerUpdateMessages', 'announcementsControllerPatchMessages'],
    async play() {
      await open('InboxScreen');
      await press(MANAGE, /^Mark all/);
      // Without one of the lists nobody knows the number.
      await see(/^All \([0-]\)$/);
    },
  },
  'the inbox': {
    uses: ['inboxControllerGetMessages', 'announcementsControllerGetMessages'],
    async play() {
      await open('InboxScreen');
      await see(/^All \([1-9]/);
    },
  },
  'emptying the inbox': {
    needs: ['inboxControllerDeleteMessages'],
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
    async play() {
      await pass(10_000);
      await happen(() => simulatedPush.refreshToken());
    },
  },
  'a push': {
    uses: ['notificationControllerCreateNotificationStatusHistory'],
    play: () =>
      happen(() => simulatedPush.deliver({ title: 'Hello', body: 'Tea', data: { notificationId: '1' } })),
  },
};

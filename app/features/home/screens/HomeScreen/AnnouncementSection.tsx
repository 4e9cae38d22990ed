/*
 * Draws one banner per unread announcement and makes visible the one whose id equals that of the
 * inbox's current announcement. Presses and closes go back to the inbox object, and once its
 * current announcement changes, the visible banner changes with it. The section itself keeps
 * nothing but the id that was current at its first render.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import type { InboxMessage } from '@tarvo/core/domains/inbox/inboxMessage';
import { Announcement } from '@tarvo/ui/molecules/Announcement';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { HomeInbox } from '../../hooks/useHomeScreenInbox';

const IDS = TEST_IDS.homePage.landingPage;

/** All unread announcements are drawn, so that one can fold shut while the next one opens. */
export function AnnouncementSection({ inbox }: { inbox: HomeInbox }) {
  const logTap = useLogTap();
  // State without a setter, so it keeps the value of the first render. If announcement 1 is
  // current then and 2 follows later, 1 has standsAtOnce and 2 does not.
  const [firstId] = useState(inbox.currentAnnouncement?.id);

  function open(message: InboxMessage) {
    logTap('specialAnnouncementTap', { title: message.title });
    inbox.onAnnouncementPress(message);
  }

  return inbox.unreadAnnouncements.map((message) => (
    <Announcement
      key={message.id}
      visible={message.id === inbox.currentAnnouncement?.id}
      isMonotoneSwitchEnable
      standsAtOnce={message.id === firstId}
      onMessagePress={() => open(message)}
      onClose={() => void inbox.onAnnouncementClose(message)}
      containerStyle={styles.banner}
      testID={IDS.ANNOUNCEMENT}
      closeButtonTestID={IDS.ANNOUNCEMENT_CLOSE_BUTTON}
    >
      {message.title}
    </Announcement>
  ));
}

const styles = StyleSheet.create({
  banner: { paddingHorizontal: SPACINGS.c20, paddingBottom: SPACINGS.c12 },
});

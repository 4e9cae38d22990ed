/*
 * Shows the current announcement as a banner that can be closed, and opens the full text in a
 * modal when pressed. The record arrives from the parent and may be missing; only the closed state
 * lives here.
 */
import type { LuggoAnnouncementAndMaintenance } from '@tarvo/api/records';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Announcement } from '@tarvo/ui/molecules/Announcement';
import { AnnouncementModalContent } from '@tarvo/ui/organisms/InboxMessageView/AnnouncementModalContent';
import { useModal } from '@tarvo/ui/providers/modal/modalContext';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

const IDS = TEST_IDS.LuggoTrackMyBaggagePage.announcement;

export function SeriesAnnouncement({ record }: { record?: LuggoAnnouncementAndMaintenance }) {
  const { t } = useSprintfTranslation();
  const { openModal } = useModal();
  // Belongs to the mounted component and not to the message: once closed, the banner stays closed
  // even if the record brings a new text, until the component is mounted again.
  const [isOpen, setIsOpen] = useState(true);
  const message = record?.announcementMessage;
  // The modal needs a timestamp, so without this value a press on the message does nothing.
  const updatedAt = record?.announcementUpdatedAt;
  // Must stay below the hooks, which have to run in the same order on each render. An empty text
  // counts as no announcement.
  if (!message) return null;

  return (
    <Announcement
      visible={isOpen}
      onClose={() => setIsOpen(false)}
      onMessagePress={() =>
        updatedAt &&
        openModal(<AnnouncementModalContent message={message} timestamp={new Date(updatedAt)} />, {
          label: t('inbox_important_notice_label'),
        })
      }
      containerStyle={styles.banner}
      testID={IDS.CONTAINER}
      closeButtonTestID={IDS.CLOSE_BUTTON}
    >
      {message}
    </Announcement>
  );
}

const styles = StyleSheet.create({
  banner: { paddingHorizontal: SPACINGS.c20, paddingVertical: SPACINGS.c10, backgroundColor: COLORS.white },
});

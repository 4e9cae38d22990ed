/*
 * Shows the announcement of the tag centre as a banner that can be read in full or closed. Both
 * actions are logged twice, once as a user action and once as an analytics tap. Whether the banner
 * is visible is up to the parent, which learns of a close through onClose.
 */
import type { LuggoAnnouncementAndMaintenance } from '@tarvo/api/records';
import { FIREBASE_SCREEN_NAME_MAPPING } from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Announcement } from '@tarvo/ui/molecules/Announcement';
import { AnnouncementModalContent } from '@tarvo/ui/organisms/InboxMessageView/AnnouncementModalContent';
import { useModal } from '@tarvo/ui/providers/modal/modalContext';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import { logCentreAction } from './logCentreAction';

interface CentreAnnouncementProps {
  record?: LuggoAnnouncementAndMaintenance;
  visible: boolean;
  onClose(): void;
}

export function CentreAnnouncement({ record, visible, onClose }: CentreAnnouncementProps) {
  const { t } = useSprintfTranslation();
  const { openModal } = useModal();
  const logTap = useLogTap({ screen_name: FIREBASE_SCREEN_NAME_MAPPING.luggoCenterScreen });
  // The record may be absent, for instance while it loads; both fields are then undefined and
  // nothing is drawn.
  const { announcementMessage: message, announcementUpdatedAt: updatedAt } = record ?? {};

  function read() {
    logCentreAction('Pressed announcement message');
    logTap('luggoProCenterLuggoMaintenanceMessageReadTap');
    // The modal needs a date to show, so a message without one is still logged as read but opens
    // nothing.
    if (message && updatedAt)
      openModal(<AnnouncementModalContent message={message} timestamp={new Date(updatedAt)} />, {
        label: t('inbox_important_notice_label'),
      });
  }

  function close() {
    logCentreAction('Pressed close button on announcement');
    logTap('luggoProCenterLuggoMaintenanceMessageCloseTap');
    onClose();
  }

  // Comes after the hooks, which must run at each render. An empty message is treated like a
  // missing one.
  if (!message) return null;
  return (
    <Announcement visible={visible} onMessagePress={read} onClose={close} containerStyle={styles.banner}>
      {message}
    </Announcement>
  );
}

const styles = StyleSheet.create({ banner: { paddingTop: SPACINGS.c32 } });
